/*
 * Renders `useLinks` for a signed-in user against a test service and checks its links, errors and
 * loading flags through paging, failed loads, prefetching, account switches and sign-out.
 * `service.controls` refuses or holds `getLinks` requests to force the order of events. Tests that
 * care about passing states, not just the final one, collect the results of successive renders in
 * an array. `LinkStore` is checked too, since loaded links must reach it and leave it with the
 * account.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { LinkStatus } from '@/api/generated/enumerations';
import { UserStore } from '@/core/user/UserStore';
import { Authentication } from '@/services/authentication/Authentication';
import { ApolloClientInstance } from '@/services/graphql/ApolloClient';
import { EmptyResponse } from '@/services/graphql/emptyResponse';
import { renderSignedIn, SignedIn, startSignedIn } from '@test/renderSignedIn';
import { LinkStore } from '../store/LinkStore';
import { prefetchLinks } from './loadLinks';
import { useLinks, type UseLinksResult } from './useLinks';

const titles = (links: readonly { title: string | null }[]) => links.map(({ title }) => title);

test('loads page after page, and keeps the loaded links when a page fails', async () => {
  const { service, result } = await renderSignedIn(() => useLinks());
  await waitFor(() => expect(result.current.links).toHaveLength(10));

  // The refusal is used up by one request: the next `handleFetchMore` succeeds without anything
  // being lifted.
  service.controls.refuse({ operation: 'getLinks' });
  await act(() => expect(result.current.handleFetchMore()).rejects.toThrow('500'));
  // A failed next page just rejects and leaves `errorLoadingLinks` unset, unlike a failed first
  // page or refetch.
  expect(result.current).toMatchObject({ errorLoadingLinks: undefined, isLastPage: false });
  expect(result.current.links).toHaveLength(10);

  await act(() => result.current.handleFetchMore());
  await waitFor(() => expect(result.current.links).toHaveLength(20));
  await act(() => result.current.handleFetchMore());
  // The last link has an unsupported type, so it has no row.
  await waitFor(() => expect(result.current.links).toHaveLength(22));
  // Counts cached links, not rows: with 22 rows for 23 links, comparing the rows would leave this
  // false forever.
  expect(result.current.isLastPage).toBe(true);
  expect(LinkStore.getState().links.size).toBe(23);
});

test('a failed load is reported until a refetch succeeds', async () => {
  const { service, result } = await renderSignedIn(() => useLinks());
  await waitFor(() => expect(result.current.links).toHaveLength(10));
  service.controls.refuse({ operation: 'getLinks' });
  await act(() => expect(result.current.refetch()).rejects.toThrow('500'));
  await waitFor(() => expect(result.current.errorLoadingLinks).toBeDefined());
  await act(() => result.current.refetch());
  await waitFor(() => expect(result.current.links).toHaveLength(10));
  expect(result.current.errorLoadingLinks).toBeUndefined();
});

test.each([null, { getLinks: null }])('a refresh that returns the data %j fails and keeps the rows', async (data) => {
  const { service, result } = await renderSignedIn(() => useLinks());
  await waitFor(() => expect(result.current.links).toHaveLength(10));
  // Status 200 without a list is the tricky case: read as an empty list, it would wipe the ten
  // rows.
  service.controls.refuse({ operation: 'getLinks', status: 200, body: { data } });
  await act(() => expect(result.current.refetch()).rejects.toThrow(EmptyResponse));
  expect(result.current.errorLoadingLinks).toBeDefined();
  expect(result.current.links).toHaveLength(10);
});

test.each([{ status: 500 }, { status: 200, body: { data: { getLinks: null } } }])(
  'a first load that fails never looks like an empty list: %j',
  async (response) => {
    const { service } = await startSignedIn();
    service.controls.refuse({ operation: 'getLinks', ...response });
    // Each render is recorded, because an empty-looking state could last for just one of them,
    // between loading and the error.
    const rendered: UseLinksResult[] = [];
    await renderHook(() => rendered.push(useLinks()), { wrapper: SignedIn });
    await waitFor(() => expect(rendered.at(-1)?.errorLoadingLinks).toBeDefined());
    // Takes the renders after the last loading one. For loading, loading, error the last index is
    // 1, so the slice starts at 2. If none were loading, -1 + 1 keeps them all.
    const afterLoading = rendered.slice(rendered.findLastIndex(({ isLoadingLinks }) => isLoadingLinks) + 1);
    expect(afterLoading.map(({ errorLoadingLinks }) => errorLoadingLinks)).not.toContain(undefined);
  },
);

test('a prefetch before the user is known and the list share one request', async () => {
  const { service } = await startSignedIn();
  // Keeps the prefetch's request open until the hook has mounted, so that the two overlap.
  // Otherwise the prefetch could finish first, and sharing a running request would go untested.
  const release = service.controls.hold({ operation: 'getLinks' });
  void prefetchLinks(ApolloClientInstance);
  const { result } = await renderHook(() => useLinks(), { wrapper: SignedIn });
  await waitFor(() => expect(result.current.isLoadingLinks).toBe(true));
  release();
  await waitFor(() => expect(result.current.links).toHaveLength(10));
  expect(service.controls.sent({ operation: 'getLinks' })).toHaveLength(1);
});

test('an account switch during the first load shows no error', async () => {
  const { service } = await startSignedIn();
  // This hold is not released, so the first account's request is still pending at the switch.
  service.controls.hold({ operation: 'getLinks' });
  const rendered: UseLinksResult[] = [];
  await renderHook(() => rendered.push(useLinks()), { wrapper: SignedIn });
  await waitFor(() => expect(service.controls.sent({ operation: 'getLinks' })).toHaveLength(1));
  const { user, setUser } = UserStore.getState();
  if (!user?.selectedAccount) throw new Error('The creator has no account');
  const selectedAccount = { ...user.selectedAccount, uuid: 'another' };
  await act(async () => setUser({ ...user, selectedAccount }));
  await waitFor(() => expect(rendered.at(-1)?.links).toHaveLength(10));
  // Looks through all recorded renders, so an error that showed briefly and went away also fails
  // the test.
  expect(rendered.filter(({ errorLoadingLinks }) => errorLoadingLinks)).toEqual([]);
});

test('the active list and the archive share a cache entry, but never show each other’s links', async () => {
  const { service, result } = await renderSignedIn(() => ({
    page: useLinks(),
    archive: useLinks({ status: LinkStatus.Archived }),
  }));
  // A refetch replaces the shared entry with links of its own status. The other hook filters them
  // out and is left with no rows.
  await act(() => result.current.page.refetch());
  await waitFor(() => expect(result.current.page.links).toHaveLength(10));
  expect(result.current.archive.links).toEqual([]);

  // The entry still holds active links when the archive's refetch fails, so the archive must show
  // its error and not those rows.
  service.controls.refuse({ operation: 'getLinks' });
  await act(() => expect(result.current.archive.refetch()).rejects.toThrow('500'));
  expect(result.current.archive.links).toEqual([]);
  expect(result.current.archive.errorLoadingLinks).toBeDefined();

  await act(() => result.current.archive.refetch());
  await waitFor(() => expect(titles(result.current.archive.links)).toContain('Summer market'));
  expect(result.current.page.links).toEqual([]);
});

test('the store is cleared on an account switch and on sign-out', async () => {
  const { result } = await renderSignedIn(() => useLinks());
  await waitFor(() => expect(result.current.links).toHaveLength(10));
  const { user, setUser } = UserStore.getState();
  if (!user?.selectedAccount) throw new Error('The creator has no account');
  const selectedAccount = { ...user.selectedAccount, uuid: 'another' };
  await act(async () => {
    setUser({ ...user, selectedAccount });
    // Checked inside `act`, right after `setUser`: clearing must be synchronous, because once
    // `act` ends the new account's links may already be arriving.
    expect(LinkStore.getState().links.size).toBe(0);
  });
  // The new account's links load automatically.
  await waitFor(() => expect(LinkStore.getState().links.size).toBe(10));
  await act(() => Authentication.logout());
  expect(LinkStore.getState().links.size).toBe(0);
});
