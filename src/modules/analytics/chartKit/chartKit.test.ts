/*
 * Checks the calculations behind the charts without rendering anything: grouping days, reading a
 * response into points, choosing axis ticks, writing the legend and mapping a touch to a date. The
 * inputs concentrate on edges such as gaps between days, clock changes, zero and missing values.
 */
import { groupByRange, takeLastDay } from './groupByRange';
import { createPlot } from './plot';
import { countTicks, rateTicks } from './scale';
import { legendOn, pointsOf, type ChartGroups } from './series';

const points = (...counts: [date: string, count: number][]) => counts.map(([date, count]) => ({ date, count }));

/**
 * The counts are powers of two, so each sum shows exactly which days went into it: 12 can only be
 * 4 + 8.
 */
const days = points(
  ['2024-02-29', 1],
  ['2024-03-02', 2],
  ['2024-03-03', 4],
  ['2024-03-09', 8],
  ['2024-03-10', 16], // the clocks change in New York
  ['2024-03-31', 32], // and in Lisbon
);

// Weeks start on Sunday and may span two months: 29 February and 2 March both belong to 25
// February, which gives 1 + 2 = 3. Weeks without any day, such as that of 17 March, get no point.
test.each([
  ['day', days],
  ['week', points(['2024-02-25', 3], ['2024-03-03', 12], ['2024-03-10', 16], ['2024-03-31', 32])],
  ['month', points(['2024-02-01', 1], ['2024-03-01', 62])],
] as const)('adds up the days of each %s', (unit, expected) => {
  expect(groupByRange(days, unit)).toEqual(expected);
});

test('a running total takes the value of the last day', () => {
  // March gives 32, the value of its last day, where adding up would give 62.
  expect(groupByRange(days, 'month', takeLastDay)).toEqual(points(['2024-02-01', 1], ['2024-03-01', 32]));
});

test('the oldest day comes first, midnight UTC keeps its day, and a missing count is 0', () => {
  // The days are out of order on purpose, and the entry without a date is expected to be dropped.
  const response = [
    { date: '2024-03-02', total: 7 },
    { date: '2024-03-01T00:00:00.000Z', total: null },
    { date: null, total: 5 },
  ];
  expect(pointsOf(response, ({ total }) => total)).toEqual(points(['2024-03-01', 0], ['2024-03-02', 7]));
});

// The last tick is the first step at or above the maximum: 503 needs 600, while 1000 is a tick
// itself. A maximum of 0 still gives an axis up to 1.
test.each([
  [0, [0, 1]],
  [3, [0, 1, 2, 3]],
  [47, [0, 10, 20, 30, 40, 50]],
  [503, [0, 100, 200, 300, 400, 500, 600]],
  [1000, [0, 200, 400, 600, 800, 1000]],
  [1234, [0, 250, 500, 750, 1000, 1250]],
])('the count axis up to %d', (max, ticks) => expect(countTicks(max)).toEqual(ticks));

// The number of intervals is given here, so only the step can adapt: 0.43 over 5 intervals needs
// steps of 10%.
test.each([
  [0, 2, ['0%', '1%', '2%']],
  [0.024, 3, ['0%', '1%', '2%', '3%']],
  [0.43, 5, ['0%', '10%', '20%', '30%', '40%', '50%']],
])('the rate axis up to %d, over %d intervals', (max, intervals, labels) => {
  // Rounding hides floating point errors, such as 3 * 0.1 not being exactly 0.3.
  expect(rateTicks(max, intervals).map((tick) => `${Math.round(tick * 100)}%`)).toEqual(labels);
});

const groups: ChartGroups = [
  {
    type: 'bar',
    series: [
      { label: 'Views', color: '#0f0', points: points(['2024-03-01', 1234], ['2024-03-02', 50]), format: 'short' },
    ],
  },
  {
    type: 'percentage-line',
    series: [
      { label: 'CTR', color: '#00f', points: points(['2024-03-01', 0.1234], ['2024-03-02', 0]), format: 'percent' },
    ],
  },
  { type: 'fill-bar', series: [{ label: 'Sent', color: '#000', points: points(['2024-03-02', 3]) }] },
];

test('the legend shows every series on a date, and 0 where one has no point', () => {
  const valuesOn = (date: string) => legendOn(groups, date).map(({ label, value }) => `${label} ${value}`);
  expect(valuesOn('2024-03-01')).toEqual(['Views 1.23k', 'CTR 12.34%', 'Sent 0']);
  expect(valuesOn('2024-03-02')).toEqual(['Views 50', 'CTR 0%', 'Sent 3']);
});

test('a touch chooses the nearest date, also beyond the ends', () => {
  const plot = createPlot(groups, 300);
  const middle = (plot.xAt(0) + plot.xAt(1)) / 2;
  // The first and last touch lie outside the width of 300. As dateAt is passed to map by itself,
  // it has to work without its plot as `this`.
  expect([-5, middle - 1, middle + 1, 400].map(plot.dateAt)).toEqual([
    '2024-03-01',
    '2024-03-01',
    '2024-03-02',
    '2024-03-02',
  ]);
});

test('the bars of a whole year fit beside each other', () => {
  const year = Array.from({ length: 366 }, (_, day) => ({ date: `day ${day}`, count: day }));
  const plot = createPlot([{ type: 'bar', series: [{ label: 'Sign ups', color: '#f80', points: year }] }], 300);
  // This requires bars narrower than 300 / 366, about 0.82, so a minimum width of 1 would break
  // it.
  expect(year.length * plot.barWidth).toBeLessThan(300);
});
