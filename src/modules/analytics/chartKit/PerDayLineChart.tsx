/*
 * Wraps the series into a single line group, memoised by the array's identity, so callers should
 * keep that array stable to avoid redrawing.
 */
import { useMemo, type ComponentProps } from 'react';
import { DatedChart } from './DatedChart';
import type { ChartSeries } from './series';

type Props = { series: readonly ChartSeries[] } & Omit<ComponentProps<typeof DatedChart>, 'groups'>;

/** One line per series over the days. */
export function PerDayLineChart({ series, ...chart }: Props) {
  return <DatedChart {...chart} groups={useMemo(() => [{ type: 'line', series }], [series])} />;
}
