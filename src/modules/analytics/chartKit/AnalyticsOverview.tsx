/*
 * Lays out metrics as centred tiles with a coloured dot, a label and a value. The colours go
 * through the same hook as those of the chart legend. While loading, only the value gives way to a
 * spinner, so the caller has to pass the labels and colours from the start. The label is also the
 * React key and must be unique within the data.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ActivityIndicator, Dot } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { FontFamily, FontSize, ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { LegendEntry } from './series';
import { useChartColor } from './useChartColor';

/**
 * Omit is needed because an intersection can only narrow the type of value, not add undefined to
 * it.
 */
export type OverviewTile = Omit<LegendEntry, 'value'> & {
  /** Shows as "N/A" if undefined. */
  value: string | undefined;
};

type Props = { data: readonly OverviewTile[]; isLoading?: boolean };

/** Metrics as tiles, two in a row. */
export function AnalyticsOverview({ data, isLoading = false }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const resolve = useChartColor();
  return (
    <View style={styles.tiles}>
      {data.map(({ label, value, color }) => (
        <View key={label} accessible style={styles.tile}>
          <View style={styles.heading}>
            <Dot isValid dotActiveColor={resolve(color)} />
            <Text style={styles.label}>{label}</Text>
          </View>
          <View style={styles.valueLine}>
            {isLoading ? (
              <ActivityIndicator aria-label={t('Global:loading')} themedColor={ThemedColors.iconLinkEditorDefault} />
            ) : (
              <Text numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
                {value ?? t('Analytics:activity.overview.na')}
              </Text>
            )}
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * Shared by the value's text and the minimum height of its line. Both have to change together, or
 * the tiles would jump when loading ends.
 */
const lineHeight = 28;

/**
 * Two tiles of 50% fill a row exactly, so the space between them comes from their padding: a
 * column gap would push the second onto a new line. With an odd number of tiles, the last one
 * grows to the full width.
 */
const themedStyles = ThemedStyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', rowGap: Spacing.L },
  tile: {
    flexBasis: '50%',
    flexGrow: 1,
    alignItems: 'center',
    // Keeps the values of a row level if one label takes two lines.
    justifyContent: 'space-between',
    gap: Spacing.XS,
    paddingHorizontal: Spacing.XS,
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XSM },
  label: { ...ThemedFonts.Micro, fontFamily: FontFamily.SemiBold, color: ThemedColors.textSecondary },
  // The spinner is as high as the value, so nothing moves when the values arrive.
  valueLine: { justifyContent: 'center', maxWidth: '100%', minHeight: lineHeight },
  value: {
    ...ThemedFonts.P1,
    fontFamily: FontFamily.SemiBold,
    fontSize: FontSize.Large,
    lineHeight,
    fontVariant: ['tabular-nums'],
  },
});
