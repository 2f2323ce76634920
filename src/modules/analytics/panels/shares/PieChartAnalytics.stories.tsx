/*
 * Shows the shared panel in the states that differ most: a plain pie, many slices, one slice, the
 * list and the days. The stories build on the arguments of Pie and replace what they need.
 */
import { NavigationContainer } from '@react-navigation/native';
import type { Meta, StoryObj } from '@storybook/react-native';
import dayjs from 'dayjs';
import { Icon } from '@/modules/common';
import { defaultColorMap } from './PieChart';
import { PieChartAnalytics } from './PieChartAnalytics';

const meta: Meta<typeof PieChartAnalytics> = {
  component: PieChartAnalytics,
  // The container would otherwise set the title of the web page.
  render: (props) => (
    <NavigationContainer documentTitle={{ enabled: false }}>
      <PieChartAnalytics {...props} />
    </NavigationContainer>
  ),
};
export default meta;
type Story = StoryObj<typeof PieChartAnalytics>;

const clicks = [
  { label: 'Mobile', value: 1234 },
  { label: 'Desktop', value: 320 },
  { label: 'Tablet', value: 41 },
  { label: 'Other', value: 3 },
];

/**
 * Both metrics have the same figures, so the pills appear but switching leaves the pie as it is.
 */
export const Pie: Story = {
  args: {
    request: { chartType: 'device-analytics', isLoading: false, hasFailed: false, onRetry: () => undefined },
    isEmpty: false,
    pies: { views: clicks, clicks },
    rows: clicks.map(({ label, value }) => ({
      title: label,
      icon: <Icon name="devices" />,
      fields: [{ label: 'clicks', value: String(value) }],
    })),
  },
};

/**
 * The values fall from 900 over 225 and 100 down to 2, and the 25 slices go through the six
 * colours more than four times. Without views, there are no pills for the metric.
 */
export const ManySlices: Story = {
  args: {
    ...Pie.args,
    pies: {
      clicks: Array.from({ length: 25 }, (_, index) => ({
        label: `site${index + 1}.example.com`,
        value: Math.ceil(900 / (index + 1) ** 2),
      })),
    },
  },
};

export const OneSlice: Story = { args: { ...Pie.args, pies: { clicks: clicks.slice(0, 1) } } };

/**
 * The panel keeps its view in its own state, so no argument can open the list. The parameter names
 * the pill to press instead.
 */
export const List: Story = { args: Pie.args, parameters: { pressFirst: 'List' } };

const days = Array.from({ length: 7 }, (_, index) => dayjs('2026-03-02').add(index, 'day').format('YYYY-MM-DD'));

/**
 * Each series swings around a seventh of its total by up to a third. Mobile starts at 1234 / 7,
 * rounded to 176, as the sine of 0 is 0.
 */
export const PerDay: Story = {
  args: {
    ...Pie.args,
    perDay: clicks.slice(0, 2).map(({ label, value }, index) => ({
      label,
      color: defaultColorMap[index] ?? '',
      points: days.map((date, day) => ({ date, count: Math.round((value / 7) * (1 + Math.sin(day + index) / 3)) })),
    })),
  },
  parameters: { pressFirst: 'Per Day' },
};
