/*
 * Exercises adding a link from the hook down to the requests a test service receives: the lookups
 * that give a type and title, the add itself, then the picture, the place in a collection and the
 * events. `setUp` renders the hooks together and returns helpers that the tests share. Most
 * failures are set up through `controls` before the add starts, and the checks then compare the
 * hook's result, the list on screen, the service's records and the toasts.
 */
import { useApolloClient } from '@apollo/client/react';
import { act, waitFor } from '@testing-library/react-native';
import { AddLinkDocument } from '@/api/generated/operations';
import { UserStore } from '@/core/user/UserStore';
import { renderSignedIn } from '@test/renderSignedIn';
import { trackedEvents } from '@test/trackedEvents';
import { LOOKUP_TIMEOUT } from '../constants';
import { LinkAppSettingsStore } from '../linkApps/LinkAppSettingsStore';
import { useLinks } from '../loading/useLinks';
import { useAddLink, type AddLinkRequest } from './useAddLink';

const TYPES = 'GET /link-info/types';
const METADATA = 'GET /link-info/metadata';
const PAGE = 'https://example.com/winter-glaze';
const ADD_FAILED = expect.stringContaining('add your link');

/**
 * The list and the add hook are rendered in one tree, so an added link can be observed in
 * `view.current.links`. Waiting for a filled list matters because some tests use `links[1]` as the
 * parent.
 */
async function setUp() {
  const { result, service, toasts } = await renderSignedIn(() => ({
    ...useLinks(),
    ...useAddLink(),
    client: useApolloClient(),
  }));
  await waitFor(() => expect(result.current.links).not.toEqual([]));
  const sent = (operation: string) => service.controls.sent({ operation }).map(({ body }) => body);
  return {
    controls: service.controls,
    client: result.current.client,
    view: result,
    // Reads `result.current` at each call, so a repeated add uses the hook's latest render and not
    // the first one.
    add: (request: AddLinkRequest) => act(() => result.current.addNewLink(request)),
    stored: () => service.controls.linksOf({ user: 'maya@example.com' }),
    toasts: () => toasts.map(({ title }) => title),
    sent,
    events: () => trackedEvents(service),
  };
}

const linkApp = (linkTypeId: string) => ({ linkTypeId, extensionLinkContext: expect.objectContaining({ linkTypeId }) });

// The columns are the URL as typed, the expected type, and the input expected besides the URL. The
// URL is sent untouched: ' example.com/mugs ' keeps its spaces, although its title was still found
// as 'Mugs'.
test.each([
  [PAGE, 'CLASSIC', { title: 'Winter glaze' }],
  [' example.com/mugs ', 'CLASSIC', { title: 'Mugs' }],
  ['https://bare.example/mugs', 'CLASSIC', { title: '' }],
  ['https://youtu.be/throwing', 'YOUTUBE_VIDEO', { title: 'Throwing' }],
  ['https://bookshop.org/glazes', 'CLASSIC', { title: 'Glazes' }],
  ['https://www.tiktok.com/@maya', 'CLASSIC', { title: '@maya' }],
  // Nothing responds at this host, so the short URL stays.
  ['https://vm.tiktok.com/short', 'CLASSIC', { title: 'Short' }],
  ['https://gofundme.com/new-kiln', 'EXTENSION', { title: 'New kiln', ...linkApp('go-fund-me') }],
])('"%s" is added on top as a %s', async (url, type, input) => {
  const { add, sent, view, toasts } = await setUp();
  expect(await add({ input: { url } })).toMatchObject({ result: 'success' });
  expect(sent('addLink')).toEqual([{ type, input: { url, ...input } }]);
  // In this table the row without a title is also the one that gets no picture, so its thumbnail
  // must stay null.
  const thumbnailUrl = input.title ? expect.stringContaining('/storage/') : null;
  await waitFor(() => expect(view.current.links[0]).toMatchObject({ type, modifiers: { thumbnailUrl } }));
  expect(toasts()).toEqual([]);
});

