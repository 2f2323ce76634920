/*
 * Opens the settings tab in the whole app, against a simulated service, and checks its rows from
 * the outside: what they show when loading fails, when they appear, and where a press leads.
 * `openTab` starts the app and goes to the tab; the small helpers below it find a row by its
 * title, press it, or pull to refresh. Faults that must hit the first load go into `prepare`,
 * later ones are set through the returned service.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { SwitchAccountDocument } from '@/api/generated/operations';
import { appLinks } from '@/core/settings/appLinks';
import { AsyncStorage } from '@/core/storage/AsyncStorage';
import { AsyncStorageKeys } from '@/core/storage/AsyncStorageKeys';
import { UserStore } from '@/core/user/UserStore';
import { EventTracking } from '@/eventTracking/EventTracking';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { Authentication } from '@/services/authentication/Authentication';
import { ApolloClientInstance } from '@/services/graphql/ApolloClient';
import { Linking } from '@/services/Linking';
import { useColorSchemeStore } from '@/theme/ColorSchemeStore';
import { currentRoute, renderApp, type AppOptions } from '@test/renderApp';

// Not `userEvent`: on a busy machine its press is long enough to open the account switcher.
const { press } = fireEvent;

/**
 * Waits for the heading of the tab, then passes on what `renderApp` gave, including the service
 * and the toasts.
 */
async function openTab(options?: AppOptions) {
  const app = await renderApp(options);
  await press(screen.getByLabelText('More'));
  await screen.findByText('Corvessa Settings');
  return app;
}

/**
 * Limits a search to one row, as a text such as the error message may occur in several.
 */
const row = (title: string) => within(screen.getByTestId(title));
const refreshControl = () => screen.getByTestId('settings').props.refreshControl.props;
/**
 * Calls the handler of the refresh control directly, in place of a pull gesture.
 */
const refresh = () => act(() => refreshControl().onRefresh());
const pressRow = (title: string) => press(screen.getByTestId(title));

// The failures differ in scope: "Try Again" brings back the connected accounts, while the earnings
// keep their error until the whole tab is refreshed.
test('earnings and connected accounts that fail to load are neither zero nor none, and can be loaded again', async () => {
  const { service, toasts } = await openTab({
    flags: { mobile_store_enabled: true, mobile_social_management: true },
    // Nine refusals, so that automatic retries can't get through before the faults are cleared.
    prepare({ controls }) {
      controls.refuse({ operation: 'GetCommerceCommissionsByAccountUuid', status: 500, times: 9 });
      controls.refuse({ operation: 'GetSocialIntegrations', status: 500, times: 9 });
    },
  });
  const retry = await screen.findByText('Try Again');
  service.controls.clearFaults();
  await press(retry);
  expect(await screen.findByText('TikTok')).toBeOnTheScreen();

  expect(row('Earnings').getByText('Something went wrong')).toBeOnTheScreen();
  await refresh();
  expect(await row('Earnings').findByText(/^\$[\d,.]+$/)).toBeOnTheScreen();

  // Once an amount has loaded, a failed refresh reports the error in a toast and leaves the amount
  // in place.
  service.controls.refuse({ operation: 'GetCommerceCommissionsByAccountUuid', status: 500, times: 9 });
  await refresh();
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
  expect(row('Earnings').getByText(/^\$[\d,.]+$/)).toBeOnTheScreen();
});

// While the check behind a row has no answer, the row is missing rather than shown on a guess.
test('a row whose check has failed appears when the user comes back to the tab', async () => {
  const { service } = await openTab({
    flags: { mobile_store_enabled: false },
    prepare({ controls }) {
      controls.setShop({ bannerUserGroups: ['AFFILIATE_LINK_MONETIZATION'] });
      for (const operation of ['followersAreEnabled', 'GetCommerceBannerUserGroups', 'GetViewsInRange']) {
        controls.refuse({ operation, times: 9 });
      }
    },
  });
  // The titles of these two rows that are on screen at the moment.
  const rows = () => ['Subscribe', 'Commissions'].filter((title) => screen.queryByTestId(title));
  expect(rows()).toEqual([]);
  service.controls.clearFaults();
  // Leaving the tab and returning is the only trigger here; nothing is refreshed by hand.
  await press(screen.getByLabelText('Links'));
  await press(screen.getByLabelText('More'));
  await waitFor(() => expect(rows()).toEqual(['Subscribe', 'Commissions']));
});

