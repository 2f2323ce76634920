/*
 * Renders the charts one after the other and checks that their visible figures add up to the
 * totals which a direct query to the same service returns. Account and date range are the same on
 * both sides, so a mismatch points to how a chart fetches, groups or formats its data. Charts over
 * dates are stepped through with accessibility actions, and the others are read from the texts on
 * the screen. Each chart has to finish loading before its figures are read.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { musician } from '@test/creators';
import { SignedIn, startSignedIn } from '@test/renderSignedIn';
import { selectedAccount } from '@test/switchAccount';
import { press } from '@test/userActions';
import { callerOf } from '../../../service/testing/caller';
import { charts } from './charts';
import { getDateRange, type AnalyticsRange } from './range/analyticsRange';
import type { ChartType } from './shared/ChartType';

const FIGURES = `query ($accountId: Int!, $range: Range!) {
  getAccountAnalytics(account: { accountId: $accountId }, range: $range) {
    overview { totalViews totalClicks }
    subscribersAnalytics { total { subscribers clicks } }
    socials { socials { clicks { total profile } } }
    signups { emailSignups { total } smsSignups { total } }
  }
}`;

type Total = { total: number };

const sumOf = (counts: number[]) => counts.reduce((sum, count) => sum + count, 0);
const totalOf = (parts: Total[]) => sumOf(parts.map(({ total }) => total));

/** The figures on the screen, as texts. */
const figures = () => screen.getAllByText(/^[\d.]+k?$/).map(({ children }) => String(children[0]));

/** A chart's values, date by date, as a screen reader reads them. */
async function datedFigures(label: string): Promise<string[]> {
  const chart = await screen.findByTestId('CommonBarChart');
  // The value text is looked up under both names, the aria prop and React Native's
  // accessibilityValue.
  const read = (): string => chart.props['aria-valuetext'] ?? chart.props.accessibilityValue.text;
  const move = (actionName: string) => fireEvent(chart, 'accessibilityAction', { nativeEvent: { actionName } });
  const texts: string[] = [];
  // An increment on the last date changes nothing, so the same text twice in a row marks the end.
  // This relies on the chart starting at its first date.
  for (; read() !== texts.at(-1); await move('increment')) texts.push(read());
  // Goes back to the first date, so that the same chart can be read again for another label. The
  // one surplus step has no effect there.
  for (const _ of texts) await move('decrement');
  // For "Total Views", a text ending in ", Total Views: 1.23k, Total Clicks: 40" gives "1.23k". A
  // missing label gives an empty text, which becomes NaN in expectTotal and fails the test.
  return texts.map((text) => text.split(`, ${label}: `)[1]?.split(',')[0] ?? '');
}

/** From 1000 on, a figure is rounded to tens: "1.23k". */
function expectTotal(texts: string[], total: number) {
  const shown = sumOf(texts.map((text) => Number.parseFloat(text) * (text.endsWith('k') ? 1000 : 1)));
  // Rounding to tens is off by at most 5 for each "k" text. "1.23k" and "50" show 1280, so totals
  // from 1275 to 1285 pass. Without a "k" the sum must match exactly.
  expect(Math.abs(shown - total)).toBeLessThanOrEqual(5 * texts.filter((text) => text.endsWith('k')).length);
}

// The musician's figures have the odd cases: clicks without views, a deleted link, profile clicks, namesake cities.
test.each([6, 20])('every chart adds up to the service’s totals of %d days and today', async (daysBack) => {
  const { service } = await startSignedIn(musician);
  const range: AnalyticsRange = [dayjs().subtract(daysBack, 'day').toDate(), new Date()];
  // Nothing but the wrapper is rendered at first, because the account id is needed for both the
  // query and the charts.
  await render(<></>, { wrapper: SignedIn });
  await waitFor(() => expect(selectedAccount()).toBeTruthy());
  const accountId = selectedAccount()?.id ?? 0;
  const { getAccountAnalytics: expected } = await callerOf(service, musician).graphql(FIGURES, {
    accountId,
    range: getDateRange(range),
  });
  const { totalViews, totalClicks } = expected.overview;

  async function show(chart: ChartType) {
    const Chart = charts[chart];
    // The key makes React mount each chart afresh, without state from the one before.
    await screen.rerender(
      <GestureHandlerRootView>
        <NavigationContainer>
          <Chart key={chart} chartType={chart} accountId={accountId} timezone="Europe/Stockholm" range={range} />
        </NavigationContainer>
      </GestureHandlerRootView>,
    );
    await waitFor(() => expect(screen.queryByTestId('loading')).toBeNull());
  }

  await show('activity');
  expectTotal(await datedFigures('Total Views'), totalViews);
  expectTotal(await datedFigures('Total Clicks'), totalClicks);

  await show('top-links');
  // Retried until the sum fits, as the figures may still be incomplete when the loading indicator
  // has gone.
  await waitFor(() => expectTotal(figures(), totalClicks));

  await show('subscribers');
  const { subscribers, clicks } = expected.subscribersAnalytics.total;
  // Subscribers are a running total, so the last date already holds the whole number and adding up
  // the dates would count people repeatedly.
  expect((await datedFigures('Subscribers')).at(-1)).toBe(String(subscribers));
  expectTotal(await datedFigures('Notification Clicked'), clicks);

  await show('top-locations');
  // Each place shows its views and then its clicks, so even positions are views and odd ones are
  // clicks.
  const places = figures();
  expectTotal(
    places.filter((_, index) => index % 2 === 0),
    totalViews,
  );
  expectTotal(
    places.filter((_, index) => index % 2 === 1),
    totalClicks,
  );

  for (const chart of ['top-referrers', 'device-analytics'] as const) {
    await show(chart);
    expectTotal(figures(), totalViews);
    await press('Clicks', 'radio');
    expectTotal(figures(), totalClicks);
  }

  await show('social-icons');
  const icons: { clicks: Total & { profile: number } }[] = expected.socials.socials;
  // This chart leaves out profile clicks, which the service includes in each total: 12 clicks with
  // 3 on the profile count as 9.
  expectTotal(figures(), sumOf(icons.map((icon) => icon.clicks.total - icon.clicks.profile)));

  await show('mailing-list-integrations');
  expectTotal(await datedFigures('Sign ups'), totalOf(expected.signups.emailSignups));
  await press('SMS', 'radio');
  expectTotal(await datedFigures('Sign ups'), totalOf(expected.signups.smsSignups));
});
