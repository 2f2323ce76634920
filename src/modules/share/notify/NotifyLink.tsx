/*
 * Shows the notification state of one link: badge, description and alerts in the body, and one of
 * three footers below them. The facts read from the service and the link's pending send meet here,
 * and plain functions turn the facts into the texts and the footer choice. While the send can
 * still be undone, the send footer shows whatever the facts say; otherwise a footer needs loaded
 * facts and no send in progress.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ChartTypeEnum } from '@/modules/analytics/shared/charts';
import { Button, ScreenFrame, SectionFrame, usePressHoldOnChange } from '@/modules/common';
import type { Link } from '@/modules/links/shared/Link';
import { useOpenSubscribeSettings } from '@/modules/settings/shared/useOpenSubscribeSettings';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { Spacing } from '@/theme/Sizes';
import { NotifyAlerts } from './NotifyAlerts';
import { NotifyBadge } from './NotifyBadge';
import { canSend, chooseFooter } from './notifyRules';
import { NotifySubscribersDescription } from './NotifySubscribersDescription';
import { NotifySubscribersFooter } from './NotifySubscribersFooter';
import { getDescription } from './notifyTexts';
import { useNotifyFacts } from './useNotifyFacts';
import { useSendNotification } from './useSendNotification';

export function NotifyLink({ link }: { link: Link }) {
  const { t } = useTranslation();
  const { facts, clickCount, isLoading, hasFailed, refetch } = useNotifyFacts(link);
  const { isUndoable, isSending, send, undo } = useSendNotification(link);
  // Subscriptions may have been switched on there, which changes both the text and the footer, so
  // coming back reads the facts again.
  const openSubscribeSettings = useOpenSubscribeSettings({ onReturn: refetch });

  // The keys are the values of NotifyFooter. All three elements are built on every render, even
  // while loading, so `facts` must be a usable object before the responses arrive.
  const footers = {
    enable: <Button fullWidth title={t('NotifySubscribers:enableButton')} onPress={openSubscribeSettings} />,
    send: (
      <NotifySubscribersFooter
        link={link}
        canSend={canSend(facts)}
        isUndoable={isUndoable}
        onSend={send}
        onUndo={undo}
      />
    ),
    analytics: (
      <Button fullWidth title={t('NotifySubscribers:subscribers.seeHowItWent')} onPress={openSubscribersChart} />
    ),
  };
  // Without this check, the footer would be chosen from facts that are incomplete or about to
  // change.
  const isReady = !isLoading && !hasFailed && !isSending;
  // Reopened during the undo window, the screen offers Undo at once: the window may end before the responses arrive.
  const footer = isUndoable ? 'send' : isReady && chooseFooter(facts);
  // 'undo' and 'send' show the same footer, but they are passed as different values, so the swap
  // of its buttons counts as a change too.
  usePressHoldOnChange(isUndoable ? 'undo' : footer);

  return (
    <ScreenFrame
      footer={footer && footers[footer]}
      hasFooterDivider
      alwaysBounceVertical={false}
      contentContainerStyle={styles.fill}
    >
      <SectionFrame
        isLoading={isLoading || isSending}
        loaderType="loadingCorva"
        isTransparent
        hasFailed={hasFailed}
        onRetry={refetch}
      >
        <View style={styles.content}>
          <NotifyBadge isSent={facts.sent !== undefined} />
          <NotifySubscribersDescription {...getDescription(t, facts, clickCount)} />
          <NotifyAlerts facts={facts} />
        </View>
      </SectionFrame>
    </ScreenFrame>
  );
}

const openSubscribersChart = () => navigateTo(HomeTabRoutes.Analytics, { activeChart: ChartTypeEnum.Subscribers });

/**
 * Both styles grow, so short content is centred in the full height while longer content can still
 * scroll.
 */
const styles = StyleSheet.create({
  fill: { flexGrow: 1 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.L, padding: Spacing.MD },
});
