import type { ThemedColor } from '@/theme/ColorTokens';
import { formatByPattern } from '../shared/formatByPattern';

/** `date` is a calendar day, like "2026-12-26". */
export type DatedCount = { date: string; count: number };

/** Takes a token where a fixed colour would vanish in one scheme. */
export type ChartColor = string | ThemedColor;

/** One point per day of a response, oldest first. A time of midnight UTC is dropped: west of Greenwich it is the day before. */
export const pointsOf = <Day extends { date: string | null }>(
  days: readonly Day[] | null | undefined,
  count: (day: Day) => number | null,
): DatedCount[] =>
  (days ?? [])
    .flatMap((day) => (day.date === null ? [] : [{ date: day.date.slice(0, 10), count: count(day) ?? 0 }]))
    .sort((one, other) => (one.date < other.date ? -1 : 1));

export type LegendEntry = { label: string; color: ChartColor; value: string };

const formats = {
  plain: String,
  short: (count: number) => formatByPattern(count),
  percent: (count: number) => formatByPattern(count, '0.[00]%'),
};

export type ChartSeries = {
  label: string;
  color: ChartColor;
  points: readonly DatedCount[];
  /** How the legend shows a count: 1234, 1.23k, or a fraction as 12.34%. */
  format?: keyof typeof formats;
};

/**
 * - "bar": the series stand side by side. A later group covers an earlier one.
 * - "fill-bar": a marker on each date that has a point; only the legend shows the counts.
 * - "percentage-line": a curve with an axis of its own.
 * - "line": straight lines on the same axis as the bars.
 */
export type ChartGroup = {
  type: 'bar' | 'fill-bar' | 'percentage-line' | 'line';
  series: readonly ChartSeries[];
};

export type ChartGroups = readonly ChartGroup[];

export const consolidateChartGroups = (groups: ChartGroups): ChartSeries[] => groups.flatMap(({ series }) => series);

/** All dates with a point, in order of appearance. */
export const datesOf = (groups: ChartGroups): string[] => [
  ...new Set(consolidateChartGroups(groups).flatMap(({ points }) => points.map(({ date }) => date))),
];

/** Returns 0 if there is no point. */
export const getMaxFromChartGroup = (groups: ChartGroups): number =>
  consolidateChartGroups(groups).reduce(
    (max, { points }) => points.reduce((highest, { count }) => Math.max(highest, count), max),
    0,
  );

/** Every series' value on a date. */
export const legendOn = (groups: ChartGroups, date: string): LegendEntry[] =>
  consolidateChartGroups(groups).map(({ label, color, points, format = 'plain' }) => ({
    label,
    color,
    value: formats[format](points.find((point) => point.date === date)?.count ?? 0),
  }));
