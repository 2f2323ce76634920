/*
 * Shows the dated chart in Storybook, inside a card as its surroundings: with several kinds of
 * group at once, without data, and as plain lines per day. The stories share small hand-written
 * series over the same seven days.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { Card } from '../panels/Card';
import { DatedChart } from './DatedChart';
import { InlineButtons } from './InlineButtons';
import { PerDayLineChart } from './PerDayLineChart';
import type { ChartGroups } from './series';

const meta: Meta<typeof DatedChart> = {
  component: DatedChart,
  decorators: [
    (Story) => (
      <Card>
        <Story />
      </Card>
    ),
  ],
};
export default meta;

/**
 * Counts are dated from 7 December 2026 on, one per day: the first two get 2026-12-07 and
 * 2026-12-08. More than 25 counts would run past the end of the month.
 */
const pointsOf = (...counts: number[]) =>
  counts.map((count, index) => ({ date: `2026-12-${String(index + 7).padStart(2, '0')}`, count }));

const views = { label: 'Views', color: Colors.Green, points: pointsOf(320, 410, 380, 290, 510, 620, 480) };
const clicks = { label: 'Clicks', color: Colors.Purple, points: pointsOf(120, 160, 130, 90, 240, 310, 180) };

/**
 * The rates are clicks divided by views, as fractions: 120 / 320 is about 0.38. Change them along
 * with the counts above. The marker has a point on the first day only.
 */
const groups: ChartGroups = [
  { type: 'bar', series: [views, clicks] },
  {
    type: 'percentage-line',
    series: [
      {
        label: 'CTR',
        color: Colors.PrimaryBlue,
        points: pointsOf(0.38, 0.39, 0.34, 0.31, 0.47, 0.5, 0.38),
        format: 'percent',
      },
    ],
  },
  { type: 'fill-bar', series: [{ label: 'Sent', color: ThemedColors.iconDefault, points: pointsOf(1) }] },
];

export const Bars: StoryObj<typeof DatedChart> = {
  render: () => <DatedChart label="Activity" groups={groups} emptyType="activity" />,
};

/**
 * Without groups there is no date to choose, so the notice takes the place of legend and chart,
 * while the button stays.
 */
export const Empty: StoryObj<typeof DatedChart> = {
  render: () => (
    <DatedChart
      label="Activity"
      groups={[]}
      inlineButtons={<InlineButtons views={[{ key: 'email', label: 'Email' }]} activeView="email" />}
      emptyType="email"
    />
  ),
};

export const PerDay: StoryObj<typeof DatedChart> = {
  render: () => <PerDayLineChart label="Per Day" series={[views, clicks]} emptyType="activity" />,
};
