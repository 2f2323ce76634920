/*
 * Runs the earnings hooks against the test service and checks how they share the Apollo cache. The
 * cases cover a wallet that appears late, a refresh that fails halfway, cached pages of other
 * filters, and paging while the commissions change. They steer the service through its controls
 * and then wait for what the hooks show.
 */
import { act, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { OnboardCommerceWalletDocument } from '@/api/generated/operations';
import { selectedAccountUuid } from '@/core/user/selectedAccount';
import { ApolloClientInstance } from '@/services/graphql/ApolloClient';
import { renderSignedIn } from '@test/renderSignedIn';
import { WalletSortMethod } from './commissionFilters';
import { useGetCommerceCommissionsByAccountUuid } from './useGetCommerceCommissionsByAccountUuid';
import { useRefetchEarnings } from './useRefetchEarnings';
import { useWalletBalance } from './useWalletBalance';

it('finds a wallet that has been set up in the meantime', async () => {
  const { result } = await renderSignedIn(
    () => ({ wallet: useWalletBalance(), refetchEarnings: useRefetchEarnings() }),
    'theo@example.com',
  );
  await waitFor(() => expect(result.current.wallet.walletNotFound).toBe(true));
  // Resolves although there is still no wallet, because the queue's refetch swallows a not-found
  // error; any other error would reject here.
  await act(() => result.current.refetchEarnings());

  const variables = { accountUuid: selectedAccountUuid() };
  // Sent straight through the client, without the cache update of the onboarding hook, so that the
  // refetch below has to find the wallet by itself.
  await act(() => ApolloClientInstance.mutate({ mutation: OnboardCommerceWalletDocument, variables }));
  await act(() => result.current.refetchEarnings());
  await waitFor(() => expect(result.current.wallet.connection?.status).toBe('pending'));
  expect(result.current.wallet.walletNotFound).toBe(false);
});

it('changes no figure until all have been read again', async () => {
  const { service, result } = await renderSignedIn(() => ({
    wallet: useWalletBalance(),
    total: useGetCommerceCommissionsByAccountUuid().total,
    refetchEarnings: useRefetchEarnings(),
  }));
  const showsConnection = (status: string) =>
    waitFor(() => expect(result.current.wallet.connection?.status).toBe(status));
  await waitFor(() => expect(result.current.total).toBeGreaterThan(0));
  await showsConnection('active');

  service.controls.setWallet({ state: 'disabled' });
  // The wallet request can succeed with "disabled" while the commissions fail. The refetch awaits
  // both before it writes, so the rejection leaves "active" on screen.
  service.controls.refuse({ operation: 'GetCommerceCommissionsByAccountUuid' });
  await act(() => expect(result.current.refetchEarnings()).rejects.toThrow());
  await showsConnection('active');
  await act(() => result.current.refetchEarnings());
  await showsConnection('disabled');
});

it('loads commissions anew for filters that were used before a refresh', async () => {
  const { service, result } = await renderSignedIn(() => {
    const [sortMethod, sortBy] = useState<WalletSortMethod>(WalletSortMethod.Newest);
    return { ...useGetCommerceCommissionsByAccountUuid({ sortMethod }), sortBy, refetchEarnings: useRefetchEarnings() };
  });
  // Switches the sort order, waits for a page of ten and returns how many requests that took. Zero
  // means that the cache answered.
  const requestsFor = async (sortMethod: WalletSortMethod) => {
    const operation = 'GetCommerceCommissionsByAccountUuid';
    const before = service.controls.sent({ operation }).length;
    await act(() => result.current.sortBy(sortMethod));
    await waitFor(() => expect(result.current.commissions).toHaveLength(10));
    return service.controls.sent({ operation }).length - before;
  };
  // Its count is ignored: the call just makes sure that the first page is there before the
  // counting starts.
  await requestsFor(WalletSortMethod.Newest);
  expect(await requestsFor(WalletSortMethod.Oldest)).toBe(1);
  expect(await requestsFor(WalletSortMethod.Newest)).toBe(0);
  await act(() => result.current.refetchEarnings());
  // The refresh reads again what is on screen, here the newest first, and evicts the other orders.
  // Coming back to the oldest therefore costs one request again.
  expect(await requestsFor(WalletSortMethod.Oldest)).toBe(1);
});

it('loads each commission once, and starts again if they have changed in the meantime', async () => {
  const { service, result } = await renderSignedIn(() => useGetCommerceCommissionsByAccountUuid());
  const shows = (count: number) => waitFor(() => expect(result.current.commissions).toHaveLength(count));
  const loadNextPage = () => act(async () => result.current.onNextPage?.());
  await shows(10);
  await loadNextPage();
  await shows(20);

  // A well-formed page whose total of 1 differs from the 64 of the first page. That mismatch makes
  // the hook refetch from the start, which brings the list back from 20 to 10.
  const changed = { __typename: 'GetCommerceCommissionsByAccountUuidResult', total: 1, records: [] };
  const body = { data: { getCommerceCommissionsByAccountUuid: { ...changed, limit: 10, summary: null } } };
  service.controls.refuse({ operation: 'GetCommerceCommissionsByAccountUuid', status: 200, body });
  await loadNextPage();
  await shows(10);

  // Pages of ten lead to 60, and the last one adds the remaining 4.
  for (const count of [20, 30, 40, 50, 60, 64]) {
    await loadNextPage();
    await shows(count);
  }
  const sales = result.current.commissions?.map(({ productId, displayDate }) => `${productId} ${displayDate}`);
  // Product and date together tell the sales apart, so a page loaded twice would make the set
  // smaller than 64.
  expect(new Set(sales).size).toBe(64);
  expect(result.current.onNextPage).toBeUndefined();
});
