/*
 * Renders the app with chosen flags and a service that the tests control, then checks the wallet
 * button: where it leads, when it appears, what it says after a failure and how its hint takes
 * turns with others. Service answers and stored keys are set up in prepare, as part of the render
 * call, so that the app starts from them. The button is found by its accessible name, as a user of
 * a screen reader would find it.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { BottomTabStyleVariants } from '@/core/flags/variants';
import { AsyncStorage } from '@/core/storage/AsyncStorage';
import { AsyncStorageKeys } from '@/core/storage/AsyncStorageKeys';
import { RootNavigatorUtils } from '@/navigation/RootNavigatorUtils';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { renderApp } from '@test/renderApp';

const flags = { mobile_store_enabled: true };
const compactTabs = { ...flags, mobile_bottom_tab_style: { variant: BottomTabStyleVariants.ICON_AND_TEXT } };

/**
 * Asks for a figure, so "Earnings: $1,234.50" matches and the plain "Earnings" shown after a
 * failure doesn't.
 */
const total = /^Earnings: \$[\d,.]+$/;
const findTotal = () => screen.findByRole('button', { name: total });
const openTab = (name: string) => fireEvent.press(screen.getByLabelText(name));
/**
 * Leaves out the first root route, the one with the tabs. An empty list therefore means that
 * nothing lies over them.
 */
const screensOverTabs = () => RootNavigatorUtils.NavigatorRef.getRootState()?.routes.slice(1);

// The last entry of a row is what must lie over the tabs after the press: the wallet in the first
// layout, nothing in the second.
test.each([
  ['opens the wallet over the tabs', flags, [{ name: RootRoutes.Wallet }]],
  ['selects the Earnings tab where there is one', compactTabs, []],
] as const)('from the header and from the settings it %s', async (_, layout, opened) => {
  await renderApp({ flags: layout });
  const currentRoute = () => RootNavigatorUtils.getCurrentRouteName();
  const openers = {
    Shop: findTotal,
    // Looks inside the settings only, because the same word can also label a tab.
    More: async () => within(await screen.findByTestId('settings')).findByText('Earnings'),
  };
  for (const [tab, findOpener] of Object.entries(openers)) {
    await openTab(tab);
    await fireEvent.press(await findOpener());
    await waitFor(() => expect(currentRoute()).toBe(RootRoutes.Wallet));
    expect(screensOverTabs()).toMatchObject(opened);
    // Uncovers the tabs again for the next opener. Where the wallet is a tab itself, there is
    // nothing to go back from.
    if (opened.length > 0) await act(() => RootNavigatorUtils.NavigatorRef.goBack());
  }
});

test('waits until the links show', async () => {
  let release = () => {};
  const { service } = await renderApp({
    flags,
    // Keeps the function that lets the held answer through. The void makes the callback return
    // nothing instead of that function.
    prepare: ({ controls }) => void (release = controls.hold({ operation: 'getLinks' })),
  });
  const asked = () => service.controls.sent({ operation: 'GetCommerceWallet' });
  // Longer than it takes once they do.
  await act(() => new Promise((resolve) => setTimeout(resolve, 1000)));
  expect(asked()).toEqual([]);
  release();
  expect(await findTotal()).toBeOnTheScreen();
});

test.each(['GetCommerceWallet', 'GetCommerceCommissionsByAccountUuid'])(
  'shows no figure if %s fails',
  async (operation) => {
    // Refuses repeatedly, so that a second attempt can't bring the figure after all.
    await renderApp({ flags, prepare: ({ controls }) => controls.refuse({ operation, times: 9 }) });
    expect(await screen.findByRole('button', { name: 'Earnings' })).toBeOnTheScreen();
  },
);

describe('the hint', () => {
  const {
    ShopShareTooltipCompleted: share,
    EarningsUpsellTooltipShown: earnings,
    ShopTabTooltipCompleted: shopTab,
  } = AsyncStorageKeys;
  const findOverlay = () => screen.findByLabelText('Close', { includeHiddenElements: true });

  // Closes the hints in the order of the keys, pressing until the key in question is stored. Were
  // they to show the other way round, the first round would close both before its key was set, and
  // the second would find nothing left to close.
  async function dismissInTurn(keys: readonly string[]) {
    for (const key of keys) {
      // The Shop tab's hint takes no press in its first moment.
      await waitFor(async () => {
        await fireEvent.press(await findOverlay());
        expect(await AsyncStorage.getItem(key, '')).toBe('true');
      });
    }
  }

  test('shows in the tab in front alone, and only once', async () => {
    await renderApp({
      flags,
      async prepare({ controls }) {
        controls.setShop({ bannerUserGroups: [] });
        // The share hint counts as done and the earnings hint as unseen, so only the latter is
        // due.
        await AsyncStorage.setItem(share, 'true');
        await AsyncStorage.removeItem(earnings);
      },
    });
    // Seen in the starting tab but not closed there; the press comes in the Shop tab, and Links
    // must then stay without it.
    await findOverlay();
    await openTab('Shop');
    await findTotal();
    await fireEvent.press(await findOverlay());
    await openTab('Links');
    await findTotal();
    expect(screen.queryByLabelText('Close')).toBeNull();
  });

  test('follows the one of the share button', async () => {
    await renderApp({
      flags: compactTabs,
      async prepare({ controls }) {
        controls.setShop({ bannerUserGroups: [] });
        // Neither hint has been seen, so both are due and the order is left to the app.
        await Promise.all([share, earnings].map((key) => AsyncStorage.removeItem(key)));
      },
    });
    await openTab('Shop');
    await findTotal();
    await dismissInTurn([share, earnings]);
    expect(screen.queryByLabelText('Close')).toBeNull();
  });

  test('never shows beside the one of the Shop tab', async () => {
    let release = () => {};
    await renderApp({
      flags,
      async prepare({ controls }) {
        controls.setShop({ onboardingTabBadge: 'CREATE_YOUR_SHOP' });
        // Keeps the wallet button away until the Shop tab's hint is up, so that the button arrives
        // while the other hint is showing.
        release = controls.hold({ operation: 'GetCommerceWallet' });
        await Promise.all([shopTab, earnings].map((key) => AsyncStorage.removeItem(key)));
      },
    });
    await screen.findByText('Build your Shop');
    release();
    await findTotal();
    await dismissInTurn([shopTab, earnings]);
    expect(screen.queryByLabelText('Close')).toBeNull();
  });
});
