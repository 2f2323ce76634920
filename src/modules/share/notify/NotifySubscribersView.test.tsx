/*
 * Tests the notify screen inside the whole app, with a controllable service behind it. Each test
 * opens the screen for a link found by its title, then holds, refuses or loses single operations
 * and checks what the user sees. Several tests also count the send requests or read the link
 * store, because a notification must not go out twice.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { LinkStatus } from '@/api/generated/enumerations';
import { loadFirstPage } from '@/modules/links/shared/loading/loadLinks';
import { LinkStore } from '@/modules/links/shared/store/LinkStore';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ApolloClientInstance } from '@/services/graphql/ApolloClient';
import { currentRoute, goBack, navigate, renderApp, type AppOptions } from '@test/renderApp';
import { potter } from '@test/renderEditor';
import { press } from '@test/userActions';
import { UNDO_WINDOW_MS } from './PendingSendStore';

const operation = 'sendFollowerNotifications';
/**
 * Allows for the undo window and 10 seconds more for the responses: 3000 + 10,000 = 13,000 ms.
 */
const afterWindow = { timeout: UNDO_WINDOW_MS + 10_000 };
const button = (name: string) => screen.findByRole('button', { name });

/**
 * Renders the app and opens the notify screen. `prepare` is passed on to renderApp, for faults
 * that must exist before the first requests. A title that no link has falls back to id 1, which
 * the test of an unknown link relies on. The returned `open` goes to the same link again.
 */
async function openNotify(title = 'New from the kiln: the winter glaze', prepare?: AppOptions['prepare']) {
  const { service, toasts } = await renderApp({ prepare });
  const id = service.controls.linksOf({ user: potter }).find((link) => link.title === title)?.id ?? 1;
  const open = () => navigate(RootRoutes.NotifySubscribers, { id });
  await open();
  return { controls: service.controls, toasts, id, open };
}

test('the undo window outlives the screen, and ends in one notification and its summary', async () => {
  const { controls, id, open } = await openNotify();
  await press('Notify Subscribers');
  await goBack();
  // Holding this read keeps the reopened screen without its facts, so Undo can only come from the
  // pending send.
  const release = controls.hold({ operation: 'getFollowers' });
  await open();
  expect(await button('Undo')).toBeEnabled();
  expect(await button('Sending')).toBeDisabled();
  release();

  await screen.findByText(/subscribers received a notification/, {}, afterWindow);
  // Closing and reopening the screen must neither cancel the send nor start another.
  expect(controls.sent({ operation })).toHaveLength(1);
  expect(LinkStore.getState().getHasLinkSentNotification(id)).toBe(true);
  await press('View Analytics');
  expect(currentRoute()?.name).toBe(HomeTabRoutes.Analytics);
  expect(await screen.findByRole('tab', { name: 'Subscribers' })).toBeSelected();
});

test('a refusal without a reason shows the error and can be sent again; a lost response counts as sent', async () => {
  const { controls, toasts } = await openNotify();
  // The service answers with status 200 but reports no success and gives no reason, so the failure
  // is visible only in the body.
  const result = { __typename: 'SendFollowerNotificationsResult', success: false, error: null, data: null };
  controls.refuse({ operation, status: 200, body: { data: { [operation]: result } } });
  await press('Notify Subscribers');
  // The error is due only after the undo window, hence the long wait. The array is filled as
  // toasts appear, so it can be checked again later.
  await waitFor(() => expect(toasts).toEqual([expect.objectContaining({ type: 'error' })]), afterWindow);

  // This time the request arrives and only its answer is lost. The summary must appear, and the
  // toast count must stay at the one from the refusal.
  controls.loseResponse({ operation });
  await press('Notify Subscribers');
  await screen.findByText(/^Notifications sent/, {}, afterWindow);
  expect(toasts).toHaveLength(1);
});

test('a send whose outcome is unknown is not offered again until the service has been asked', async () => {
  const { controls, open } = await openNotify();
  await press('Notify Subscribers');
  await goBack();
  await open();
  // This text shows that the reopened screen has its facts. The faults below are set after that,
  // so they hit the send and the reads that follow it, not this opening.
  await screen.findByText(/subscribers know about this link/);
  controls.loseResponse({ operation });
  // With the answer to the send lost and the sent notifications unreadable, nothing can tell
  // whether the send went through. The high count keeps the read failing if it is repeated.
  controls.refuse({ operation: 'getNotificationsForLinks', network: true, times: 9 });
  await screen.findByRole('button', { name: 'Try Again' }, afterWindow);
  // Offering the button here could notify the subscribers twice.
  expect(screen.queryByRole('button', { name: 'Notify Subscribers' })).toBeNull();

  controls.clearFaults();
  await press('Try Again');
  await screen.findByText(/^Notifications sent/);
  // The retry only reads. The first request remains the only send.
  expect(controls.sent({ operation })).toHaveLength(1);
});

