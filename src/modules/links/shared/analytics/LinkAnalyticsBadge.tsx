import { Pressable, StyleSheet } from 'react-native';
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

type Props = { link: MeasuredLink; onPress: () => void };

/** Stands in a link's row. Takes no room before the link has brought anything. */
export const LinkAnalyticsBadge = ({ link, onPress }: Props) => (
  <Badge
    {...{ link, onPress }}
    figures={usePerLinkTrendDataFromAnalyticsGraph(link)}
    arrowTestID="LinkAnalyticsBadge-Arrow"
  />
);

/** The same with the figures of the main endpoint. */
export const LinkAnalyticsBadgeDeprecated = ({ link, onPress }: Props) => (
  <Badge
    {...{ link, onPress }}
    figures={usePerLinkTrendDataFromMonolith(link)}
    arrowTestID="LinkAnalyticsBadgeDeprecated-Arrow"
  />
);

function Badge({ onPress, ...figure }: Props & { figures: PerLinkTrendData; arrowTestID: string }) {
  if (figure.figures.value <= 0) return null;
  return (
    <Pressable accessibilityRole="button" hitSlop={Spacing.SMD} onPress={onPress}>
      <Animated.View entering={FadeIn} style={styles.badge}>
        <Icon name="analytics" size={FontSize.Small} color={ThemedColors.iconLinkEditorDefault} />
        <TrendFigure {...figure} />
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  badge: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XXS, marginTop: Spacing.SM },
});