// In the GROUP row the expected input is undefined, which `toEqual` treats the same as a request
// body without that key.
test.each([
  ['GROUP', undefined, undefined],
  ['COMMERCE_PAY', { linkTypeId: 'tip-jar', title: 'Tips' }, { linkTypeId: 'tip-jar', title: 'Tips' }],
  ['EXTENSION', { linkTypeId: 'document' }, linkApp('document')],
] as const)('a %s without a URL is added without lookups', async (type, input, expected) => {
  const { add, sent } = await setUp();
  await add({ type, input });
  expect(sent('addLink')).toEqual([{ type, input: expected }]);
  expect(sent(TYPES)).toEqual([]);
});

// The last column is the number of toasts. Failed lookups for type, title or picture upload pass
// silently, while the other three failures show one toast each.
test.each([
  [TYPES, 'https://youtu.be/throwing', { type: 'CLASSIC', title: 'Throwing' }, 0],
  [METADATA, 'https://youtu.be/throwing', { type: 'YOUTUBE_VIDEO', title: '' }, 0],
  [`GET /insights/v1/${encodeURIComponent('gleam.io/win')}`, 'gleam.io/win', { type: 'CLASSIC' }, 1],
  ['GET /link-types/gleam/settings.json', 'gleam.io/win', { context: { linkTypeId: 'gleam', isValid: false } }, 1],
  ['UploadFromUrl', PAGE, { modifiers: { thumbnailUrl: null } }, 0],
  ['setLinkModifiers', PAGE, { modifiers: { thumbnailUrl: null } }, 1],
])('the link is added although %s fails', async (operation, url, link, toastCount) => {
  const { add, controls, view, toasts } = await setUp();
  // Settings that are already stored could make the refused settings request needless, so the test
  // starts from an empty map.
  LinkAppSettingsStore.getState().setAllSettings(new Map());
  controls.refuse({ operation, status: 400 });
  expect(await add({ input: { url } })).toMatchObject({ result: 'success' });
  await waitFor(() => expect(view.current.links[0]).toMatchObject({ url, ...link }));
  expect(toasts()).toHaveLength(toastCount);
});

// The unsafe row has no fault to set up: the service isn't told to refuse anything, and the result
// still has to be 'unsafe-url', without a toast.
test.each([
  ['is refused', PAGE, { message: 'Not today' }, 'fail-no-return', [ADD_FAILED]],
  ['returns no link', PAGE, { status: 200, body: { data: { addLink: null } } }, 'fail-no-return', [ADD_FAILED]],
  ['has an unsafe URL', 'https://unsafe.example/prize', undefined, 'unsafe-url', []],
])('an add that %s leaves nothing behind', async (_, url, fault, result, expectedToasts) => {
  const { add, controls, view, stored, sent, events, toasts } = await setUp();
  const { links } = view.current;
  // Counted before the add, because `stored()` reads the service's current records on every call.
  const count = stored().length;
  if (fault) controls.refuse({ operation: 'addLink', ...fault });
  expect(await add({ input: { url }, parentId: links[1]?.id })).toEqual({ result });
  await waitFor(() => expect(view.current.links).toEqual(links));
  expect(stored()).toHaveLength(count);
  // A parent was requested, so this also proves that neither the move into it nor the picture is
  // attempted for a link that wasn't added.
  expect([...sent('setChildLink'), ...sent('setLinkModifiers'), ...events()]).toEqual([]);
  expect(toasts()).toEqual(expectedToasts);
});

// The service stores the link but its answer never arrives. Exactly one record with this URL shows
// that the link was found again and not sent twice.
test('a link whose response is lost still gets its place and its picture, and exists once', async () => {
  const { add, controls, view, stored } = await setUp();
  controls.loseResponse({ operation: 'addLink' });
  await add({ input: { url: PAGE }, parentId: view.current.links[1]?.id });
  const member = { url: PAGE, modifiers: { thumbnailUrl: expect.any(String) } };
  await waitFor(() => expect(view.current.links[1]?.children?.[0]).toMatchObject(member));
  expect(stored().filter(({ url }) => url === PAGE)).toHaveLength(1);
});

