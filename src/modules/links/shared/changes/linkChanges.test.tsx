/*
 * Drives the hooks that change links through one rendered hook, and checks the list, the link
 * store, the toasts and the requests. `openList` has to run first in a test, because it sets the
 * shared `view` that the helpers and the cases read. One table of changes serves four situations:
 * a confirmed change, a refused one, a lost response and a request that never arrived.
 * `service.controls` steers them by holding, refusing or losing responses by operation name. Other
 * tests combine changes with page loads, with one another or with leaving the account.
 */
import { act, waitFor } from '@testing-library/react-native';
import { LinkStatus } from '@/api/generated/enumerations';
import { UserStore } from '@/core/user/UserStore';
import { usePageChangedAt } from '@/modules/appearance/shared/pageChanges';
import { Authentication } from '@/services/authentication/Authentication';
import { ApolloClientInstance } from '@/services/graphql/ApolloClient';
import { renderSignedIn } from '@test/renderSignedIn';
import { useReorderLinks } from '../../reordering/useReorderLinks';
import { readLink } from '../cache/linkCache';
import { useLinkFromCache } from '../cache/useLinkFromCache';
import type { Link } from '../Link';
import { useLinks } from '../loading/useLinks';
import { LinkStore } from '../store/LinkStore';
import { useAddLink } from './useAddLink';
import { useArchiveLink } from './useArchiveLink';
import { useChangeLinkType } from './useChangeLinkType';
import { useDeleteLink } from './useDeleteLink';
import { useRemoveChildLink } from './useRemoveChildLink';
import { useReorderChildLink } from './useReorderChildLink';
import { useSetChildLink } from './useSetChildLink';
import { useSetLinkModifiers } from './useSetLinkModifiers';
import { useUpdateLink } from './useUpdateLink';

/**
 * The results are spread into one object, so the names must differ: a later hook that returned the
 * same name would replace the earlier one's function.
 */
const useLinkHooks = () => ({
  ...useLinks(),
  ...useLinkFromCache(),
  ...useUpdateLink(),
  ...useSetLinkModifiers(),
  ...useDeleteLink({ type: 'CLASSIC' }),
  ...useReorderLinks(),
  ...useReorderChildLink(),
  ...useSetChildLink(),
  ...useRemoveChildLink(),
  ...useAddLink(),
  ...useArchiveLink(),
  ...useChangeLinkType(),
  pageChangedAt: usePageChangedAt(),
});
type LinkHooks = ReturnType<typeof useLinkHooks>;

let view: { current: LinkHooks };
/**
 * The links of each render, so that a test can also find a state that was shown only briefly. It
 * isn't reset by `openList`, so empty it before reading it.
 */
const rendered: Link[][] = [];

/** Renders the hooks and loads every page. */
async function openList() {
  const { result, ...rest } = await renderSignedIn(function useRecorded() {
    const hooks = useLinkHooks();
    rendered.push(hooks.links);
    return hooks;
  });
  view = result;
  await waitFor(() => expect(view.current.links).toHaveLength(10));
  // Loads all the rest at once. Tests that move a link to index 15 or pick one from there depend
  // on it.
  await act(() => view.current.handleFetchMore(100));
  await waitFor(() => expect(view.current.isLastPage).toBe(true));
  return rest;
}

/**
 * One row per link: its title, then the titles of its members. Visibility and the carousel layout
 * are the only other properties that show, and only for top-level links; a change to something
 * else needs its own check.
 */
const outline = (links: readonly Link[]) =>
  links.map(({ title, active, children, modifiers }) => [
    `${title}${active ? '' : ' (hidden)'}${modifiers?.layoutOption === 'carousel' ? ' (carousel)' : ''}`,
    ...(children ?? []).map((member) => member.title),
  ]);
const shown = () => outline(view.current.links);

/**
 * Searches the links as they are rendered now, members included. The cases call it inside `make`,
 * because `view` is still unset when the table is built, and a link that has left the list can't
 * be found.
 */
function idOf(title: string): number {
  const all = view.current.links.flatMap((link) => [link, ...(link.children ?? [])]);
  const link = all.find((known) => known.title === title);
  if (!link) throw new Error(`No link "${title}"`);
  return link.id;
}

/** Sorted, because the two trackers send their events in parallel. */
const eventsOf = ({ controls }: Awaited<ReturnType<typeof openList>>['service']) =>
  controls
    .sent({ operation: 'POST /sink/ingress' })
    .map(({ body }) => (body as { eventType: string }).eventType)
    .toSorted();

