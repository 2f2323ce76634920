/*
 * Draws entries as a ring with a legend below, or a notice if no entry has a value above zero.
 * Entries first get their colours, then those above zero pass through arcsOf and slicePath to
 * become SVG paths. The legend lists all entries, including those without a slice.
 */
import { arc, pie, type PieArcDatum } from 'd3-shape';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Spacing } from '@/theme/Sizes';
import { Legend } from '../../chartKit/Legend';
import { NoDataFound, type NoDataType } from '../../shared/NoDataFound';
import type { PieEntry } from './shares';

type Props = {
  entries: readonly PieEntry[];
  /** Pills between the pie and its figures. They stay when it is empty. */
  inlineButtons?: ReactNode;
  emptyType: NoDataType;
};

/** A ring of slices. The legend shows their figures. */
export function PieChart({ entries, inlineButtons, emptyType }: Props) {
  // Colours are given before the zeros are left out. Otherwise a slice after a zero would differ
  // in colour from its legend entry.
  const slices = entries.map((entry, index) => ({ ...entry, color: colorAt(index) }));
  const visibleSlices = slices.filter(({ value }) => value > 0);
  if (visibleSlices.length === 0) {
    return (
      <View style={styles.chart}>
        <NoDataFound type={emptyType} />
        {inlineButtons && <View style={styles.centered}>{inlineButtons}</View>}
      </View>
    );
  }
  return (
    <View testID="PieChart" style={styles.chart}>
      <Svg width={diameter} height={diameter} viewBox={viewBox} aria-hidden style={styles.centered}>
        {arcsOf(visibleSlices).map((slice) => (
          <Path key={slice.index} d={slicePath(slice) ?? ''} fill={slice.data.color} />
        ))}
      </Svg>
      {inlineButtons && <View style={styles.centered}>{inlineButtons}</View>}
      <Legend
        testID="PieChartLegend"
        inColumns
        entries={slices.map(({ label, value, color }) => ({ label, color, value: String(value) }))}
      />
    </View>
  );
}

type Slice = PieEntry & { color: string };

/** After the last colour, the chart starts again with the first. */
export const defaultColorMap = ['#ffd93a', '#a071ff', '#ffa0ef', '#ff9e47', '#38e29b', '#38caff'] as const;
/**
 * With six colours, index 6 gives the first again. The remainder stays within the list, so the
 * fallback just satisfies the type.
 */
const colorAt = (index: number): string => defaultColorMap[index % defaultColorMap.length] ?? defaultColorMap[0];

const radius = 80;
const diameter = 2 * radius;
/**
 * d3 draws arcs around the point (0, 0), so the view box starts at -80 -80 to put that point in
 * the middle.
 */
const viewBox = `${-radius} ${-radius} ${diameter} ${diameter}`;

const slicePath = arc<PieArcDatum<Slice>>().innerRadius(35).outerRadius(radius).cornerRadius(3);

/**
 * Without sort(null), d3 would order slices by value, and they would no longer follow the legend.
 * The gap is left out for a lone slice, whose ring would otherwise show a cut.
 */
const arcsOf = (slices: Slice[]): PieArcDatum<Slice>[] =>
  pie<Slice>()
    .sort(null)
    .value(({ value }) => value)
    .padAngle(slices.length > 1 ? 0.02 : 0)(slices);

const styles = StyleSheet.create({ chart: { gap: Spacing.MD }, centered: { alignSelf: 'center' } });
