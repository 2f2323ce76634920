/*
 * Drives the onboarding through the rendered app against a controllable test service, and checks
 * the routes, the toasts and the operations sent. `openShop` starts with an empty shop whose terms
 * aren't accepted and opens the Shop tab, and `readHowItWorks` pages through the explanation where
 * a flow has one. The cases cover the opt-in and its failures, going back, the short flow, and
 * when the onboarding may appear.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { musician } from '@test/creators';
import { currentRoute, goBack, renderApp, type AppOptions } from '@test/renderApp';
import { switchAccount } from '@test/switchAccount';
import { trackedEvents } from '@test/trackedEvents';
import { press } from '@test/userActions';

async function openShop(onboardingFlowStyle: 'FULL' | 'MEDIUM' | 'SHORT', prepare?: AppOptions['prepare']) {
  const app = await renderApp({
    user: musician,
    flags: { mobile_store_enabled: true },
    prepare(service) {
      service.controls.setShop({ items: 'none', termsAccepted: false, onboardingFlowStyle });
      // Runs after the shop is set, so a test can build on that state or change it.
      prepare?.(service);
    },
  });
  await openTab('Shop');
  // Reads the requests at each call, so the result includes those sent since the last one.
  const sent = (operation: string) => app.service.controls.sent({ operation }).map(({ body }) => body);
  return { ...app, sent };
}

const openTab = async (label: string) => fireEvent.press(await screen.findByLabelText(label));
const route = () => currentRoute()?.name;
const isAt = (name: string) => waitFor(() => expect(route()).toBe(name));

async function readHowItWorks() {
  await press('Get started');
  // Next on the third title leaves the pages, so afterwards the app is on its way to the opt-in or
  // the guided builder.
  for (const title of ['Add products to your Shop', 'Organize them into collections', 'Create shoppable posts']) {
    expect(await screen.findByText(title)).toBeOnTheScreen();
    await press('Next');
  }
}

test('a creator has the shop built by the service, once it accepts', async () => {
  const { service, toasts, sent } = await openShop('FULL');
  await readHowItWorks();
  // One failure is a refused request, the other a concierge that isn't available. After either,
  // the user sees an error and stays on the opt-in screen.
  const failures = [
    () => service.controls.refuse({ operation: 'OptIntoCommerceConcierge' }),
    () => service.controls.setShop({ conciergeAvailable: false }),
  ];
  for (const fail of failures) {
    fail();
    // Emptied in place, so that the second round doesn't also find the first round's error.
    toasts.length = 0;
    await press('Build it For Me');
    await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
    // The last two requests are the attempt and its undoing: the state is set and then put back to
    // null.
    await waitFor(() =>
      expect(sent('SetCommerceConciergeShopState').slice(-2)).toMatchObject([{ state: 'TYPE_1' }, { state: null }]),
    );
    expect(route()).toBe(RootRoutes.ShopOnboardingShopOptIn);
  }

  service.controls.setShop({ conciergeAvailable: true });
  // The opt-in has to succeed even if this state can't be saved.
  service.controls.refuse({ operation: 'SetCommerceConciergeShopState' });
  await press('Build it For Me');
  await isAt(HomeTabRoutes.Shop);
  expect(await screen.findByText(/^Hang tight!/)).toBeOnTheScreen();
  // The first toast is the error left from the second failure.
  expect(toasts.slice(1)).toMatchObject([{ title: 'Your products are on the way!' }]);
  await waitFor(() =>
    expect(trackedEvents(service)).toContainEqual({ eventType: 'ShopTermsAccepted', versionAccepted: 'Heads Up' }),
  );

  // What the onboarding left behind doesn't count for the next account.
  await switchAccount();
  await isAt(RootRoutes.ShopOnboarding);
  expect(sent('AcceptCommerceMonetizationTerms')).toHaveLength(1);
});

test('going back shows the pages in reverse, and a closed onboarding stays closed', async () => {
  const { sent } = await openShop('MEDIUM');
  await readHowItWorks();
  await isAt(RootRoutes.ShopGuidedBuilder);
  // This step leads from the guided builder back to the third page, so the loop starts with the
  // second.
  await goBack();
  for (const title of ['Organize them into collections', 'Add products to your Shop']) {
    await goBack();
    expect(await screen.findByText(title)).toBeOnTheScreen();
  }
  // From the first page, the link leads to the welcome page, where Close is.
  await press('Back');
  await press('Close');
  await isAt(HomeTabRoutes.Shop);
  await openTab('Links');
  await openTab('Shop');
  await isAt(HomeTabRoutes.Shop);
  expect(sent('AcceptCommerceMonetizationTerms')).toEqual([]);
});

test.each(['Close', 'Get started'])('a short onboarding ends with "%s", and accepts the terms', async (name) => {
  const { service, sent } = await openShop('SHORT');
  service.controls.refuse({ operation: 'AcceptCommerceMonetizationTerms' });
  await press(name);
  await isAt(HomeTabRoutes.Shop);
  expect(sent('SetCommerceConciergeShopState')).toMatchObject([{ state: 'TYPE_3' }]);
  // The terms are sent without holding up the Shop tab, which is already open although the request
  // is refused.
  await waitFor(() => expect(sent('AcceptCommerceMonetizationTerms')).toHaveLength(1));
  // Refused, it is tried again at the next visit.
  await openTab('Links');
  await openTab('Shop');
  await waitFor(() => expect(sent('AcceptCommerceMonetizationTerms')).toHaveLength(2));
});

test('the onboarding waits until the shop is known to be empty and in front', async () => {
  const operation = 'GetCommerceStoreProductsForAccount';
  // Held back, the products request leaves open whether the shop is empty until another tab is in
  // front.
  const { service } = await openShop('MEDIUM', ({ controls }) => controls.hold({ operation }));
  await openTab('Links');
  service.controls.release();
  // Gives an unwanted onboarding 100 ms to appear. Waiting for its absence would succeed at once
  // and prove nothing.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(route()).not.toBe(RootRoutes.ShopOnboarding);
  await openTab('Shop');
  await isAt(RootRoutes.ShopOnboarding);
});