/**
 * Each constant is one row of `outline`. The service's list starts with KILN, WORKSHOPS, MUG and
 * CLAY in this order, and the indexes in the tests rely on it: the kiln link is at 0 and the
 * collection at 1.
 */
const WORKSHOPS = ['Workshops in Lisbon', 'First time at the wheel', 'A weekend of glazing', 'Give a workshop'];
const KILN = ['New from the kiln: the winter glaze'];
const MUG = ['How a mug is made'];
const CLAY = ['Buy me a bag of clay'];

/**
 * `make` is a function so that each test runs the change on the list it has just opened.
 * `operation` is the request to hold, refuse or lose, and `top` is how the list must begin
 * afterwards.
 */
type Case = [change: string, operation: string, make: () => Promise<{ data?: unknown }>, top: string[][]];

/**
 * Positions in a collection count members, while the rows also contain the title. Position 1 for
 * the kiln link therefore means index 2 in the row, between "First time at the wheel" and "A
 * weekend of glazing". Deleting a collection without the second argument ungroups it, so its three
 * members become rows of their own in its place.
 */
const cases: Case[] = [
  [
    'hiding a link',
    'updateLink',
    () => view.current.updateLink(idOf(MUG[0]!), { active: false }),
    [KILN, WORKSHOPS, ['How a mug is made (hidden)']],
  ],
  [
    'a new title inside a collection',
    'updateLink',
    () => view.current.updateLink(idOf(WORKSHOPS[1]!), { title: 'At the wheel' }),
    [KILN, WORKSHOPS.with(1, 'At the wheel'), MUG],
  ],
  [
    'a new layout',
    'setLinkModifiers',
    () => view.current.setLinkModifiers({ id: idOf(MUG[0]!), modifiers: { layoutOption: 'carousel' } }),
    [KILN, WORKSHOPS, ['How a mug is made (carousel)']],
  ],
  [
    'archiving',
    'updateLink',
    () => view.current.updateLink(idOf(KILN[0]!), { status: LinkStatus.Archived }),
    [WORKSHOPS, MUG],
  ],
  ['deleting', 'deleteLink', () => view.current.deleteLink(idOf(KILN[0]!)), [WORKSHOPS, MUG]],
  [
    'ungrouping a collection',
    'deleteLink',
    () => view.current.deleteLink(idOf(WORKSHOPS[0]!)),
    [KILN, ...WORKSHOPS.slice(1).map((title) => [title]), MUG],
  ],
  [
    'deleting a collection with its members',
    'deleteLink',
    () => view.current.deleteLink(idOf(WORKSHOPS[0]!), true),
    [KILN, MUG],
  ],
  [
    'a new order',
    'reorderLinks',
    () => view.current.reorderLinks({ id: idOf(KILN[0]!), source: 0, destination: 2 }),
    [WORKSHOPS, MUG, KILN],
  ],
  [
    'a new order in a collection',
    'reorderChildLink',
    () => view.current.reorderChildLink({ variables: { input: { childId: idOf(WORKSHOPS[1]!), position: 2 } } }),
    [KILN, [WORKSHOPS[0]!, WORKSHOPS[2]!, WORKSHOPS[3]!, WORKSHOPS[1]!], MUG],
  ],
  [
    'into a collection',
    'setChildLink',
    () =>
      view.current.setChildLink({
        input: { parentId: idOf(WORKSHOPS[0]!), childId: idOf(KILN[0]!), position: 1 },
      }),
    [WORKSHOPS.toSpliced(2, 0, KILN[0]!), MUG],
  ],
  [
    'out of a collection',
    'removeChildLink',
    () => view.current.removeChildLink({ input: { childId: idOf(WORKSHOPS[2]!), position: 0 } }),
    [[WORKSHOPS[2]!], KILN, WORKSHOPS.toSpliced(2, 1), MUG],
  ],
];

