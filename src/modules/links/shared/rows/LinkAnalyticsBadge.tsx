import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/modules/common';
import { hitSlopProps } from '@/platform/hitSlop';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors } from '@/theme/ColorTokens';
import { FontSize } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { formatTotal, TrendValue } from '../analytics/TrendValue';
import {
  usePerLinkTrendDataFromAnalyticsGraph,
  usePerLinkTrendDataFromMainEndpoint,
  type TrendLink,
  type PerLinkTrendData,
} from '../analytics/usePerLinkTrendData';

type Props = { link: TrendLink; onPress: () => void };

/** Shows a link's clicks or payments in its row. Hidden while there are none, or none are known. */
export function LinkAnalyticsBadge(props: Props) {
  const trendData = usePerLinkTrendDataFromAnalyticsGraph(props.link);
  return <Badge {...props} trendData={trendData} arrowTestID="LinkAnalyticsBadge-Arrow" />;
}

/** The same badge, with click counts from the main endpoint instead of the analytics service. */
export function LinkAnalyticsBadgeDeprecated(props: Props) {
  const trendData = usePerLinkTrendDataFromMainEndpoint(props.link);
  return <Badge {...props} trendData={trendData} arrowTestID="LinkAnalyticsBadgeDeprecated-Arrow" />;
}

// Fades with a transition instead of an entering animation, so that a recycled row shows a cached value at once.
function Badge({ onPress, ...props }: Props & { trendData: PerLinkTrendData; arrowTestID: string }) {
  const { t } = useTranslation();
  const { link, trendData } = props;
  const { value = 0, currency } = trendData;
  const isShown = value > 0;
  return (
    <Animated.View style={isShown ? shown : hidden}>
      {isShown && (
        <Pressable
          role="button"
          aria-label={[t('Global:analytics'), link.title, formatTotal(link, value, currency)]
            .filter(Boolean)
            .join(': ')}
          {...hitSlopProps(touchSlop)}
          onPress={onPress}
          style={styles.badge}
        >
          <Icon name="analytics" size={FontSize.Small} color={ThemedColors.iconLinkEditorDefault} />
          <TrendValue {...props} />
        </Pressable>
      )}
    </Animated.View>
  );
}

const shown = { marginLeft: 'auto', opacity: 1, transitionProperty: 'opacity', transitionDuration: 250 } as const;
const hidden = { ...shown, opacity: 0, transitionDuration: 0 };

/** No slop at the top, where it would overlap the switch. */
const touchSlop = { bottom: Spacing.MD, right: Spacing.MD };

const styles = StyleSheet.create({
  badge: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XXS, paddingLeft: Spacing.SMD },
});
