/*
 * Runs `useLink` next to the list and the change hooks, against a simulated service whose
 * failures, delays and sent requests the tests control. `showList` signs in, waits for the first
 * page of ten links, and then lets a test hand the editor an id. The editor and the list share one
 * Apollo cache, so pages that a lookup loads also lengthen the list behind it. Changes from
 * another device or the web go past that cache, and the app has to find out about them by a later
 * request.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { LinkStatus } from '@/api/generated/enumerations';
import {
  GetLinksDocument,
  GetUserDocument,
  SwitchAccountDocument,
  UpdateLinkDocument,
} from '@/api/generated/operations';
import { UserStore } from '@/core/user/UserStore';
import { platform } from '@/platform/device';
import { ApolloClientInstance as client } from '@/services/graphql/ApolloClient';
import { deleteOnWeb } from '@test/deleteOnWeb';
import { SignedIn, startSignedIn } from '@test/renderSignedIn';
import { returnToApp } from '@test/returnToApp';
import { useArchiveLink } from '../changes/useArchiveLink';
import { useDeleteLink } from '../changes/useDeleteLink';
import { useRemoveChildLink } from '../changes/useRemoveChildLink';
import { useUpdateLink } from '../changes/useUpdateLink';
import { LinkStore } from '../store/LinkStore';
import { loadFirstPage } from './loadLinks';
import { useLink, type UseLinkResult } from './useLink';
import { useLinks } from './useLinks';

/**
 * Each title stands for another place to search: the first page, a later page, a collection on a
 * later page, and the archive.
 */
const FIRST = 'New from the kiln: the winter glaze';
const LATE = 'In the press';
const LATE_MEMBER = 'Ten potters to follow';
const ARCHIVED = 'Summer market';

/** These requests bypass the cache, to simulate another device. */
const elsewhere = { fetchPolicy: 'no-cache' } as const;

/**
 * Looks through the first 100 links of both lists, members included. Its requests count as
 * `getLinks` too, so a test that compares counts has to call this before it takes the first one.
 */
async function idOf(title: string): Promise<number> {
  for (const status of [LinkStatus.Active, LinkStatus.Archived]) {
    const variables = { numberOfLinks: 100, skip: 0, status };
    const { data } = await client.query({ query: GetLinksDocument, variables, ...elsewhere });
    const links = data?.getLinks?.items.flatMap((link) => [link, ...(link.children ?? [])]);
    const link = links?.find((known) => known.title === title);
    if (link) return link.id;
  }
  throw new Error(`No link "${title}"`);
}

/** Renders the list with its first page. `open` simulates opening an editor on top of it. */
async function showList() {
  const started = await startSignedIn();
  const rendered: UseLinkResult[] = [];
  function useScreens({ id }: { id: number }) {
    const editor = useLink(id);
    // Records every render, so that a status which shows only briefly is caught as well.
    rendered.push(editor);
    return { editor, list: useLinks(), ...useUpdateLink(), ...useDeleteLink({ type: 'CLASSIC' }) };
  }
  // NaN is no integer, so `lookUpLink` returns before it sends anything, and only the list's first
  // page loads.
  const { result, rerender } = await renderHook(useScreens, { wrapper: SignedIn, initialProps: { id: NaN } });
  await waitFor(() => expect(result.current.list.links).toHaveLength(10));
  async function open(id: number) {
    // Emptied in place, because the hook's closure pushes to this same array. What was rendered
    // for the previous id no longer counts.
    rendered.length = 0;
    await rerender({ id });
    await waitFor(() => expect(result.current.editor.status).not.toBe('loading'));
  }
  // Distinct statuses in the order of their first appearance: found, loading, found gives
  // `['found', 'loading']`.
  const statuses = () => [...new Set(rendered.map(({ status }) => status))];
  const requests = () => started.service.controls.sent({ operation: 'getLinks' }).length;
  return { ...started, result, open, statuses, requests };
}

// A link on the first page needs no request. For a later one, `loadUntil` skips the 10 cached
// links and asks for up to 100, which brings the remaining 12, so 22 are listed. An archived link
// costs that request and a second one for the archive, and isn't added to the list.
test.each<[title: string, parent: string | null, requests: number, listed: number]>([
  [FIRST, null, 0, 10],
  ['A weekend of glazing', 'Workshops in Lisbon', 0, 10],
  [LATE, null, 1, 22],
  [LATE_MEMBER, LATE, 1, 22],
  [ARCHIVED, null, 2, 22],
])('finds "%s", and the list behind it keeps its links', async (title, parentTitle, requestCount, listed) => {
  const { result, open, statuses, requests } = await showList();
  const [id, parent] = [await idOf(title), parentTitle && (await idOf(parentTitle))];
  const before = requests();
  await open(id);
  expect(result.current.editor.link).toMatchObject({ id, title, parent });
  // A cached link has to be there from the first render, without a loading state in between.
  expect(statuses()).toEqual(requestCount ? ['loading', 'found'] : ['found']);
  expect(requests() - before).toBe(requestCount);
  expect(result.current.list.links).toHaveLength(listed);
});

