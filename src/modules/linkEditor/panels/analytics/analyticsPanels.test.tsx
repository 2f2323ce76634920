import { fireEvent, screen, within } from '@testing-library/react-native';
import { LinkConfig } from '@/modules/links/shared/constants';
import { musician, openEditor } from '@test/renderEditor';
import { classicFigures, commerceFigures } from './figures';

test('formats the figures of a link', () => {
  const overview = {
    clicksLifetime: 12_345,
    clicksRange: null,
    ctrLifetime: 0.1234,
    ctrRange: null,
    ttcLifetime: 1500,
    ttcRange: 0,
  };
  expect(classicFigures(overview).tableData).toEqual({
    clicks: { lifetime: 12_345, range: 0 },
    ctr: { lifetime: '12.34%', range: '0%' },
    ttc: { lifetime: '1.5k sec', range: 'N/A' },
  });
});

test.each([
  [null, 1_250_050, '$12.50k'],
  ['EUR', 199, '€1.99'],
  ['JPY', 800, '¥800'],
  ['USD', null, '$0'],
])('formats revenue in %s: %s is %s', (currency, revenueGross, expected) => {
  const { tableData } = commerceFigures({ currency, lifetime: { transactions: 1, revenueGross } });
  expect(tableData.grossRevenue.lifetime).toBe(expected);
});

test('a failed query shows the error instead of "no clicks yet", until a retry succeeds', async () => {
  const { service } = await openEditor({
    title: 'How a mug is made',
    tab: LinkConfig.classicAnalytics,
    prepare: ({ controls }) => controls.refuse({ operation: 'getActivityByLink', message: 'No' }),
  });
  const retry = await screen.findByRole('button', { name: 'Try Again' });
  expect(screen.queryByTestId('no-data-found')).toBeNull();

  service.controls.delay({ operation: 'getActivityByLink', milliseconds: 100 });
  await fireEvent.press(retry);
  await screen.findByTestId('ClassicAnalyticsPanel-Loading');
  await screen.findByText('Link Clicks');
});

test.each([
  ['Get us to Tokyo', LinkConfig.paymentAnalytics, /^¥\d/],
  ['Feedback on your demo', LinkConfig.paymentAnalytics, 'This link has grossed $0 in transactions'],
  ['Last summer’s festivals', LinkConfig.classicAnalytics, "Looks like you've had no clicks yet"],
])('the panel of "%s" in %s shows %s', async (title, tab, text) => {
  await openEditor({ title, tab, user: musician });
  expect(await within(screen.getByTestId('config-panel')).findAllByText(text)).not.toEqual([]);
});