test.each(cases)('%s is applied optimistically and stays after the response', async (_, operation, make, top) => {
  const { service } = await openList();
  const release = service.controls.hold({ operation });
  // The promise is kept outside `act`, because awaiting it inside would never end while the
  // response is held. The `!` is needed since TypeScript doesn't see that the callback assigns it.
  let saving!: ReturnType<typeof make>;
  await act(async () => void (saving = make()));
  await waitFor(() => expect(shown().slice(0, top.length)).toEqual(top));
  // Taken while the change is still unconfirmed. Comparing with it later covers the whole list,
  // where `top` covers just the beginning.
  const expected = shown();
  const { pageChangedAt } = view.current;

  await act(async () => {
    release();
    expect((await saving).data).toBeTruthy();
  });
  expect(shown()).toEqual(expected);
  // A preview that has loaded meanwhile shows the former page.
  expect(view.current.pageChangedAt).toBeGreaterThan(pageChangedAt);
  // A move shifts links without touching their records, so the positions are compared with the
  // indexes 0, 1, 2 and so on.
  const positions = view.current.links.map(({ position }) => position);
  expect(positions).toEqual(positions.map((_position, index) => index));
  expect(view.current.isLastPage).toBe(true);
  // A Map iterates in insertion order, so this checks the order of the links in the store as well
  // as their values.
  expect(outline([...LinkStore.getState().links.values()] as Link[]).slice(0, top.length)).toEqual(top);

  // The refetch shows what the service has stored, not what the client assumed. It goes back to
  // the first page, hence the 10.
  await act(() => view.current.refetch());
  expect(shown()).toEqual(expected.slice(0, 10));
});

test.each(cases)('%s that is refused is rolled back with one toast', async (_, operation, make) => {
  const { service, toasts } = await openList();
  // Whole links instead of outlines, so that a leftover in any property fails the comparison.
  const before = { links: view.current.links, store: LinkStore.getState().links };
  // Without the hold, the refusal could arrive before the optimistic change has been seen, and the
  // wait for a difference would miss it.
  const release = service.controls.hold({ operation });
  service.controls.refuse({ operation, message: 'Not today' });
  let saving!: ReturnType<typeof make>;
  await act(async () => void (saving = make()));
  await waitFor(() => expect(view.current.links).not.toEqual(before.links));
  await act(async () => {
    release();
    // A refused change resolves without `data` and doesn't reject, so a caller has to look at
    // `data` to know whether it was saved.
    expect((await saving).data).toBeUndefined();
  });
  await waitFor(() => expect(view.current.links).toEqual(before.links));
  expect(LinkStore.getState().links).toEqual(before.store);
  expect(toasts).toHaveLength(1);
});

test('changes that overlap keep each other’s effects, also when one is refused', async () => {
  const { service } = await openList();
  const [mug, kiln] = [idOf(MUG[0]!), idOf(KILN[0]!)];
  const release = service.controls.hold({ operation: '*', times: 3 });
  // The refused move lies between two accepted changes to the mug link. Rolling it back must
  // neither undo the earlier one nor lose the later one.
  service.controls.refuse({ operation: 'reorderLinks', message: 'Not today' });
  const pending: Promise<unknown>[] = [];
  // None of the three is awaited, so each one is applied on top of others that are still
  // unconfirmed.
  await act(async () => {
    pending.push(view.current.updateLink(mug, { active: false }));
    pending.push(view.current.reorderLinks({ id: kiln, source: 0, destination: 2 }));
    pending.push(view.current.updateLink(mug, { title: 'A mug' }));
  });
  await waitFor(() => expect(shown().slice(0, 3)).toEqual([WORKSHOPS, ['A mug (hidden)'], KILN]));
  await act(async () => {
    release();
    service.controls.release();
    await Promise.all(pending);
  });
  // Only the kiln link has gone back to its place; the mug link is still hidden and has its new
  // title.
  await waitFor(() => expect(shown().slice(0, 3)).toEqual([KILN, WORKSHOPS, ['A mug (hidden)']]));
});

test('a refused change of a link that was read meanwhile leaves no trace, though an earlier one was accepted', async () => {
  const { service } = await openList();
  const id = idOf(MUG[0]!);
  const readActive = () => readLink(ApolloClientInstance.cache, id, { optimistic: true })?.active;
  const respond = service.controls.hold({ operation: 'updateLink' });
  await act(async () => {
    const earlier = view.current.updateLink(idOf(CLAY[0]!), { title: 'New' });
    const later = view.current.updateLink(id, { active: false });
    // This read leaves a memoised link with `active: false` behind. `changeLink` writes only what
    // differs from the link it reads, so if it got that copy when the change is applied again, it
    // would find no difference and write nothing.
    expect(readActive()).toBe(false);
    respond();
    await earlier;
    // Both changes are `updateLink`, and a refusal goes by operation name. It is set up after the
    // earlier change is through, so that it meets the later one.
    service.controls.refuse({ operation: 'updateLink', message: 'Refused' });
    await later;
  });
  expect(readActive()).toBe(true);
});