// The store still holds the old account when the refresh starts. The tab has to move to the new
// one and report it as a switch.
test('a refresh follows an account that was selected on the web, without an error', async () => {
  const { toasts } = await openTab({ user: 'theo@example.com' });
  const { accounts, selectedAccount } = UserStore.getState().user ?? {};
  const other = accounts?.find((account) => account?.id !== selectedAccount?.id);
  const variables = { id: other?.id ?? 0 };
  // Sent past the cache, so the service changes its selection while the app knows nothing of it,
  // just as if it had happened on the web.
  await ApolloClientInstance.mutate({ mutation: SwitchAccountDocument, variables, fetchPolicy: 'no-cache' });

  await refresh();
  expect(await screen.findByLabelText(`@${other?.username}, Switch Corvessas`)).toBeOnTheScreen();
  await waitFor(() => expect(refreshControl().refreshing).toBe(false));
  expect(toasts).toEqual([{ type: 'info', title: `Switched to ${other?.username}` }]);
});

// Follows the offer through three presses of the row: closed, accepted, and then skipped.
test('the social planner is offered until the creator has accepted it', async () => {
  // Clears a stored acceptance, without which the dialog wouldn't open.
  await AsyncStorage.removeItem(AsyncStorageKeys.SocialPlanningModalContinueClicked);
  const openURL = jest.spyOn(Linking, 'openURL').mockImplementation(() => undefined);
  await openTab({ flags: { mobile_app_tavrel_dialog: true } });

  await pressRow('Social Planner');
  // Closing isn't accepting, so the next press has to bring the dialog back.
  await press(await screen.findByLabelText('Close'));
  await pressRow('Social Planner');
  await press(await screen.findByText('Terms of Use'));
  expect(openURL.mock.calls).toEqual([[appLinks.TAVREL_TERMS_OF_USE]]);
  await press(screen.getByText('Continue with Tavrel'));
  await waitFor(() => expect(currentRoute()?.name).toBe(HomeTabRoutes.Settings));
  await pressRow('Social Planner');
  // The first call was for the terms and is skipped. Of the other two, one came from the button in
  // the dialog and one from the third press of the row, which now opens the planner directly.
  await waitFor(() => expect(openURL.mock.calls.slice(1)).toEqual([[appLinks.TAVREL_URL], [appLinks.TAVREL_URL]]));
  expect(currentRoute()?.name).toBe(HomeTabRoutes.Settings);
});

// The row has no action of its own: a press on it is tracked but leaves the scheme light, and only
// the switch changes it.
test('the dark mode has a switch, and its row only records the press', async () => {
  const trackEvent = jest.spyOn(EventTracking, 'trackEvent');
  await openTab();
  await pressRow('Dark Mode');
  expect(trackEvent).toHaveBeenCalledWith('ScreenInteracted', {
    interactionType: 'SettingsRow',
    interactionFeatures: { title: 'Dark Mode' },
  });
  expect(useColorSchemeStore.getState().colorScheme).toBe('light');
  await fireEvent(screen.getByLabelText('Dark Mode'), 'valueChange', true);
  expect(useColorSchemeStore.getState().colorScheme).toBe('dark');
});

// Goes through the confirmation twice, first cancelling, then confirming.
test('logging out can be cancelled', async () => {
  await openTab();
  await pressRow('Log out');
  expect(await screen.findByText('Log out?')).toBeOnTheScreen();
  await press(screen.getByText('Cancel'));
  await waitFor(() => expect(currentRoute()?.name).toBe(HomeTabRoutes.Settings));
  expect(Authentication.isAuthenticated()).toBe(true);

  await pressRow('Log out');
  // The row bears the same text as the button, so the sheet has to be open before the last "Log
  // out" is the one that confirms.
  await waitFor(() => expect(currentRoute()?.name).toBe(RootRoutes.ActionSheet));
  await press(screen.getAllByText('Log out').at(-1)!);
  await waitFor(() => expect(Authentication.isAuthenticated()).toBe(false));
});