// No link has this id, so the retry has to get through both lists and a reload before it may say
// "notFound".
test('a failed lookup is not reported as "not found", and can be retried', async () => {
  const { service, result, open } = await showList();
  service.controls.refuse({ operation: 'getLinks' });
  await open(987_654);
  expect(result.current.editor.status).toBe('failed');
  await act(() => result.current.editor.refetch());
  expect(result.current.editor.status).toBe('notFound');
});

// The link now stands above the ten cached ones and has left the archive. Neither the later pages
// nor the archive search can contain it, so the lookup depends on its final `reloadList`.
test('finds a link that another device has put above the loaded ones', async () => {
  const { result, open } = await showList();
  const id = await idOf(ARCHIVED);
  await client.mutate({ mutation: UpdateLinkDocument, variables: { id, input: { status: 'ACTIVE' } }, ...elsewhere });
  await open(id);
  expect(result.current.editor.link).toMatchObject({ title: ARCHIVED, position: 0 });
});

// One title is in the cached list, the other is cached on its own. After a lost response,
// `refetchLinks` restores the first with `reloadList` and the second with `fetchUnlistedLink`.
test.each([LATE_MEMBER, ARCHIVED])('"%s" shows a pending change, and keeps it after a lost response', async (title) => {
  const { service, toasts, result, open } = await showList();
  const id = await idOf(title);
  await open(id);
  const release = service.controls.hold({ operation: 'updateLink' });
  service.controls.loseResponse({ operation: 'updateLink' });
  let saving!: Promise<unknown>;
  // `void` keeps `act` from waiting for the save, which can't finish before `release` is called.
  await act(async () => void (saving = result.current.updateLink(id, { title: 'New' })));
  await waitFor(() => expect(result.current.editor.link?.title).toBe('New'));
  release();
  await act(() => saving);
  expect(result.current.editor.link?.title).toBe('New');
  expect(toasts).toEqual([]);
});

test('a refetch keeps the open link, unless it was deleted elsewhere', async () => {
  const { service, result, open, statuses } = await showList();
  const id = await idOf(LATE_MEMBER);
  await open(id);
  await act(() => result.current.list.refetch());
  await waitFor(() => expect(LinkStore.getState().getLink(id)).toBeDefined());

  // A refresh that fails must leave the link on screen. The check of the statuses below would
  // reveal a "failed" in between.
  service.controls.refuse({ operation: 'getLinks' });
  await act(() => result.current.editor.refetch());
  await client.mutate({ mutation: UpdateLinkDocument, variables: { id, input: { title: 'New' } }, ...elsewhere });
  await act(() => result.current.editor.refetch());
  await waitFor(() => expect(result.current.editor.link?.title).toBe('New'));
  // A refresh rewrites just the collection at its position, so the list keeps its length.
  expect(result.current.list.links).toHaveLength(22);
  expect(statuses()).toEqual(['loading', 'found']);

  // The collection is still at its position but lacks the member, so `refreshListedLink` reloads
  // the list. The search then finds the link nowhere, and `forgetDeletedLink` evicts it.
  await deleteOnWeb(id);
  await act(() => result.current.editor.refetch());
  expect(result.current.editor.status).toBe('notFound');
});

describe.each([FIRST, ARCHIVED])('once "%s" has been deleted on the web', (title) => {
  async function openDeleted() {
    const shown = await showList();
    const id = await idOf(title);
    await shown.open(id);
    // Deleted only after it was opened, so the app still has it cached.
    await deleteOnWeb(id);
    return { ...shown, id };
  }

  test('its screen says so after a return', async () => {
    const { toasts, result } = await openDeleted();
    await returnToApp();
    await waitFor(() => expect(result.current.editor.status).toBe('notFound'));
    expect(toasts).toEqual([]);
  });

  test('its screen and a toast say so after a change', async () => {
    const { toasts, result, id } = await openDeleted();
    await act(() => result.current.updateLink(id, { active: false }));
    expect(result.current.editor.status).toBe('notFound');
    expect(toasts).toEqual([{ type: 'error', title: 'This link no longer exists.' }]);
  });

  // With `false`, the app first hears of the deletion from the service's answer to its own. With
  // `true`, it has already forgotten the link.
  test.each([false, true])('deleting it here is no error (after a return: %s)', async (isKnown) => {
    const { toasts, result, id } = await openDeleted();
    if (isKnown) await returnToApp();
    if (isKnown) await waitFor(() => expect(result.current.editor.status).toBe('notFound'));
    expect((await act(() => result.current.deleteLink(id))).data).toBeDefined();
    expect(result.current.list.links).not.toContainEqual(expect.objectContaining({ id }));
    expect(toasts).toMatchObject([{ type: 'success', title: 'Link deleted.' }]);
  });
});

