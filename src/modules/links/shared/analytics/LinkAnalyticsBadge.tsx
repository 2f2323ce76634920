import { StyleSheet } from 'react-native';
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

type Props = { link: MeasuredLink };

/** Stands in a link's row. Takes no room before the link has brought anything. */
export const LinkAnalyticsBadge = ({ link }: Props) => (
  <Badge link={link} figures={usePerLinkTrendDataFromAnalyticsGraph(link)} arrowTestID="LinkAnalyticsBadge-Arrow" />
);

/** The same with the figures of the main endpoint. */
export const LinkAnalyticsBadgeDeprecated = ({ link }: Props) => (
  <Badge link={link} figures={usePerLinkTrendDataFromMonolith(link)} arrowTestID="LinkAnalyticsBadgeDeprecated-Arrow" />
);

function Badge(badge: Props & { figures: PerLinkTrendData; arrowTestID: string }) {
  if (badge.figures.value <= 0) return null;
  return (
    <Animated.View entering={FadeIn} style={styles.badge}>
      <Icon name="analytics" size={FontSize.Small} color={ThemedColors.iconLinkEditorDefault} />
      <TrendFigure {...badge} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ badge: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XXS } });
