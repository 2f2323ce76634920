/*
 * Lays out metrics as an accessible table with flex rows. The header and row components hang on
 * the table function as properties, so one import gives all three. Nothing links a header to its
 * rows: the caller must pass each row's values in the order of the header's columns.
 */
import type { PropsWithChildren } from 'react';
import { Text, View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** A small table of metrics: one `AnalyticsDataTable.Header`, then an `AnalyticsDataTable.Row` for each metric. */
export function AnalyticsDataTable({ children }: PropsWithChildren) {
  return <View role="table">{children}</View>;
}

// The empty first cell takes the width of the metric titles, which keeps the column names above
// their values. Names serve as keys, so they must differ within one table.
AnalyticsDataTable.Header = function Header({ columns }: { columns: readonly string[] }) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View role="row" style={styles.header}>
      <View role="columnheader" style={styles.titleCell} />
      {columns.map((column) => (
        <Text key={column} role="columnheader" style={[styles.valueCell, styles.columnName]}>
          {column}
        </Text>
      ))}
    </View>
  );
};

/**
 * Leaving out `color` leaves out the dot as well, and the title then starts at the row's edge.
 */
type RowProps = { title: string; color?: string; data: readonly (string | number)[] };

// `accessible` makes the row a single element for screen readers, so a title is read with its
// values. Values are keyed by position, because two of them can be equal, such as 0 and 0.
AnalyticsDataTable.Row = function Row({ title, color, data }: RowProps) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View role="row" accessible style={styles.row}>
      <View role="rowheader" style={styles.titleCell}>
        {color !== undefined && <View style={[styles.dot, { backgroundColor: color }]} />}
        <Text style={styles.title}>{title}</Text>
      </View>
      {data.map((value, column) => (
        <Text key={column} role="cell" style={[styles.valueCell, styles.value]}>
          {value}
        </Text>
      ))}
    </View>
  );
};

/**
 * Half of this is the corner radius, which makes the dot a circle: 10 wide with a radius of 5.
 */
const dotSize = 10;

/**
 * Header and rows share the cell styles and the gap, and the columns line up only while they do.
 * With two values the shares are 2, 1 and 1, so the title takes half of the width left after the
 * gaps.
 */
const themedStyles = ThemedStyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'flex-end', gap: Spacing.SMD },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.SMD,
    paddingVertical: Spacing.MD,
    borderBottomWidth: 1,
    borderBottomColor: ThemedColors.divider,
  },
  titleCell: { flex: 2, flexDirection: 'row', alignItems: 'center', gap: Spacing.SM },
  valueCell: { flex: 1, textAlign: 'center' },
  columnName: { ...ThemedFonts.Micro, color: ThemedColors.textSecondary },
  dot: { width: dotSize, height: dotSize, borderRadius: dotSize / 2 },
  title: { ...ThemedFonts.P2, flexShrink: 1 },
  value: { ...ThemedFonts.P2, fontVariant: ['tabular-nums'] },
});