// The drop's position comes from a list that turns out differently. In the first case the
// collection is dropped at 1, below the mug link, while the kiln link is gone. Once the deletion
// is refused, the same place is position 2. In the second case nothing is refused, as no operation
// is called `none`, but the new collection on top moves position 2 to 3.
test.each<[earlier: string, operation: string, make: () => Promise<unknown>, destination: number, top: string[][]]>([
  ['a refused deletion', 'deleteLink', () => view.current.deleteLink(idOf(KILN[0]!)), 1, [KILN, MUG, WORKSHOPS]],
  ['a new collection', 'none', () => view.current.addNewLink({ type: 'GROUP' }), 2, [KILN, MUG, WORKSHOPS]],
])('a link stays below the one that it was dropped below, despite %s before it', async (_, refused, make, to, top) => {
  const { service } = await openList();
  service.controls.refuse({ operation: refused, message: 'Not today' });
  // The collection starts right above its destination in both cases: at 0 without the kiln link,
  // at 1 with it.
  const drop = { id: idOf(WORKSHOPS[0]!), source: to - 1, destination: to };
  await act(() => Promise.all([make(), view.current.reorderLinks(drop)]));
  // The new collection has no title yet. Leaving out untitled links lets both cases share one
  // expectation.
  const titled = () => outline(view.current.links.filter(({ title }) => title)).slice(0, 4);
  await waitFor(() => expect(titled()).toEqual([...top, CLAY]));
  await act(() => view.current.refetch());
  expect(titled()).toEqual([...top, CLAY]);
});

test.each(['removeChildLink', 'updateLink'])(
  'a member stays in its collection when archiving fails at %s',
  async (operation) => {
    // Archiving a member involves both requests, so either can fail. Wherever that happens, the
    // member must be back at its old index, on the screen and, as the refetch shows, in the
    // service.
    const { service, toasts } = await openList();
    const before = shown();
    service.controls.refuse({ operation, message: 'Not today' });
    await act(() => view.current.archiveLink(idOf(WORKSHOPS[2]!)));
    await waitFor(() => expect(shown()).toEqual(before));
    await act(() => view.current.refetch());
    expect(shown()).toEqual(before.slice(0, 10));
    expect(toasts).toEqual([expect.objectContaining({ type: 'error' })]);
  },
);

test.each(['refetch', 'handleFetchMore'] as const)('a change does not wait for %s, which runs again', async (load) => {
  const { service } = await openList();
  // Goes back to ten loaded links, because after `openList` there is no further page for
  // `handleFetchMore` to load.
  await act(() => view.current.refetch());
  const requests = () => service.controls.sent({ operation: 'getLinks' }).length;
  const before = requests();
  // This response is never released. The deletion has to get through regardless, and the load can
  // finish only by sending its request again.
  service.controls.hold({ operation: 'getLinks' });
  let loading!: Promise<void>;
  await act(async () => void (loading = view.current[load]()));
  await waitFor(() => expect(requests()).toBe(before + 1));

  expect((await act(() => view.current.deleteLink(idOf(KILN[0]!)))).data).toBeTruthy();
  await act(() => loading);
  expect(shown().slice(0, 2)).toEqual([WORKSHOPS, MUG]);
  // The deletion leaves 9 of the 10 loaded links, and a further page of 10 makes 19. A refetch
  // fills the first page up to 10 again.
  expect(shown()).toHaveLength(load === 'refetch' ? 10 : 19);
  expect(view.current.isLoadingLinks).toBe(false);
});

