/*
 * Follows the hint at the Shop tab through the whole app, from the conditions that hold it back to
 * its dismissal. Both tests first remove the stored answer, since one left by an earlier run would
 * count as a dismissal. They then control when the links or the settings arrive, and check the
 * visible text along with what was stored or tracked.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { BottomTabStyleVariants } from '@/core/flags/variants';
import { AsyncStorage } from '@/core/storage/AsyncStorage';
import { EventTracking } from '@/eventTracking/EventTracking';
import { DeepLinking } from '@/navigation/deepLinks/DeepLinking';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { navigate, renderApp } from '@test/renderApp';
import { press } from '@test/userActions';
import { linkBookOf } from '../../../../service/areas/links/books';
import { hints } from '../shared/hints';

test('the hint waits for the first link, and goes however the shop is opened', async () => {
  const user = 'ines@example.com';
  await AsyncStorage.removeItem(hints.tabTooltip.key);
  const { service } = await renderApp({
    user,
    prepare({ controls }) {
      controls.setShop({ onboardingTabBadge: 'CREATE_YOUR_SHOP' });
      const account = controls.world.people.userByKey(user)?.selectedAccount;
      // Empties the list in place, so the service's own book starts without active links.
      if (account) linkBookOf({ world: controls.world, account }).active.length = 0;
    },
  });
  // Before the settings are requested, a missing hint would prove nothing about the links.
  await waitFor(() => expect(service.controls.sent({ operation: 'GetCommerceStoreSettings' })).toHaveLength(1));
  await navigate(RootRoutes.AddNewLink, undefined);
  await fireEvent.changeText(await screen.findByLabelText('URL or App'), 'example.com/first');
  // Hidden elements are included because the first tab lies beneath this screen, where a hint that
  // came too early would otherwise go unnoticed.
  expect(screen.queryByText('Build your Shop', { includeHiddenElements: true })).toBeNull();
  await press('Add Link');
  expect(await screen.findByText('Build your Shop')).toBeOnTheScreen();

  // A link doesn't press the tab's button, so the dismissal has to come from the effect that
  // watches whether the tab is selected.
  await act(() => DeepLinking.navigate('corvessa://shop'));
  await waitFor(() => expect(screen.queryByText('Build your Shop')).toBeNull());
  expect(await AsyncStorage.getItem(hints.tabTooltip.key, '')).toBe('true');
});

test.each([
  [BottomTabStyleVariants.CONTROL, 'Links'],
  [BottomTabStyleVariants.ICON_ONLY, 'Link in bio'],
])(
  'in the layout "%s" the hint belongs to the tab "%s", and has been seen once that is open',
  async (variant, firstTab) => {
    await AsyncStorage.removeItem(hints.tabTooltip.key);
    // Cleared so that events from an earlier row aren't counted.
    const trackEvent = jest.spyOn(EventTracking, 'trackEvent').mockClear();
    const views = () => trackEvent.mock.calls.filter(([name]) => name === 'ShopBannerViewed');
    const openTab = (name: string) => fireEvent.press(screen.getByRole('tab', { name }));
    let release = () => {};
    const { service } = await renderApp({
      flags: { mobile_bottom_tab_style: { variant } },
      prepare({ controls }) {
        controls.setShop({ onboardingTabBadge: 'CREATE_YOUR_SHOP' });
        // Holds the settings back until another tab is open, so the hint first renders out of
        // sight.
        release = controls.hold({ operation: 'GetCommerceStoreSettings' });
      },
    });
    await waitFor(() => expect(service.controls.sent({ operation: 'GetCommerceStoreSettings' })).toHaveLength(1));
    await openTab('Analytics');
    release();
    await screen.findByText('Build your Shop', { includeHiddenElements: true });
    // The hint exists by now but is hidden, and its view is tracked only in a focused tab.
    expect(screen.queryByText('Build your Shop')).toBeNull();
    expect(views()).toEqual([]);

    // Opens the first tab twice, yet one event is expected: the tooltip remembers which banner it
    // has already reported.
    for (const tab of [firstTab, 'More', firstTab]) await openTab(tab);
    expect(screen.getByText('Build your Shop')).toBeOnTheScreen();
    expect(views()).toEqual([['ShopBannerViewed', { bannerName: 'Build your Shop' }]]);
  },
);
