/*
 * Lists entries as a coloured dot with a name and a value, wrapping onto further lines as needed.
 * The values arrive as finished texts, and only the colours are still resolved here. Each entry is
 * a single accessible element, so a screen reader reads name and value together. Entries are keyed
 * by position, which allows equal labels.
 */
import { Text, View } from 'react-native';
import { Dot } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { LegendEntry } from './series';
import { useChartColor } from './useChartColor';

type Props = {
  entries: readonly LegendEntry[];
  /** Two columns, which stay in place when the values change. */
  inColumns?: boolean;
  testID?: string;
};

/** The colours of a chart, with their names and values. */
export function Legend({ entries, inColumns = false, testID }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const resolve = useChartColor();
  return (
    <View testID={testID} style={styles.legend}>
      {entries.map(({ label, value, color }, index) => (
        <View key={index} accessible style={[styles.entry, inColumns && styles.column]}>
          <Dot isValid dotActiveColor={resolve(color)} />
          <Text style={styles.label}>
            {label}: <Text style={styles.value}>{value}</Text>
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * Two columns of 45% leave room for the gap between them, and a third does not fit. They then grow
 * to fill the row, so their width does not follow the length of the values.
 */
const themedStyles = ThemedStyleSheet.create({
  legend: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacing.MD, rowGap: Spacing.XS },
  entry: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XSM },
  column: { flexBasis: '45%', flexGrow: 1 },
  // In a browser, a long word would otherwise overflow.
  label: { ...ThemedFonts.Micro, flexShrink: 1, minWidth: 0, color: ThemedColors.textSecondary },
  value: { color: ThemedColors.textPrimary, fontVariant: ['tabular-nums'] },
});
