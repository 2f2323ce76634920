/*
 * Checks the analytics panels at two levels: the pure formatting of figures, and the panels inside
 * a rendered editor. The rendered tests cover a failed query with its retry, and the table or
 * empty card for several links.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { LinkConfig } from '@/modules/links/shared/constants';
import { musician, openEditor } from '@test/renderEditor';
import { classicFigures, commerceFigures } from './figures';

test('formats the figures of a link', () => {
  // Null and 0 are both covered on purpose of contrast: null clicks and a null rate read as zero,
  // while 0 seconds reads as 'N/A'.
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

// Amounts are in hundredths: 1,250,050 is 12,500.50, shown as $12.50k. The yen amount is divided
// in the same way, so 80,000 gives ¥800. Without a currency the dollar sign is used.
test.each([
  [null, 1_250_050, '$12.50k'],
  ['EUR', 199, '€1.99'],
  ['JPY', 80_000, '¥800'],
  ['USD', null, '$0'],
])('formats revenue in %s: %s is %s', (currency, revenueGross, expected) => {
  const { tableData } = commerceFigures({ currency, lifetime: { transactions: 1, revenueGross } });
  expect(tableData.grossRevenue.lifetime).toBe(expected);
});

test('a failed query shows the error instead of "no clicks yet", until a retry succeeds', async () => {
  const { service } = await openEditor({
    title: 'How a mug is made',
    tab: LinkConfig.classicAnalytics,
    prepare({ controls }) {
      controls.refuse({ operation: 'getActivityByLink', message: 'No' });
      // Makes the badge's own request fail as well, so that the retry has two requests to repeat.
      controls.refuse({ operation: 'GetTrendByLink', message: 'No', times: 99 });
    },
  });
  const retry = await screen.findByRole('button', { name: 'Try Again' });
  expect(screen.queryByTestId('no-data-found')).toBeNull();
  const badge = within(screen.getByRole('tab', { name: 'Analytics' }));
  // The badge must have finished loading first; a missing digit would prove nothing while its
  // spinner still shows.
  await waitFor(() => expect(badge.queryByRole('progressbar')).toBeNull());
  expect(badge.queryByText(/\d/)).toBeNull();

  service.controls.clearFaults();
  // Set before the press, so that the retried query stays pending long enough for the spinner to
  // be found.
  const release = service.controls.hold({ operation: 'getActivityByLink' });
  await fireEvent.press(retry);
  await screen.findByTestId('ClassicAnalyticsPanel-Loading');
  await act(async () => release());
  await screen.findByText('Link Clicks');
  // A digit in the badge shows that the panel's retry button also repeated the badge's request.
  expect(await badge.findByText(/\d/)).toBeOnTheScreen();
});

test.each([
  ['Get us to Tokyo', LinkConfig.paymentAnalytics, /^¥\d/],
  ['Feedback on your demo', LinkConfig.paymentAnalytics, 'This link has grossed $0 in transactions'],
  ['Last summer’s festivals', LinkConfig.classicAnalytics, "Looks like you've had no clicks yet"],
])('the panel of "%s" in %s shows %s', async (title, tab, text) => {
  // The search is limited to the panel, so equal text elsewhere in the editor can't satisfy it.
  await openEditor({ title, tab, user: musician });
  expect(await within(screen.getByTestId('config-panel')).findAllByText(text)).not.toEqual([]);
});
