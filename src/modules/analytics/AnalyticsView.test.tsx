/*
 * Runs the Analytics tab inside the rendered app against a controllable service, and checks which
 * chart queries are sent, which chart shows and what a screen reader is told. openTab starts the
 * app and goes to the tab, optionally with a requested chart or a prepared failure. It returns a
 * function for the queries rather than a list, so a test can act first and then read what has been
 * sent by that time.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GetAccountActivityAnalyticsDocument } from '@/api/generated/operations';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { ApolloClientInstance as client } from '@/services/graphql/ApolloClient';
import { currentRoute, navigate, renderApp, type AppOptions } from '@test/renderApp';
import { trackedEvents } from '@test/trackedEvents';
import type { ChartType } from './shared/ChartType';

const title = (name: string) => screen.findByRole('heading', { name });
const button = (name: string) => screen.findByRole('tab', { name });
/**
 * Picks out chart queries such as GetAccountDevicesAnalytics, so that other requests of the app
 * don't disturb the comparisons.
 */
const chartQuery = /^Get(Account\w+|Subscribers)Analytics$/;

async function openTab({ chart, prepare }: { chart?: ChartType; prepare?: AppOptions['prepare'] } = {}) {
  const { service } = await renderApp({ prepare });
  await navigate(HomeTabRoutes.Analytics, chart && { activeChart: chart });
  const queries = () =>
    service.controls.sent().flatMap(({ operation }) => (chartQuery.test(operation) ? [operation] : []));
  return { service, queries };
}

test('asks only for the active chart, and not again when it returns', async () => {
  const { service, queries } = await openTab();
  await screen.findByTestId('CommonBarChart');
  await fireEvent.press(await button('Devices'));
  await title('Device Analytics');
  // Lets the Devices chart finish loading before the switch back.
  await waitFor(() => expect(screen.queryByTestId('loading')).toBeNull());
  await fireEvent.press(await button('Activity'));
  // Uses getBy and not findBy, because the first chart has to be back at once, without a loading
  // state.
  expect(screen.getByTestId('CommonBarChart')).toBeOnTheScreen();
  expect(queries()).toEqual(['GetAccountActivityAnalytics', 'GetAccountDevicesAnalytics']);
  await waitFor(() =>
    expect(trackedEvents(service)).toContainEqual({
      eventType: 'ScreenInteracted',
      interactionType: 'Chart Type Button',
      interactionFeatures: { title: 'Devices' },
    }),
  );
});

test('opens the requested chart, also while the tab shows, and forgets the request', async () => {
  const { queries } = await openTab({ chart: 'subscribers' });
  await title('Subscribers');
  expect(await button('Subscribers')).toBeSelected();
  // The view clears the parameter after taking it over. Without that, asking for the same chart
  // again wouldn't be a change.
  await waitFor(() => expect(currentRoute()?.params).toEqual({ activeChart: undefined }));
  await navigate(HomeTabRoutes.Analytics, { activeChart: 'top-referrers' });
  await title('Top Referrers');
  // The requested chart has to be active from the first render. Had Activity been mounted even
  // briefly, its query would be listed here.
  expect(queries()).not.toContain('GetAccountActivityAnalytics');

  // Leaves the tab and returns without a request, which must show Activity and not the chart asked
  // for last.
  await navigate(HomeTabRoutes.LinkEditorList, undefined);
  await navigate(HomeTabRoutes.Analytics, undefined);
  await title('Activity');
});

test('a failed chart shows the error, also in place of older data, until a retry succeeds', async () => {
  const refusal = { operation: 'GetAccountActivityAnalytics', message: 'No' };
  const { service } = await openTab({ prepare: ({ controls }) => controls.refuse(refusal) });
  await fireEvent.press(await screen.findByRole('button', { name: 'Try Again' }));
  expect(await screen.findByTestId('CommonBarChart')).toBeOnTheScreen();

  // The first refusal is used up, as the retry above succeeded, so it is set again. This time the
  // chart already has data, which the error must replace.
  service.controls.refuse(refusal);
  const refetch = client.refetchQueries({ include: [GetAccountActivityAnalyticsDocument] });
  // The refetch is meant to fail. Catching its rejection lets the test go on to look at the
  // screen.
  await act(() => refetch.catch(() => undefined));
  await screen.findByRole('button', { name: 'Try Again' });
  expect(screen.queryByTestId('CommonBarChart')).toBeNull();
});

test('a screen reader moves through the dates and hears their values', async () => {
  await openTab();
  const chart = await screen.findByTestId('CommonBarChart');
  // Fits a text such as "May 3, Total Views: 12, Total Clicks: 4". The pattern has no end anchor,
  // so more may follow.
  expect(chart).toHaveAccessibilityValue({ text: /^\w+ \d+, Total Views: \d+, Total Clicks: \d+/ });
  await fireEvent(chart, 'accessibilityAction', { nativeEvent: { actionName: 'decrement' } });
  expect(chart).toHaveAccessibilityValue({ now: 0 });
  await fireEvent(chart, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  expect(chart).toHaveAccessibilityValue({ now: 1 });
});
