/*
 * Draws an active link's row: title and switch, address, messages, and the buttons of the features
 * in use. All of it derives from the one `item`, and every way to open the editor goes through
 * `onOpen`, with or without a tab. The analytics badge moves between two lines, depending on which
 * of them the row has.
 */
import { useFlag } from '@/core/flags/useFlag';
import { useTranslation } from '@/i18n/useTranslation';
import { FontSize } from '@/theme/Fonts';
import { LinkEnableSwitch } from '../shared/buttons/LinkEnableSwitch';
import { LinkConfig } from '../shared/constants';
import { useLinkType } from '../shared/kinds/useLinkType';
import type { LinkMember } from '../shared/Link';
import { LinkMessageComponent } from '../shared/messages/LinkMessageComponent';
import { MessageHelpers } from '../shared/messages/linkMessages';
import { StateMessage } from '../shared/messages/StateMessage';
import { hasUnsafeUrl, isPaymentLink, requiresUrl } from '../shared/rules/linkRules';
import { useTabsInUse } from '../shared/tabs/useTabs';
import { ConfigButtons } from './ConfigButtons';
import { LinkAnalyticsBadge, LinkAnalyticsBadgeDeprecated } from './LinkAnalyticsBadge';
import { RowAddress } from './RowAddress';
import { RowHead } from './RowHead';

type Props = {
  item: LinkMember;
  /** Opens the editor, on one of its tabs if that is named. */
  onOpen: (initialConfig?: LinkConfig) => void;
};

export function LinkItem({ item, onOpen }: Props) {
  const { t } = useTranslation();
  const { id, type, url, title, modifiers } = item;
  // The tabs go by the type that the hook derives from address, type and modifiers. The rest of
  // the row uses the stored `type`.
  const tabs = useTabsInUse({ ...item, type: useLinkType(url, type, modifiers) });
  // The flag picks a component and not a hook, so each badge calls its own analytics hook and the
  // order of hooks stays fixed if the flag changes.
  const Badge = useFlag('analytics_trend_mobile') ? LinkAnalyticsBadge : LinkAnalyticsBadgeDeprecated;
  const analyticsTab = isPaymentLink(type) ? LinkConfig.paymentAnalytics : LinkConfig.classicAnalytics;
  const badge = <Badge link={item} onPress={() => onOpen(analyticsTab)} />;
  // The badge has exactly one place. With an address and no tabs, it stands in the address line.
  // With tabs, it stands beside the buttons. With neither, the button line is drawn just to hold
  // it.
  const hasAddress = requiresUrl(item);
  // The badge comes late or never. It shares a line that is there anyway, so that the row's height doesn't depend on it.
  const hasButtonLine = tabs.length > 0 || !hasAddress;
  return (
    <>
      <RowHead
        title={title}
        placeholder={t('LinksList:placeholderTitle')}
        onPress={() => onOpen()}
        control={<LinkEnableSwitch link={item} />}
      />
      {hasAddress && <RowAddress url={url} isUnsafe={hasUnsafeUrl(item)} badge={!hasButtonLine && badge} />}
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
