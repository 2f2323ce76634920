/*
 * Composes the row of an ordinary link: head with switch, URL, message, schedule state, and the
 * feature buttons with the analytics badge. The central decision is where the buttons and the
 * badge go: on the URL's line or on a line below everything else. It is made from the link and its
 * tabs before anything is laid out, so that data arriving later doesn't move the row's content.
 * Taps lead to `onOpen`, with a tab if a button or the badge was pressed.
 */
import { StyleSheet, View } from 'react-native';
import { useFlag } from '@/core/flags/useFlag';
import { useTranslation } from '@/i18n/useTranslation';
import { FontSize } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { LinkEnableSwitch } from '../buttons/LinkEnableSwitch';
import { LinkConfig } from '../constants';
import { useLinkType } from '../kinds/useLinkType';
import type { LinkMember } from '../Link';
import { isExtensionLink } from '../linkApps/linkAppRules';
import { LinkMessageComponent } from '../messages/LinkMessageComponent';
import { MessageHelpers } from '../messages/linkMessages';
import { StateMessage } from '../messages/StateMessage';
import { hasUnsafeUrl, isPaymentLink, requiresUrl } from '../rules/linkRules';
import { useTabsInUse } from '../tabs/useTabs';
import { configButtonSize, ConfigButtons } from './ConfigButtons';
import { LinkAnalyticsBadge, LinkAnalyticsBadgeDeprecated } from './LinkAnalyticsBadge';
import { RowHead } from './RowHead';
import { RowUrl } from './RowUrl';

type Props = {
  item: LinkMember;
  /** Opens the editor, optionally on a given tab. */
  onOpen: (initialConfig?: LinkConfig) => void;
};

export function LinkItem({ item, onOpen }: Props) {
  const { t } = useTranslation();
  const { id, type, url, title, modifiers } = item;
  // The tabs are looked up by the type that `useLinkType` returns, while the rest of the row goes
  // by the stored type.
  const tabs = useTabsInUse({ ...item, type: useLinkType(url, type, modifiers) });
  // The flag picks a component and not a hook, so each badge calls its own data hook and the order
  // of hooks in this row stays the same if the flag changes.
  const Badge = useFlag('analytics_trend_mobile') ? LinkAnalyticsBadge : LinkAnalyticsBadgeDeprecated;
  const analyticsTab = isPaymentLink(type) ? LinkConfig.paymentAnalytics : LinkConfig.classicAnalytics;
  const hasUrl = requiresUrl(item);
  // A row's height must not change once it shows. What loads late shares the URL's line if there is no other: the badge,
  // and the mark of a notification. A link app keeps its line in case its definition says that it has no settings.
  const hasButtonLine =
    !hasUrl || isExtensionLink(item) || tabs.some(({ config }) => config !== LinkConfig.notifySubscribers);
  // Used in exactly one of two places below. A link without a URL line must therefore have a
  // button line, or these would be lost. With the notification mark as its only tab, an ordinary
  // link with a URL shows them beside the URL; one more tab moves them to their own line.
  const buttonsAndBadge = (
    <>
      {tabs.length > 0 && <ConfigButtons title={title} tabs={tabs} onPress={onOpen} isBesideUrl={!hasButtonLine} />}
      <Badge link={item} onPress={() => onOpen(analyticsTab)} />
    </>
  );
  // The head's `onPress` is wrapped so that no argument of the press reaches `onOpen` as a tab.
  return (
    <>
      <RowHead
        title={title}
        placeholder={t('LinksList:placeholderTitle')}
        onPress={() => onOpen()}
        control={<LinkEnableSwitch link={item} />}
      />
      {hasUrl && (
        <RowUrl url={url} isUnsafe={hasUnsafeUrl(item)}>
          {!hasButtonLine && buttonsAndBadge}
        </RowUrl>
      )}
      <LinkMessageComponent
        message={MessageHelpers.selectMessage(item)}
        linkId={id}
        textSize={FontSize.ExtraSmall}
        testID={`${type}-${id}`}
      />
      <StateMessage type="list" size="small" modifiers={modifiers} />
      {hasButtonLine && <View style={styles.buttonLine}>{buttonsAndBadge}</View>}
    </>
  );
}

/**
 * The minimum height equals that of a button, so the line keeps its place while it has no buttons
 * and the badge is still hidden.
 */
const styles = StyleSheet.create({
  buttonLine: { flexDirection: 'row', alignItems: 'flex-end', minHeight: configButtonSize, marginTop: Spacing.SMD },
});
