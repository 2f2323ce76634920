import { Pressable, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { Icon } from '@/modules/common';
import { hitSlopProps } from '@/platform/hitSlop';
import { ThemedColors } from '@/theme/ColorTokens';
import { FontSize } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { TrendFigure } from '../shared/analytics/TrendFigure';
import {
  usePerLinkTrendDataFromAnalyticsGraph,
  usePerLinkTrendDataFromMonolith,
  type MeasuredLink,
  type PerLinkTrendData,
} from '../shared/analytics/usePerLinkTrendData';

type Props = { link: MeasuredLink; onPress: () => void };

/** Stands in the row of a link that has brought something. */
export function LinkAnalyticsBadge(props: Props) {
  const figures = usePerLinkTrendDataFromAnalyticsGraph(props.link);
  return <Badge {...props} figures={figures} arrowTestID="LinkAnalyticsBadge-Arrow" />;
}

/** The same with the figures of the main endpoint. */
export function LinkAnalyticsBadgeDeprecated(props: Props) {
  const figures = usePerLinkTrendDataFromMonolith(props.link);
  return <Badge {...props} figures={figures} arrowTestID="LinkAnalyticsBadgeDeprecated-Arrow" />;
}

// Fades by a transition, not by entering: a row that the list gives another link shows a known figure at once.
function Badge({ onPress, ...figure }: Props & { figures: PerLinkTrendData; arrowTestID: string }) {
  const isShown = figure.figures.value > 0;
  return (
    <Animated.View style={isShown ? shown : hidden}>
      {isShown && (
        <Pressable accessibilityRole="button" {...hitSlopProps(touchRoom)} onPress={onPress} style={styles.badge}>
          <Icon name="analytics" size={FontSize.Small} color={ThemedColors.iconLinkEditorDefault} />
          <TrendFigure {...figure} />
        </Pressable>
      )}
    </Animated.View>
  );
}

const shown = { marginLeft: 'auto', opacity: 1, transitionProperty: 'opacity', transitionDuration: 250 } as const;
const hidden = { ...shown, opacity: 0, transitionDuration: 0 };

/** Not upwards, where the switch is. */
const touchRoom = { bottom: Spacing.MD, right: Spacing.MD };

const styles = StyleSheet.create({
  badge: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XXS, paddingLeft: Spacing.SMD },
});