// Even for an empty list, `reloadList` asks for at least `PAGE_SIZE` links, so there is a response
// to learn from.
test('a link’s screen also says so if the web has deleted every link', async () => {
  const { service, result, open } = await showList();
  await open(await idOf(FIRST));
  for (const { id } of service.controls.linksOf({ user: 'maya@example.com' })) {
    await deleteOnWeb(id);
  }
  await returnToApp();
  await waitFor(() => expect(result.current.editor.status).toBe('notFound'));
});

test.each(['deleted', 'archived'])('a link that is %s stays while its editor closes', async (how) => {
  const { result, open, statuses, requests } = await showList();
  const id = await idOf(FIRST);
  await open(id);
  const before = requests();
  const { deleteLink, updateLink } = result.current;
  await act<unknown>(() => (how === 'deleted' ? deleteLink(id) : updateLink(id, { status: 'ARCHIVED' })));
  // Waits for any lookup that the change has triggered.
  await act(() => result.current.list.handleFetchMore());
  expect(statuses()).toEqual(['found']);
  // The one additional request is the next page from `handleFetchMore`. A lookup after the change
  // would make it two.
  expect(requests()).toBe(before + 1);
});

test('an archived link that is restored joins the list behind its editor', async () => {
  const { result, open } = await showList();
  const id = await idOf(ARCHIVED);
  await open(id);
  await act(() => result.current.updateLink(id, { status: 'ACTIVE' }));
  expect(result.current.list.links[0]?.title).toBe(ARCHIVED);
  // Opening the archived link had loaded all 22 active ones, and the restored link is added on
  // top.
  expect(result.current.list.links).toHaveLength(23);
});

test('a link that is opened while its deletion is pending ends as not found', async () => {
  const { service, result, open } = await showList();
  const id = await idOf(FIRST);
  service.controls.delay({ operation: 'deleteLink', milliseconds: 100 });
  // Returns without waiting for the deletion, so that the link is opened during the delay.
  await act(async () => void result.current.deleteLink(id));
  await open(id);
  expect(result.current.editor.status).toBe('notFound');
});

describe('an active member that is opened while the archive is cached', () => {
  async function openMember() {
    const started = await startSignedIn();
    const id = await idOf(LATE_MEMBER);
    // With the archive cached, the active links are the list to search. The member's collection is
    // cached on its own, and its placement is kept in `UnlistedLinkStore`.
    await loadFirstPage(client, LinkStatus.Archived);
    const useEditor = () => ({ ...useLink(id), ...useArchiveLink(), ...useRemoveChildLink() });
    const { result } = await renderHook(useEditor, { wrapper: SignedIn });
    await waitFor(() => expect(result.current.link?.parent).toEqual(expect.any(Number)));
    return { ...started, result, id };
  }

  test.each([false, true])('follows a move out of its collection (response lost: %s)', async (isLost) => {
    const { service, toasts, result, id } = await openMember();
    if (isLost) service.controls.loseResponse({ operation: 'removeChildLink' });
    await act(() => result.current.removeChildLink({ input: { childId: id, position: 12 } }));
    // If the response is lost, the new place comes from `refetchLinks`, which searches the active
    // links again and replaces the stored placement.
    expect(result.current.link).toMatchObject({ parent: null, position: 12 });
    expect(toasts).toEqual([]);
  });

  test('leaves its collection before it is archived', async () => {
    const { service, result, id } = await openMember();
    await act(() => result.current.archiveLink(id));
    // The test itself only archives, so this request comes from `archiveLink`.
    expect(service.controls.sent({ operation: 'removeChildLink' })).toHaveLength(1);
    expect(result.current.link).toMatchObject({ parent: null, status: LinkStatus.Archived });
  });
});

test('after an account switch, the previous account’s link is not found', async () => {
  await startSignedIn('theo@example.com');
  const { data } = await client.query({ query: GetLinksDocument, variables: { numberOfLinks: 1 }, ...elsewhere });
  const { result } = await renderHook(() => useLink(data?.getLinks?.items[0]?.id ?? 0), { wrapper: SignedIn });
  await waitFor(() => expect(result.current.status).toBe('found'));
  const { accounts, selectedAccount } = UserStore.getState().user ?? {};
  const id = accounts?.find((account) => account?.id !== selectedAccount?.id)?.id ?? 0;
  // This bypasses the cache, so the app still shows the former account until the user is fetched
  // again below.
  await client.mutate({ mutation: SwitchAccountDocument, variables: { id }, ...elsewhere });
  await act(() => client.query({ query: GetUserDocument, variables: { platform }, fetchPolicy: 'network-only' }));
  await waitFor(() => expect(result.current.status).toBe('notFound'));
});
