/*
 * Tests both ways to publish a hidden shop. Most tests render the banner alone for a signed-in
 * creator and count the publish requests that reach the service, because the banner waits three
 * seconds before it sends one. What happens in that time decides the result: leaving the tab keeps
 * the publication, leaving the app hastens it, and a change of account or a logout drops it. The
 * last test runs the whole app for the sheet.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { SetIsStoreEnabledDocument } from '@/api/generated/operations';
import { Authentication } from '@/services/authentication/Authentication';
import { ApolloClientInstance } from '@/services/graphql/ApolloClient';
import { renderApp } from '@test/renderApp';
import { SignedIn, startSignedIn } from '@test/renderSignedIn';
import { selectedAccount, switchAccount } from '@test/switchAccount';
import { trackedEvents } from '@test/trackedEvents';
import { PublishShopToggle } from './PublishShopToggle';

// Puts the clock back even if a test fails between faking the timers and restoring them.
afterEach(() => jest.useRealTimers());

const operation = 'SetIsStoreEnabled';
const offer = () => screen.findByLabelText('Publish your Shop');

/**
 * The service is started apart from the render, so a test can unmount the banner and render it
 * again against the same state.
 */
async function showBanner() {
  const app = await startSignedIn('theo@example.com');
  await render(<PublishShopToggle />, { wrapper: SignedIn });
  const requests = () => app.service.controls.sent({ operation });
  return { ...app, requests };
}

/** Flips the switch, and lets the banner's three seconds pass. */
async function publish(meanwhile?: () => unknown) {
  // Found while the real clock still runs, as the search may have to wait for the settings to
  // load.
  const toggle = await offer();
  // The functions left real let promises and pending work go on while the three seconds stand
  // still.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  await fireEvent(toggle, 'valueChange', true);
  expect(screen.getByLabelText('Your Shop is live!')).toBeDisabled();
  await meanwhile?.();
  await act(async () => {
    // The real clock returns right after the jump, so that the request and the waits that follow
    // it run normally.
    jest.advanceTimersByTime(3000);
    jest.useRealTimers();
  });
}

test('the banner publishes the shop, also if its tab is left, and then is gone', async () => {
  const { requests } = await showBanner();
  await publish(() => screen.unmount());
  await waitFor(() => expect(requests()).toHaveLength(1));
  await render(<PublishShopToggle />, { wrapper: SignedIn });
  await waitFor(() => expect(screen.queryByRole('switch')).toBeNull());
});

test('leaving the app publishes the shop at once', async () => {
  // Has to spy before the banner renders, or the listeners it adds would be missed.
  const addListener = jest.spyOn(AppState, 'addEventListener');
  const { requests } = await showBanner();
  await fireEvent(await offer(), 'valueChange', true);
  await act(() => addListener.mock.calls.forEach(([, listener]) => listener('background')));
  // The limit of two seconds is shorter than the banner's three, so a request that merely waited
  // out the delay would come too late to pass.
  await waitFor(() => expect(requests()).toHaveLength(1), { timeout: 2000 });
});

test('a refused publication brings the offer back', async () => {
  const { service, toasts } = await showBanner();
  service.controls.refuse({ operation });
  await publish();
  expect(await offer()).toBeEnabled();
  expect(toasts).toMatchObject([{ type: 'error' }]);
});

/**
 * Publishes and hides the shop past the banner, one after the other, so that it ends up hidden as
 * it began.
 */
async function publishAndHide() {
  const id = selectedAccount()?.id ?? 0;
  for (const enabled of [true, false])
    await act(() => ApolloClientInstance.mutate({ mutation: SetIsStoreEnabledDocument, variables: { id, enabled } }));
}

test('a shop that was published and hidden elsewhere in the meantime stays hidden', async () => {
  const { requests } = await showBanner();
  await publish(publishAndHide);
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  // These two are the requests made by publishAndHide. A third would be the banner's own,
  // publishing a shop that was hidden on purpose.
  expect(requests()).toHaveLength(2);
  expect(await offer()).toBeEnabled();
});

test.each([
  ['an account switch that was made on the web', switchAccount],
  ['the end of the session', () => act(() => Authentication.logout())],
])('%s drops the publication', async (_, leave) => {
  const { requests } = await showBanner();
  await publish(leave);
  // Nothing can be awaited for a request that shouldn't come, so a short pause gives a stray one
  // time to show up.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(requests()).toEqual([]);
});

test('closing the sheet of a ready shop accepts the terms, and it stays closed although its state wasn’t stored', async () => {
  const { service, toasts } = await renderApp({
    user: 'theo@example.com',
    prepare({ controls }) {
      // Without banner groups there is no offer to switch links in the way of the shop.
      controls.setShop({ items: 3, bannerUserGroups: [], conciergeShopState: 'TYPE_3', termsAccepted: false });
      controls.refuse({ operation: 'SetCommerceConciergeShopState' });
    },
  });
  await fireEvent.press(screen.getByLabelText('Shop'));
  const toggle = await screen.findByLabelText('Publish Shop');
  // A shop that was ready from the start gets the sheet instead of the banner, not both.
  expect(screen.queryByLabelText('Publish your Shop')).toBeNull();

  // Publishing also dismisses the sheet, and its dismissal is what accepts the terms. The event is
  // tracked only if both have happened.
  await fireEvent(toggle, 'valueChange', true);
  await waitFor(() =>
    expect(trackedEvents(service)).toContainEqual({ eventType: 'ShopTermsAccepted', versionAccepted: 'Publish Shop' }),
  );
  expect(toasts).toMatchObject([{ type: 'error' }]);
  // Longer than the second the sheet waits before it opens, so a sheet that was due again would be
  // visible by now.
  await act(() => new Promise((resolve) => setTimeout(resolve, 1100)));
  expect(screen.queryByLabelText('Publish Shop')).toBeNull();
});