test('a sent link is known as sent although the feature check at the start has failed', async () => {
  // The refusal is set up through `prepare`, because the check runs at the start of the app,
  // before the screen opens.
  await openNotify('How a mug is made', ({ controls }) => controls.refuse({ operation: 'followersAreEnabled' }));
  expect(await screen.findByText(/^Notifications sent/)).toBeOnTheScreen();
});

test('a member of a collection is known as sent, in the store and on the screen', async () => {
  const { id } = await openNotify('First time at the wheel');
  await screen.findByText(/have clicked your link/);
  // The store may get the count later than the screen shows its text, so this has to wait.
  await waitFor(() => expect(LinkStore.getState().getLink(id)?.recipientCount).toBeGreaterThan(0));
});

test('a link that the list has not loaded is known as sent when it is opened again', async () => {
  const { open } = await openNotify('Summer market');
  await press('Notify Subscribers');
  await screen.findByText(/^Notifications sent/, {}, afterWindow);
  await goBack();
  await open();
  expect(await screen.findByText(/^Notifications sent/)).toBeOnTheScreen();
});

test('the service is asked again at each opening, and on return from the subscribe settings', async () => {
  // `undefined` keeps the default title. The audience starts at its daily limit, and each later
  // change is made while another screen is in front, so it can show up only if the facts are read
  // again.
  const { controls, open } = await openNotify(undefined, (service) => service.controls.setAudience({ limit: 'daily' }));
  await screen.findByText("You've reached your daily limit");
  await goBack();
  controls.setAudience({ limit: 'counted', subscribers: 'off' });
  await open();
  await press('Enable Subscriptions');
  controls.setAudience({ subscribers: 'none' });
  // This goes back from the subscribe settings, not from the notify screen, so it tests the
  // refetch on return.
  await goBack();
  expect(await screen.findByTestId('copy-link-url-notify-subscribers')).toHaveTextContent(/mayamakes\?subscribe$/);
  expect(screen.queryByText(/limit$/)).toBeNull();
});

test('a failed read is an error with a retry, but a failed click count is only left out', async () => {
  // Both reads are refused, but only the settings are needed for the screen. After the retry the
  // summary appears, and the line about clicks is simply missing.
  await openNotify('How a mug is made', ({ controls }) => {
    controls.refuse({ operation: 'GetNotificationsSettings' });
    controls.refuse({ operation: 'getSubscribersByLink', times: 2 });
  });
  await press('Try Again');
  await screen.findByText(/subscribers received a notification/);
  expect(screen.queryByText(/clicked your link/)).toBeNull();
});

test('a redirect is warned of, wherever it is on the page', async () => {
  const { controls, open } = await openNotify(undefined, (service) => {
    const links = service.controls.linksOf({ user: potter });
    // The last child of all the links is the least likely to be loaded early. Its redirect ends in
    // the year 2999, so it is active whenever the test runs.
    const lastMember = links.flatMap(({ children }) => children).at(-1);
    if (lastMember) lastMember.modifiers.forwardingEnd = 'Tue Jan 01 2999 06:00:00 GMT+0100';
  });
  await goBack();
  // Without layout, the list behind this screen loads all its pages. This cuts it back, and keeps it so.
  await act(async () => {
    // The first page alone doesn't contain the redirect. Refusing the later requests for links
    // keeps the list at that page until the faults are cleared.
    await loadFirstPage(ApolloClientInstance, LinkStatus.Active);
    controls.refuse({ operation: 'getLinks', message: 'No', times: 10 });
  });
  await open();
  // With part of the links unread, the screen must show an error rather than claim that there is
  // no redirect.
  await button('Try Again');
  controls.clearFaults();
  await press('Try Again');
  expect(await screen.findByText('You have an active Redirect')).toBeOnTheScreen();
});

test('an unknown link is not found', async () => {
  // No link has this title, so the screen opens with the fallback id 1.
  await openNotify('No such link');
  expect(await screen.findByText('No Link Found')).toBeOnTheScreen();
});
