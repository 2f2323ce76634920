import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { ThemedColors } from '../../../../theme/ColorTokens';
import { FontSize } from '../../../../theme/Fonts';
import { Spacing } from '../../../../theme/Sizes';
import { Icon } from '../../../common/icons/Icon';
import { TrendFigure } from './TrendFigure';
import {
  usePerLinkTrendDataFromAnalyticsGraph,
  usePerLinkTrendDataFromMonolith,
  type MeasuredLink,
  type PerLinkTrendData,
} from './usePerLinkTrendData';

type Props = { link: MeasuredLink; onPress: () => void; style?: StyleProp<ViewStyle> };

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

function Badge({ onPress, style, ...figure }: Props & { figures: PerLinkTrendData; arrowTestID: string }) {
  const { value, isLoading } = figure.figures;
  // Most links have a figure. Its place is kept, or the list would jump when the figures come.
  if (value <= 0) return isLoading ? <View style={style} /> : null;
  return (
    <Pressable accessibilityRole="button" hitSlop={14} onPress={onPress} style={style}>
      <Animated.View entering={FadeIn} style={styles.badge}>
        <Icon name="analytics" size={FontSize.Small} color={ThemedColors.iconLinkEditorDefault} />
        <TrendFigure {...figure} />
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  badge: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.XXS },
});
