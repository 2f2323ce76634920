import dayjs from 'dayjs';
import { formatISO } from '../shared/formatISO';
import type { BarChartView } from './chartViews';
import type { DatedCount } from './series';

type Combine<Point> = (bucket: Point, day: Point) => Point;

/** Groups daily points into weeks, which start on Sunday, or months. Each group is dated on its first day. */
export function groupByRange<Point extends DatedCount>(
  points: readonly Point[],
  unit: BarChartView,
  combine: Combine<Point> = addCounts,
): readonly Point[] {
  if (unit === 'day') return points;
  const buckets = new Map<string, Point>();
  for (const point of points) {
    // In the device's time zone.
    const date = formatISO(dayjs(point.date).startOf(unit));
    const bucket = buckets.get(date);
    buckets.set(date, { ...(bucket ? combine(bucket, point) : point), date });
  }
  return [...buckets.values()];
}

const addCounts = <Point extends DatedCount>(bucket: Point, day: Point): Point => ({
  ...bucket,
  count: bucket.count + day.count,
});

/** For totals that were counted on each day, such as subscribers: the group's value is its last day's. */
export const takeLastDay = <Point extends DatedCount>(_bucket: Point, day: Point): Point => day;