test('the retry of an add that seemed to fail finds the link, and doesn’t add it again', async () => {
  const { add, controls, sent, view, toasts } = await setUp();
  controls.loseResponse({ operation: 'addLink' });
  // Two refusals cover the first two attempts, which therefore can't find out whether the link
  // exists. The third can, so the results are fail, fail, success with a single `addLink` request.
  controls.refuse({ operation: 'getLinks', network: true, times: 2 });
  const results = [];
  for (let attempt = 0; attempt < 3; attempt += 1) results.push((await add({ input: { url: PAGE } })).result);
  expect(results).toEqual(['fail-no-return', 'fail-no-return', 'success']);
  expect(toasts()).toEqual([ADD_FAILED, ADD_FAILED]);
  expect(sent('addLink')).toHaveLength(1);
  await waitFor(() => expect(view.current.links[0]?.modifiers?.thumbnailUrl).toEqual(expect.any(String)));
});

test('a link from another device isn’t mistaken for the one that failed', async () => {
  const { add, client, controls, sent } = await setUp();
  const variables = { type: 'CLASSIC', input: { url: 'https://example.com/other' } } as const;
  // Bypassing the cache leaves the app unaware of this link, as if it had been added elsewhere. It
  // is new to the app when the add fails, yet it mustn't be taken for the add's own result.
  await client.mutate({ mutation: AddLinkDocument, variables, fetchPolicy: 'no-cache' });
  controls.refuse({ operation: 'addLink', status: 502 });
  expect(await add({ input: { url: PAGE } })).toEqual({ result: 'fail-no-return' });
  expect(sent('setLinkModifiers')).toEqual([]);
});

test('lookups that never respond are given up, and the link is added without them', async () => {
  const { controls, sent, view } = await setUp();
  controls.hold({ operation: TYPES });
  controls.hold({ operation: METADATA });
  // These three stay real so that promises and requests can still proceed while the timeout's
  // clock is moved by hand.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  // Called directly because the `add` helper would wait for the whole add, which can't finish
  // until the clock is advanced.
  const adding = view.current.addNewLink({ input: { url: PAGE } });
  // One millisecond short of the limit nothing may have been sent yet; the single millisecond that
  // follows ends the lookups.
  await act(() => jest.advanceTimersByTimeAsync(LOOKUP_TIMEOUT - 1));
  expect(sent('addLink')).toEqual([]);
  jest.advanceTimersByTime(1);
  jest.useRealTimers();
  expect(await act(() => adding)).toMatchObject({ result: 'success', link: { url: PAGE, title: '' } });
});

test('nothing is added if the account changes during the lookups', async () => {
  const { view, sent } = await setUp();
  await act(async () => {
    const adding = view.current.addNewLink({ input: { url: PAGE } });
    // Runs right after the call has started and before it is awaited, so the user is gone by the
    // time the lookups finish.
    UserStore.setState({ user: null });
    await adding;
  });
  expect(sent('addLink')).toEqual([]);
});

test('the events say where a link came from, and that it went live as another type', async () => {
  const { add, events } = await setUp();
  await add({ type: 'CLASSIC', input: { url: 'https://cameo.com/maya' }, source: 'url_field', sourcePosition: 0 });
  // Exactly four events are awaited, and the four expected ones differ in type, so the unordered
  // match below leaves no room for an extra or repeated event.
  await waitFor(() => expect(events()).toHaveLength(4));
  const link = { platform: 'cameo', urlDomain: 'cameo.com', creationMethod: 'Entered URL', isValid: 'Valid' };
  const event = (eventType: string, data: object) => expect.objectContaining({ eventType, ...data });
  expect(events()).toEqual(
    expect.arrayContaining([
      event('AdminLinkAppAdded', { linkAppId: 'cameo', linkAppType: 'EXTENSION', source: 'url_field' }),
      event('LinkCreatedGolden', { link: expect.objectContaining(link) }),
      event('AdminLinkAppLive', { isLive: true }),
      event('LinkActivated', { wasConvertedFromClassic: true }),
    ]),
  );
});
