import { useFlag } from '@/core/flags/useFlag';
import { useTranslation } from '@/i18n/useTranslation';
import { FontSize } from '@/theme/Fonts';
import { LinkEnableSwitch } from '../buttons/LinkEnableSwitch';
import { LinkConfig } from '../constants';
import { useLinkType } from '../kinds/useLinkType';
import type { LinkMember } from '../Link';
import { LinkMessageComponent } from '../messages/LinkMessageComponent';
import { MessageHelpers } from '../messages/linkMessages';
import { StateMessage } from '../messages/StateMessage';
import { hasUnsafeUrl, isPaymentLink, requiresUrl } from '../rules/linkRules';
import { useTabsInUse } from '../tabs/useTabs';
import { ConfigButtons } from './ConfigButtons';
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
  const tabs = useTabsInUse({ ...item, type: useLinkType(url, type, modifiers) });
  const Badge = useFlag('analytics_trend_mobile') ? LinkAnalyticsBadge : LinkAnalyticsBadgeDeprecated;
  const analyticsTab = isPaymentLink(type) ? LinkConfig.paymentAnalytics : LinkConfig.classicAnalytics;
  const badge = <Badge link={item} onPress={() => onOpen(analyticsTab)} />;
  const hasUrl = requiresUrl(item);
  // The badge loads late or not at all. It shares an existing line, so that it never changes the row's height.
  const hasButtonLine = tabs.length > 0 || !hasUrl;
  return (
    <>
      <RowHead
        title={title}
        placeholder={t('LinksList:placeholderTitle')}
        onPress={() => onOpen()}
        control={<LinkEnableSwitch link={item} />}
      />
      {hasUrl && <RowUrl url={url} isUnsafe={hasUnsafeUrl(item)} badge={!hasButtonLine && badge} />}
      <LinkMessageComponent
        message={MessageHelpers.selectMessage(item)}
        linkId={id}
        textSize={FontSize.ExtraSmall}
        testID={`${type}-${id}`}
      />
      <StateMessage type="list" size="small" modifiers={modifiers} />
      {hasButtonLine && <ConfigButtons tabs={tabs} onPress={onOpen} badge={badge} />}
    </>
  );
}