// `loseResponse` lets the service make the change and drops its answer, while `refuse` with
// `network` fails before anything is made. To the client both look like a failed request, so it
// has to load the list to tell them apart.
describe('when a response is lost', () => {
  test.each(cases)('%s that was made counts as saved, and never flickers', async (_, operation, make, top) => {
    const { service, toasts } = await openList();
    service.controls.loseResponse({ operation });
    const release = service.controls.hold({ operation: 'getLinks' });
    let saving!: ReturnType<typeof make>;
    await act(async () => void (saving = make()));
    // Emptied once the optimistic change is in place, so each render recorded from here on must
    // show the change. A short rollback before the reload would leave a render with the former
    // list.
    rendered.length = 0;
    // `openList` has sent two of these, the first page and the rest. The third is the reload that
    // follows the lost response.
    await waitFor(() => expect(service.controls.sent({ operation: 'getLinks' })).toHaveLength(3));
    await act(async () => {
      release();
      expect((await saving).data).toBeTruthy();
    });
    for (const links of [...rendered, view.current.links]) expect(outline(links).slice(0, top.length)).toEqual(top);
    // The reload must cover all the pages that were loaded; with the first page alone the list
    // would shrink to 10.
    expect(view.current.links.length).toBeGreaterThan(20);
    expect(toasts).not.toContainEqual(expect.objectContaining({ type: 'error' }));
  });

  test.each(cases)('%s that never arrived is rolled back with an error', async (_, operation, make) => {
    const { service, toasts } = await openList();
    const before = shown();
    service.controls.refuse({ operation, network: true });
    // Nothing is held here, so this waits for the optimistic change, the failure and the rollback
    // together.
    expect((await act(make)).data).toBeUndefined();
    expect(shown()).toEqual(before);
    expect(toasts).toMatchObject([{ type: 'error' }]);
  });

  test('an empty string counts as saved once the service holds null, and not before', async () => {
    const { service } = await openList();
    const id = idOf('Winter market at the old tram depot');
    const unsetStart = () => view.current.setLinkModifiers({ id, modifiers: { scheduleStart: '' } });
    // The first request fails before the service changes anything, so the stored start isn't null
    // and '' doesn't match it. The second one is stored as null, which `hasValues` accepts for ''.
    service.controls.refuse({ operation: 'setLinkModifiers', network: true });
    expect((await act(unsetStart)).data).toBeUndefined();
    service.controls.loseResponse({ operation: 'setLinkModifiers' });
    expect((await act(unsetStart)).data?.setLinkModifiers?.modifiers).toMatchObject({ scheduleStart: null });
  });

  test('a new collection is found, but an earlier one is not mistaken for it', async () => {
    const { service } = await openList();
    service.controls.loseResponse({ operation: 'addLink', status: 504 });
    expect(await act(() => view.current.addNewLink({ type: 'GROUP' }))).toMatchObject({ result: 'success' });
    // The collection from the first call is still in the list and has the same type. Taking it for
    // the new one would report a success for a link that was never created.
    service.controls.refuse({ operation: 'addLink', status: 504 });
    expect(await act(() => view.current.addNewLink({ type: 'GROUP' }))).toEqual({ result: 'fail-no-return' });
  });

  test('and the list has grown, a drop below the last loaded link is still saved there', async () => {
    const { service } = await openList();
    await act(() => view.current.refetch());
    const last = shown().at(-1);
    service.controls.loseResponse({ operation: 'addLink' });
    // Index 9 is the end of the ten loaded links. The new collection on top shifts them all by
    // one, so the drop has to be saved at 10 to stay below `last`.
    const drop = { id: idOf(KILN[0]!), source: 0, destination: 9 };
    await act(() => Promise.all([view.current.addNewLink({ type: 'GROUP' }), view.current.reorderLinks(drop)]));
    expect(shown().slice(-2)).toEqual([last, KILN]);
  });

  test('and the refetch fails too, drops and page loads fail instead of using the stale list', async () => {
    const { service } = await openList();
    // Read before the refetch, while all pages are loaded, because the final check compares the
    // whole list.
    const others = shown().slice(3);
    await act(() => view.current.refetch());
    const drop = () => view.current.reorderLinks({ id: idOf(WORKSHOPS[0]!), source: 1, destination: 2 });
    service.controls.loseResponse({ operation: 'deleteLink' });
    // The reload after the lost response fails as well, so the client can't find out that the
    // deletion was made.
    service.controls.refuse({ operation: 'getLinks', network: true, times: 3 });
    await act(() => view.current.deleteLink(idOf(KILN[0]!)));
    // The kiln link is back on the screen although the service no longer has it.
    expect(shown()[0]).toEqual(KILN);

    expect((await act(drop)).data).toBeUndefined();
    // The drop fails without a request, since a position worked out from this list could put the
    // collection in the wrong place.
    expect(service.controls.sent({ operation: 'reorderLinks' })).toEqual([]);
    await act(() => expect(view.current.handleFetchMore()).rejects.toThrow());

    // The refusals are used up by now, so the list can be loaded again. The drop and the page load
    // then both work from the service's list, in which the kiln link is gone.
    await act(() => Promise.all([drop(), view.current.handleFetchMore(100)]));
    expect(shown()).toEqual([MUG, WORKSHOPS, ...others]);
  });
});

