/*
 * Shows the trend of the link in the editor's context, in a small framed badge. The two exported
 * components differ in the hook that fetches the figures and share the rest through Badge. Both
 * have to be rendered where the editor's context is available.
 */
import { View } from 'react-native';
import { ActivityIndicator } from '@/modules/common';
import { TrendFigure } from '@/modules/links/shared/analytics/TrendFigure';
import {
  usePerLinkTrendDataFromAnalyticsGraph,
  usePerLinkTrendDataFromMonolith,
  type MeasuredLink,
  type PerLinkTrendData,
} from '@/modules/links/shared/analytics/usePerLinkTrendData';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useLinkEditorContext } from './shared/LinkEditorProvider';

/** Lies over the analytics tab of the link that is open in the editor. */
export function LinkConfigAnalyticsBadge() {
  const { link } = useLinkEditorContext();
  // The source is chosen by picking a component, not by a condition within one, so each calls its
  // hook on every render as React requires.
  return <Badge link={link} figures={usePerLinkTrendDataFromAnalyticsGraph(link)} />;
}

/** The same with the figures of the main endpoint. */
export function LinkConfigAnalyticsBadgeDeprecated() {
  const { link } = useLinkEditorContext();
  return <Badge link={link} figures={usePerLinkTrendDataFromMonolith(link)} />;
}

/**
 * The frame is drawn in both states, and just its content changes when loading ends. Loading is
 * the one state told apart here; whatever else the figures hold is left to TrendFigure, which gets
 * both props unchanged.
 */
function Badge(figure: { link: MeasuredLink; figures: PerLinkTrendData }) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.badge}>
      {figure.figures.isLoading ? (
        <ActivityIndicator size="small" themedColor={ThemedColors.iconLinkEditorDefault} />
      ) : (
        <TrendFigure {...figure} />
      )}
    </View>
  );
}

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
