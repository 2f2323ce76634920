import { Pressable, View } from 'react-native';
import { useFlag } from '../../../../core/flags/useFlag';
import { useTranslation } from '../../../../i18n/useTranslation';
import { ThemedColors } from '../../../../theme/ColorTokens';
import { BorderRadiuses, Spacing } from '../../../../theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '../../../../theme/ThemedStyleSheet';
import { Icon } from '../../../common/icons/Icon';
import { LinkAnalyticsBadge, LinkAnalyticsBadgeDeprecated } from '../analytics/LinkAnalyticsBadge';
import type { MeasuredLink } from '../analytics/usePerLinkTrendData';
import { LinkConfig } from '../constants';
import { isPaymentLink } from '../linkRules';
import { LinkStore } from '../LinkStore';
import type { LinkEditorTab, TabbedLink } from './tabRules';
import { useTabs } from './useTabs';

type Props = {
  /** The link with the kind as which its row shows it. */
  config: TabbedLink & { id: number };
  link: MeasuredLink;
  /** Opens the editor on a tab. */
  onPress: (config: LinkConfig) => void;
};

/** The features that a link uses, and what it brought. Each opens the editor where it is set up. */
export function ConfigButtons({ config, link, onPress }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const hasLinkSentNotification = LinkStore.getState().getHasLinkSentNotification(config.id);
  const tabs = useTabs({ ...config, hasLinkSentNotification }).filter((tab) => tab.isVisible && tab.isEnabled);
  const Badge = useFlag('analytics_trend_mobile') ? LinkAnalyticsBadge : LinkAnalyticsBadgeDeprecated;
  const analyticsTab = isPaymentLink(link.type) ? LinkConfig.paymentAnalytics : LinkConfig.classicAnalytics;
  return (
    <View style={styles.row}>
      <View style={[styles.tabs, tabs.length > 0 && styles.filled]}>
        {tabs.map((tab) => (
          <ConfigButton key={tab.config} tab={tab} onPress={onPress} />
        ))}
      </View>
      <Badge link={link} onPress={() => onPress(analyticsTab)} />
    </View>
  );
}

function ConfigButton({ tab: { config, svgIcon: TabIcon }, onPress }: { tab: LinkEditorTab } & Pick<Props, 'onPress'>) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <Pressable
      testID={config}
      accessibilityRole="button"
      accessibilityLabel={`ConfigButton ${t(`ConfigButtons:${config}`)}`}
      hitSlop={Spacing.SM}
      onPress={() => onPress(config)}
    >
      {TabIcon && <TabIcon size={16} color={ThemedColors.iconLinkEditorDefault} />}
      <View style={styles.tick}>
        <Icon name="check" size={8} strokeWidth={4} color={ThemedColors.container} />
      </View>
    </Pressable>
  );
}

const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', width: '100%' },
  tabs: { flexDirection: 'row', flexWrap: 'wrap', flexShrink: 1, gap: Spacing.MD },
  filled: { marginTop: Spacing.MD },
  tick: {
    position: 'absolute',
    right: -8,
    bottom: -8,
    alignItems: 'center',
    justifyContent: 'center',
    width: 12,
    height: 12,
    borderRadius: BorderRadiuses.SM,
    backgroundColor: ThemedColors.iconLinkEditorDefault,
  },
});