test('a new type reaches the link store', async () => {
  await openList();
  await act(() => view.current.changeLinkType(idOf(MUG[0]!), 'CLASSIC'));
  // `outline` doesn't show a link's type, so the store is asked directly.
  expect(LinkStore.getState().getLink(idOf(MUG[0]!))?.type).toBe('CLASSIC');
});

test('a change that times out is rolled back, and the next one is sent', async () => {
  const { service, toasts } = await openList();
  // Never released, so that only the time limit can end this request. The update behind it must
  // then still be sent.
  service.controls.hold({ operation: 'deleteLink' });
  // Fake timers start after the list has loaded and end before the last wait, so only the time
  // limit runs on simulated time.
  jest.useFakeTimers();
  await act(async () => {
    void view.current.deleteLink(idOf(KILN[0]!));
    void view.current.updateLink(idOf(MUG[0]!), { active: false });
    await jest.advanceTimersByTimeAsync(31_000);
  });
  jest.useRealTimers();
  await waitFor(() => expect(LinkStore.getState().getLink(idOf(MUG[0]!))?.active).toBe(false));
  expect(shown().slice(0, 3)).toEqual([KILN, WORKSHOPS, ['How a mug is made (hidden)']]);
  expect(toasts).toHaveLength(1);
});

test('a response without a link counts as a failure', async () => {
  const { service, toasts } = await openList();
  const before = shown();
  // Status 200 without `errors` looks like a success to HTTP and GraphQL. The missing link itself
  // has to make the change fail.
  service.controls.refuse({ operation: 'updateLink', status: 200, body: { data: { updateLink: null } } });
  expect((await act(() => view.current.archiveLink(idOf(KILN[0]!)))).data).toBeUndefined();
  await waitFor(() => expect(shown()).toEqual(before));
  expect(toasts).toEqual([expect.objectContaining({ type: 'error' })]);
});

test('a deletion with an empty response shows an error and brings the link back', async () => {
  const { service, toasts } = await openList();
  const before = shown();
  // Here the field is absent altogether, where the test above has it as null.
  service.controls.refuse({ operation: 'deleteLink', status: 200, body: { data: {} } });
  await act(() => view.current.deleteLink(idOf(KILN[0]!)));
  await waitFor(() => expect(shown()).toEqual(before));
  expect(toasts).toEqual([expect.objectContaining({ type: 'error' })]);
});

test('a link moved far down during a refetch ends up there', async () => {
  await openList();
  const id = idOf(KILN[0]!);
  const others = shown().slice(1);
  // After the refetch ten links are loaded, so 15 is beyond them. `withLinkAt` then takes the link
  // out of the loaded items but still counts it, and it reappears with the later pages.
  await act(() => Promise.all([view.current.refetch(), view.current.reorderLinks({ id, source: 0, destination: 15 })]));
  await act(() => view.current.handleFetchMore(100));
  await waitFor(() => expect(shown()).toEqual(others.toSpliced(15, 0, KILN)));
});

test('a collection moved up from far down during a refetch keeps its members', async () => {
  await openList();
  const source = view.current.links.findIndex(({ title }) => title === 'In the press');
  const move = { id: idOf('In the press'), source, destination: 0 };
  // The refetched first page doesn't include this collection, so `withLinkAt` inserts it with an
  // empty member list. `changedLinks` skips links that are new to the list, and so the `children`
  // in its own record survive.
  await act(() => Promise.all([view.current.refetch(), view.current.reorderLinks(move)]));
  await waitFor(() => expect(shown()).toHaveLength(10));
  expect(shown()[0]).toEqual(['In the press', 'Ten potters to follow']);
  // `[{}]` matches an array with exactly one member, whatever its values are.
  expect(LinkStore.getState().getLink(move.id)).toMatchObject({ position: 0, children: [{}] });
});

/**
 * Replaces just the `uuid` of the selected account; the user stays signed in.
 */
