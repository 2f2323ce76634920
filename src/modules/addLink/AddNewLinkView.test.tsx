/*
 * Runs the Add New Link screen inside the whole app, against a test service that can refuse or
 * hold requests. `openScreen` starts the app, opens the screen and returns helpers that read what
 * was sent, shown in toasts and tracked. The tests then act through labels and test IDs as a user
 * would, and judge the outcome by the current route, the service's data and the events. As adding
 * ends in the background, results are mostly awaited rather than read at once.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { EventBus, Events } from '@/core/eventBus';
import { LoadingOverlayStore } from '@/modules/common';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { currentRoute, goBack, navigate, renderApp, type AppOptions } from '@test/renderApp';
import { trackedEvents } from '@test/trackedEvents';
import { press } from '@test/userActions';

const user = 'maya@example.com';
/**
 * Reads the store behind the loading overlay, so a test can tell when an add has ended even if
 * nothing on the screen changes.
 */
const isAdding = () => LoadingOverlayStore.getState().isVisible;
const expectClosed = () => waitFor(() => expect(currentRoute()?.name).not.toBe(RootRoutes.AddNewLink));

/**
 * Waits for the catalogue before it returns, since the screen shows a spinner in its place while
 * the link types load. `sent` and `events` read the service at the time of the call, so they
 * include what happens later.
 */
async function openScreen(options?: AppOptions) {
  const { service, toasts } = await renderApp(options);
  await navigate(RootRoutes.AddNewLink, undefined);
  await screen.findByTestId('new-link-group-section');
  const sent = (operation: string) => service.controls.sent({ operation }).map(({ body }) => body);
  const events = () => trackedEvents(service);
  const expectEvent = (data: Record<string, unknown>) =>
    waitFor(() => expect(events()).toContainEqual(expect.objectContaining(data)));
  return { controls: service.controls, toasts, sent, events, expectEvent };
}

/**
 * Replaces the field's whole text and doesn't wait for the service's answer.
 */
async function addUrl(url: string) {
  await fireEvent.changeText(screen.getByLabelText('URL or App'), url);
  await press('Add Link');
}

test('an unsafe URL is marked until it is corrected, and then the link is added', async () => {
  const { controls } = await openScreen();
  const onCreated = jest.fn();
  EventBus.subscribe(Events.LinkCreated, onCreated);
  expect(screen.getByRole('button', { name: 'Add Link' })).toBeDisabled();
  await addUrl('unsafe.example');
  await screen.findByText('Unsafe Url');

  await addUrl('example.com/mugs');
  // No wait is needed: the mark depends on the field's text being equal to the refused URL, and
  // the text has just changed.
  expect(screen.queryByText('Unsafe Url')).toBeNull();
  await expectClosed();
  const added = controls.linksOf({ user }).find(({ title }) => title === 'Mugs');
  // The exact list of calls also proves that the refused URL raised no event. The URL is reported
  // as typed, without a scheme.
  expect(onCreated.mock.calls).toEqual([[{ linkId: added?.id, url: 'example.com/mugs' }]]);
});

test('after a failed load the built-in catalogue shows, and a double tap on a tile adds one link', async () => {
  const { toasts, sent, expectEvent } = await openScreen({
    prepare: ({ controls }) => controls.refuse({ operation: 'getLinkTypes', status: 500 }),
  });
  expect(toasts).toMatchObject([{ type: 'error', message: expect.stringContaining('Something went wrong') }]);
  const tile = screen.getByTestId('link-tip-jar');
  // Both taps come before the screen has closed; the single `addLink` request below shows that the
  // second was ignored.
  await fireEvent.press(tile);
  await fireEvent.press(tile);
  await expectClosed();
  const input = { linkTypeId: 'tip-jar', provider: 'Tip Jar', meta: { source: 'mobile', channel: 'mobile_app' } };
  expect(sent('addLink')).toEqual([{ type: 'COMMERCE_PAY', input }]);
  await expectEvent({ linkAppId: 'tip-jar', source: 'Make and collect money', sourcePosition: 1 });
});

test('an add that ends after the user has left doesn’t close another screen', async () => {
  const { controls, sent } = await openScreen();
  // Keeps the request unanswered, so that the user can leave while the add is still running.
  controls.hold({ operation: 'addLink' });
  await press('Header');
  await waitFor(() => expect(sent('addLink')).toHaveLength(1));
  await goBack();
  await navigate(RootRoutes.NotificationLimits, undefined);
  await act(async () => controls.release());
  // Without this wait the route would be checked before the add had ended, and the test would pass
  // too early.
  await waitFor(() => expect(isAdding()).toBe(false));
  expect(currentRoute()?.name).toBe(RootRoutes.NotificationLimits);
});

/**
 * The variant stays the same in both cases, so the gate alone makes the difference.
 */
const withSearch = (isEnabled: boolean) => ({
  flags: {
    feature_link_app_search_mobile: isEnabled,
    search_link_apps_entry_point: { variant: 'share_content_header_location' },
  },
});

test('the search keeps its term while closed, and reports what was found and added', async () => {
  const { events, expectEvent } = await openScreen(withSearch(true));
  const found = { title: 'Search Link Apps', searchTerm: 'survey', searchResults: ['contact-form', 'typeform'] };
  await press('Search link apps');
  // The ampersand checks that the term is shown as typed and not escaped.
  await fireEvent.changeText(await screen.findByLabelText('Search'), 'R&B');
  expect(screen.getByText('No results found for "R&B"')).toBeTruthy();
  await fireEvent.changeText(screen.getByLabelText('Search'), 'survey');
  await fireEvent.press(screen.getByTestId('modal-header-icon'));
  await expectEvent({ interactionFeatures: { ...found, action: 'close' } });

  // Nothing is typed after reopening, yet the next event must carry "survey" again: that is the
  // proof that the term was kept.
  await press('Search link apps');
  await press('Add: Typeform');
  await expectClosed();
  await expectEvent({ interactionFeatures: { ...found, action: 'add_link', linkAdded: 'typeform' } });
  // Typeform is second in `searchResults`, at index 1, and that is the position expected here.
  await expectEvent({ linkAppId: 'typeform', source: 'search', sourcePosition: 1 });
  // Adding a link also closes the search, which must not be reported as a second "close". With no
  // match at all the result is null, and the check fails too.
  expect(JSON.stringify(events()).match(/"action":"close"/g)).toHaveLength(1);
});

test('with its gate off the search has no button, but still counts as viewed', async () => {
  const { expectEvent } = await openScreen(withSearch(false));
  expect(screen.queryByLabelText('Search link apps')).toBeNull();
  await expectEvent({ screenName: 'Corvessa.SearchLinkApps' });
});
