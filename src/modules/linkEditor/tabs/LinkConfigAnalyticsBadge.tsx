/*
 * Shows the trend of the edited link in a small badge. Two exported variants read the same link
 * from the editor's context and differ only in the hook that loads the figures. Both hand the
 * result to `Badge`, which chooses between a spinner, the value and nothing.
 */
import { View } from 'react-native';
import { ActivityIndicator } from '@/modules/common';
import { TrendValue } from '@/modules/links/shared/analytics/TrendValue';
import {
  usePerLinkTrendDataFromAnalyticsGraph,
  usePerLinkTrendDataFromMainEndpoint,
  type TrendLink,
  type PerLinkTrendData,
} from '@/modules/links/shared/analytics/usePerLinkTrendData';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useLinkEditorContext } from '../LinkEditorProvider';

/** The badge on the link editor's analytics tab. Hidden if its figures can't be loaded. */
export function LinkConfigAnalyticsBadge() {
  const { link } = useLinkEditorContext();
  return <Badge link={link} trendData={usePerLinkTrendDataFromAnalyticsGraph(link)} />;
}

/** The same badge, with click counts from the main endpoint instead of the analytics service. */
export function LinkConfigAnalyticsBadgeDeprecated() {
  const { link } = useLinkEditorContext();
  return <Badge link={link} trendData={usePerLinkTrendDataFromMainEndpoint(link)} />;
}

/**
 * Takes the loaded data as a prop, so that it works with either source.
 */
function Badge(props: { link: TrendLink; trendData: PerLinkTrendData }) {
  const styles = useThemedStyleSheet(themedStyles);
  const { isLoading, value } = props.trendData;
  // Loading is checked first, because the value may be undefined until it ends. The comparison is
  // with undefined, so a value of 0 or null still shows a badge.
  if (!isLoading && value === undefined) return null;
  return (
    <View style={styles.badge}>
      {isLoading ? (
        <ActivityIndicator size="small" themedColor={ThemedColors.iconLinkEditorDefault} />
      ) : (
        <TrendValue {...props} />
      )}
    </View>
  );
}

/**
 * The opaque background and the border set the badge off from the tab's icon box, which it
 * overlaps.
 */
const themedStyles = ThemedStyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: Spacing.XXS,
    paddingHorizontal: Spacing.XSM,
    borderWidth: 1,
    borderColor: ThemedColors.tertiary,
    borderRadius: BorderRadiuses.SM,
    backgroundColor: ThemedColors.container,
  },
});
