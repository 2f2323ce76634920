/*
 * Checks the wallet through GraphQL calls, each test creating its own service. The first test
 * walks from no wallet to an active one, the second sets states through `service.controls`, and
 * the third compares lists of commissions with one another instead of with fixed amounts.
 */
import { createService } from '../../service.ts';
import { DEFAULT_ORIGIN, settingsFor } from '../../settings.ts';
import { callerOf } from '../../testing/caller.ts';

const WALLET = `query ($accountUuid: String!) { getCommerceWallet(accountUuid: $accountUuid) {
  balances { amount } connection { __typename ... on PendingWalletConnection { onboardingUrl } }
} }`;

it('has no wallet until one is set up, and an active one after the payout provider’s onboarding', async () => {
  const service = createService();
  const theo = callerOf(service, 'theo@example.com');
  const accountUuid = (await theo.account()).uuid;
  // A wallet that was never set up is an error, not an empty result; `connectionOf` throws it
  // before any balance is summed.
  await expect(theo.graphql(WALLET, { accountUuid })).rejects.toThrow('NOT_FOUND');
  await theo.graphql(
    'mutation ($accountUuid: String!) { onboardCommerceWallet(accountUuid: $accountUuid) { accountUuid } }',
    { accountUuid },
  );
  const { connection } = (await theo.graphql(WALLET, { accountUuid })).getCommerceWallet;
  expect(connection.__typename).toBe('PendingWalletConnection');
  // Opening this URL is what turns the wallet from pending to active, so the query below has to
  // come after it.
  const { headers } = await service.fetch(`${connection.onboardingUrl}/done`);
  // The app closes its browser there.
  expect(headers.get('location')).toBe(settingsFor(DEFAULT_ORIGIN).PROFILE_ENDPOINT);
  expect((await theo.graphql(WALLET, { accountUuid })).getCommerceWallet.connection).toEqual({
    __typename: 'ActiveWalletConnection',
  });
});

it('has a wallet in the state that was set, for one creator only', async () => {
  const service = createService();
  const [maya, theo] = [callerOf(service, 'maya@example.com'), callerOf(service, 'theo@example.com')];
  const { uuid: accountUuid } = await maya.account();
  service.controls.setWallet({ user: 'maya@example.com', state: 'unconnected' });
  // Here the wallet exists and only its connection is null, unlike a missing wallet, which rejects
  // the query.
  expect((await maya.graphql(WALLET, { accountUuid })).getCommerceWallet.connection).toBeNull();
  service.controls.setWallet({ user: 'maya@example.com', state: 'restricted' });
  const { connection } = (await maya.graphql(WALLET, { accountUuid })).getCommerceWallet;
  expect(connection).toEqual({ __typename: 'RestrictedWalletConnection' });
  // Setting the state for one user must leave the other's wallet missing, as it starts.
  await expect(theo.graphql(WALLET, { accountUuid: (await theo.account()).uuid })).rejects.toThrow('NOT_FOUND');
});

it('filters, paginates, sorts and sums commissions', async () => {
  const maya = callerOf(createService(), 'maya@example.com');
  const accountUuid = (await maya.account()).uuid;
  const fetchCommissions = async (variables: object) =>
    (
      await maya.graphql(
        `query ($accountUuid: String!, $statuses: [CommissionRecordStatus!], $skip: Int, $limit: Int, $order: Order) {
          getCommerceCommissionsByAccountUuid(accountUuid: $accountUuid, statuses: $statuses, skip: $skip, limit: $limit, order: $order) {
            total summary { displayValue } records { productId displayValue status }
          }
        }`,
        { accountUuid, ...variables },
      )
    ).getCommerceCommissionsByAccountUuid;
  const valuesOf = ({ records }: { records: { displayValue: number }[] }) =>
    records.map(({ displayValue }) => displayValue);

  // 100 is the largest limit the query accepts and is above the 64 sales that a creator can have
  // at most, so `all` holds every record and can serve as the reference below.
  const all = await fetchCommissions({ limit: 100, order: 'VALUE_DESC' });
  const values = valuesOf(all);
  expect(values).toEqual(values.toSorted((one, other) => other - one));
  expect(all.summary.displayValue).toBe(values.reduce((sum, value) => sum + value, 0));
  // Without a limit a page has 10 records, so skipping 10 must give positions 10 to 19 of the full
  // list.
  expect(valuesOf(await fetchCommissions({ skip: 10, order: 'VALUE_DESC' }))).toEqual(values.slice(10, 20));

  const pending = await fetchCommissions({ statuses: ['PENDING', 'LOCKED'], limit: 100 });
  const isPending = ({ status }: { status: string }) => status === 'PENDING' || status === 'LOCKED';
  // `total` counts the matches before paging, so it must equal a count made over the unfiltered
  // list.
  expect(pending.total).toBe(all.records.filter(isPending).length);
  // The balance is what may be paid out now.
  const payable = valuesOf(await fetchCommissions({ statuses: ['APPROVED'], limit: 100 })).reduce(
    (sum, value) => sum + value,
    0,
  );
  expect((await maya.graphql(WALLET, { accountUuid })).getCommerceWallet.balances).toEqual([{ amount: payable }]);
});