async function switchAccount() {
  const { user, setUser } = UserStore.getState();
  if (user?.selectedAccount) setUser({ ...user, selectedAccount: { ...user.selectedAccount, uuid: 'another' } });
}

test.each([
  ['signing out', () => Authentication.logout()],
  ['a switch of accounts', switchAccount],
])('after %s no response is cached or shown, and no queued change is sent', async (_, leave) => {
  const { service, toasts } = await openList();
  const id = view.current.links[15]?.id ?? 0;
  const release = service.controls.hold({ operation: 'updateLink' });
  const { archiveLink, deleteLink, handleFetchMore } = view.current;
  const pending: Promise<unknown>[] = [];
  // Three things are under way when the account is left: an archive request whose response is
  // held, a deletion that waits behind it, and a page load.
  await act(async () => void pending.push(archiveLink(id), deleteLink(idOf(MUG[0]!)), handleFetchMore()));
  await waitFor(() => expect(service.controls.sent({ operation: 'updateLink' })).toHaveLength(1));
  await act(async () => {
    // Leaving comes before the release, so the held response arrives when its account is no longer
    // the current one. The promises must settle all the same, or their callers would wait forever.
    await leave();
    release();
    await Promise.all(pending);
  });
  // This reads without optimistic updates, so a link found here would have been written by the
  // late response.
  expect(view.current.getLinkFromCache(id)).toBeUndefined();
  expect(service.controls.sent({ operation: 'deleteLink' })).toEqual([]);
  expect(toasts).toEqual([]);
});

test('a new collection appears at the top once the service has created it', async () => {
  const { service, toasts } = await openList();
  service.controls.refuse({ operation: 'addLink', message: 'Not today' });
  expect(await act(() => view.current.addNewLink({ type: 'GROUP' }))).toEqual({ result: 'fail-no-return' });
  expect(toasts).toEqual([expect.objectContaining({ type: 'error', title: expect.stringContaining('add your link') })]);

  const { length } = view.current.links;
  const added = await act(() => view.current.addNewLink({ type: 'GROUP' }));
  await waitFor(() => expect(view.current.links).toHaveLength(length + 1));
  expect(added).toMatchObject({ result: 'success', link: { id: view.current.links[0]?.id, type: 'GROUP' } });
  // Adding a key to a Map puts it last, so finding the new link first shows that the store follows
  // the order of the list.
  expect([...LinkStore.getState().links.keys()][0]).toBe(view.current.links[0]?.id);
  // Two events in total, so the refused attempt before has sent none.
  await waitFor(() => expect(eventsOf(service)).toEqual(['AdminLinkAppAdded', 'LinkCreatedGolden']));
});

test('the title of a link in the older backend is saved there', async () => {
  const { service } = await openList();
  const link = view.current.links.find(({ corvessaBackendForeignKey }) => corvessaBackendForeignKey);
  if (!link) throw new Error('No such link');
  // The older backend knows the link by its foreign key, passed as a string, while the cache and
  // the store use the link's own id. That is why the call takes both.
  const input = { id: `${link.corvessaBackendForeignKey}`, profileName: 'mayamakes', title: 'Sent by post' };
  await act(() => view.current.updateCorvessaBackendLink({ ...input, context: link.context }, link.id));
  expect(service.controls.sent({ operation: 'UpdateCorvessaBackendLink' })).toHaveLength(1);
  await waitFor(() =>
    expect(view.current.links.find(({ id }) => id === link.id)).toEqual({ ...link, title: input.title }),
  );
  expect(LinkStore.getState().getLink(link.id)?.title).toBe(input.title);
});

test('a change’s event is tracked only after it is saved', async () => {
  const { service } = await openList();
  const mug = idOf(MUG[0]!);
  const eventAttributes = { changeType: 'Changed', linkModifier: 'Thumbnail' } as const;
  // The same two changes run twice, first refused and then accepted. Events sent along with the
  // requests would add up to four instead of two.
  const change = async () => {
    await view.current.updateLink(mug, { active: false });
    await view.current.setLinkModifiers({ id: mug, modifiers: { thumbnailUrl: null }, eventAttributes });
  };
  service.controls.refuse({ operation: 'updateLink', message: 'Not today' });
  service.controls.refuse({ operation: 'setLinkModifiers', message: 'Not today' });
  await act(change);
  await act(change);
  await waitFor(() => expect(eventsOf(service)).toEqual(['AdminLinkAppLive', 'LinkModifierChanged']));
});
