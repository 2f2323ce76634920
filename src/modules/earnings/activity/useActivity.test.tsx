/*
 * Runs the activity hook against a test service and interrupts the loading of a page twice, first
 * by a refetch and then by a change of the filters. After each, the list has to be back at its
 * first 10 sales, and paging on has to reach all 64.
 */
import { act, waitFor } from '@testing-library/react-native';
import { renderSignedIn } from '@test/renderSignedIn';
import { WalletSortMethod } from '../shared/commissionFilters';
import { useRefetchEarnings } from '../shared/useRefetchEarnings';
import { useActivity } from './useActivity';
import { WalletFilterStore } from './WalletFilterStore';

const operation = 'GetCommerceCommissionsByAccountUuid';

test('neither new filters nor a refresh during a page lose, repeat or hold up any commission', async () => {
  const { service, result } = await renderSignedIn(() => ({ ...useActivity(), refetchEarnings: useRefetchEarnings() }));
  const sales = () =>
    result.current.rows.flatMap((row) =>
      'transaction' in row && row.transaction.type !== 'payout' ? [JSON.stringify(row.transaction)] : [],
    );
  // Counts distinct sales, so a page that is added twice can't pass for a new one.
  const shows = (count: number) => waitFor(() => expect(new Set(sales()).size).toBe(count));
  const loadNextPage = () => act(async () => result.current.onNextPage?.());
  await shows(10);
  await loadNextPage();
  await shows(20);

  // This page is asked for before the refetch and answered after it, so its sales must not be
  // added to the fresh list.
  service.controls.hold({ operation });
  const page = result.current.onNextPage?.();
  await act(() => result.current.refetchEarnings());
  await shows(10);
  service.controls.release();
  await act(async () => page);
  await shows(10);

  // The hold lasts to the end of the test, so `unwanted` can settle only through the change of the
  // filters.
  service.controls.hold({ operation });
  const unwanted = result.current.onNextPage?.();
  await act(() => WalletFilterStore.setState({ sortBy: WalletSortMethod.Oldest }));
  await act(async () => unwanted);
  await shows(10);
  for (const count of [20, 30, 40, 50, 60, 64]) {
    await loadNextPage();
    await shows(count);
  }
  expect(sales()).toHaveLength(64);
  service.controls.release();
});
