import { Pressable, StyleSheet, View } from 'react-native';
import { useFlag } from '../../../../core/flags/useFlag';
import { useTranslation } from '../../../../i18n/useTranslation';
import { ThemedColors } from '../../../../theme/ColorTokens';
import { Spacing } from '../../../../theme/Sizes';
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
  const hasLinkSentNotification = LinkStore((store) => store.getHasLinkSentNotification(config.id));
  const tabs = useTabs({ ...config, hasLinkSentNotification }).filter((tab) => tab.isVisible && tab.isEnabled);
  const Badge = useFlag('analytics_trend_mobile') ? LinkAnalyticsBadge : LinkAnalyticsBadgeDeprecated;
  const analyticsTab = isPaymentLink(link.type) ? LinkConfig.paymentAnalytics : LinkConfig.classicAnalytics;
  return (
    <View style={styles.row}>
      {tabs.map((tab) => (
        <ConfigButton key={tab.config} tab={tab} onPress={onPress} />
      ))}
      <Badge link={link} onPress={() => onPress(analyticsTab)} style={[styles.entry, styles.badge]} />
    </View>
  );
}

function ConfigButton({ tab: { config, svgIcon: TabIcon }, onPress }: { tab: LinkEditorTab } & Pick<Props, 'onPress'>) {
  const { t } = useTranslation();
  return (
    <Pressable
      testID={config}
      accessibilityRole="button"
      accessibilityLabel={`ConfigButton ${t(`ConfigButtons:${config}`)}`}
      hitSlop={reach}
      onPress={() => onPress(config)}
      style={styles.entry}
    >
      {TabIcon && <TabIcon size={iconSize} color={ThemedColors.iconLinkEditorDefault} />}
      <View style={styles.tick}>
        <Icon name="check" size={10} strokeWidth={3.5} color={ThemedColors.iconLinkEditorDefault} />
      </View>
    </Pressable>
  );
}

const iconSize = 16;

/** To 44 points in height, and halfway to its neighbours. */
const reach = { top: 14, bottom: 14, left: Spacing.SM, right: Spacing.SM };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacing.MD },
  // Each brings its own margin: the line is as high with one of them as with all, and takes no room without any.
  entry: { minWidth: iconSize, height: iconSize, marginTop: Spacing.SMD },
  badge: { marginLeft: 'auto' },
  tick: { position: 'absolute', right: -Spacing.SM, bottom: -Spacing.XS },
});
