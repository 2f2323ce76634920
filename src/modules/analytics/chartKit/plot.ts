/*
 * Turns chart groups and a width into the places of everything in a chart: both axes with their
 * ticks, the dates, the bars and the date under a touch. Bars and lines are measured on the count
 * axis, while percentage lines get a second axis on the right, which takes its room only when such
 * a line exists.
 */
import { countTicks, rateTicks } from './scale';
import { datesOf, getMaxFromChartGroup, type ChartGroup, type ChartGroups } from './series';

export const chartHeight = 200;

const axisWidth = 36;
const padding = { top: 16, bottom: 24, left: axisWidth, right: 4 };
/** Between the axes and the first and last date. */
const inset = 20;
const dateLabelWidth = 46;
const maxBarWidth = 8;
/** Bars that are closer than this touch: thinner gaps would shimmer. */
const minDistanceForGaps = 2;

export type Plot = ReturnType<typeof createPlot>;

/** Where everything in a chart of this width goes. */
export function createPlot(groups: ChartGroups, width: number) {
  const dates = datesOf(groups);
  const rates = groups.filter(({ type }) => type === 'percentage-line');
  const counts = groups.filter(({ type }) => type === 'bar' || type === 'line');

  const left = padding.left;
  const right = width - (rates.length > 0 ? axisWidth : padding.right);
  const { top } = padding;
  const bottom = chartHeight - padding.bottom;

  const axisOf = (values: number[]) => {
    // Heights count downwards from the top, so 0 lies at `bottom` (176) and the last tick at `top`
    // (16). With ticks up to 200, a count of 50 lies at 176 - 0.25 * 160 = 136.
    const yOf = (value: number) => bottom - (value / (values.at(-1) ?? 1)) * (bottom - top);
    return { yOf, ticks: values.map((value) => ({ value, y: yOf(value) })) };
  };
  const countValues = countTicks(getMaxFromChartGroup(counts));
  const countAxis = axisOf(countValues);
  // The rates get as many intervals as the counts, so that the ticks of both axes fall on the same
  // grid lines.
  const rateAxis =
    rates.length > 0 ? axisOf(rateTicks(getMaxFromChartGroup(rates), countValues.length - 1)) : undefined;

  const first = left + inset;
  const span = right - left - 2 * inset;
  // A single date has no neighbour to measure from: it gets the whole span, and `xAt` puts it in
  // the middle.
  const distance = dates.length > 1 ? span / (dates.length - 1) : span;
  const indexes = new Map(dates.map((date, index) => [date, index]));
  const xAt = (index: number) => (dates.length > 1 ? first + index * distance : first + span / 2);

  const seriesPerBar = Math.max(1, ...groups.map(({ type, series }) => (type === 'bar' ? series.length : 1)));

  const barShare = distance < minDistanceForGaps ? 1 : 0.8;

  // Example: 30 dates over a span of 290 are 10 apart. With two series per group a bar is 0.8 * 10
  // / 2 = 4 wide, and every fifth date has room for a label.
  return {
    dates,
    countAxis,
    rateAxis,
    left,
    right,
    top,
    bottom,
    barWidth: Math.min(maxBarWidth, (barShare * distance) / seriesPerBar),
    bandWidth: Math.min(40, Math.max(6, distance)),
    /** How many dates share one label. */
    datesPerLabel: Math.max(1, Math.ceil(dateLabelWidth / distance)),
    xAt,
    // A date that isn't in the groups falls on the first position.
    xOf: (date: string) => xAt(indexes.get(date) ?? 0),
    yOf: (count: number, { type }: ChartGroup) =>
      (type === 'percentage-line' && rateAxis ? rateAxis : countAxis).yOf(count),
    /** The date nearest to a touch. */
    dateAt: (x: number) => dates[Math.round(Math.min(1, Math.max(0, (x - first) / span)) * (dates.length - 1))],
  };
}
