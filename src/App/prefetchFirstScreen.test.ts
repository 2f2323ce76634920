/*
 * Runs the prefetch against the test service and compares the GraphQL operations that arrived
 * there. The tests cover the different kinds of user, a sign-out in mid-request and the stored
 * hint about the account. Each test starts from `startSignedIn` and changes the service or the
 * session before it prefetches.
 */
import { waitFor } from '@testing-library/react-native';
import { UserStore } from '@/core/user/UserStore';
import { Authentication } from '@/services/authentication/Authentication';
import { ApolloClientInstance } from '@/services/graphql/ApolloClient';
import { startSignedIn } from '@test/renderSignedIn';
import { signedInUser } from '@test/service';
import type { Service } from '../../service/service';
import { prefetchFirstScreen, trackWhetherUserHasAccount } from './prefetchFirstScreen';

// The first prefetch has Jest transform the tabs' code.
jest.setTimeout(60_000);

/**
 * Keeps order and repeats, so an exact comparison also notices a request that is sent twice.
 */
const queriesTo = ({ controls }: Service) =>
  controls.sent().flatMap(({ path, operation }) => (path.endsWith('/graphql') ? [operation] : []));

/**
 * Changes the service's own record, so the session stays valid and the next GetUser answers
 * without an account.
 */
function removeAccount({ controls }: Service): void {
  const user = controls.world.people.userByEmail('maya@example.com');
  if (user) Object.assign(user, { accounts: [], selectedAccount: null });
}

// The last column is the exact sequence. Without a loaded account, getLinks must not follow
// GetUser.
test.each<[string, (service: Service) => unknown, string[]]>([
  ['a creator', () => undefined, ['GetUser', 'getLinks']],
  ['nobody', () => Authentication.logout(), []],
  ['a user who has no account yet', removeAccount, ['GetUser']],
  ['a user who fails to load', ({ controls }) => controls.refuse({ operation: 'GetUser' }), ['GetUser']],
  ['a list that fails to load', ({ controls }) => controls.refuse({ operation: 'getLinks' }), ['GetUser', 'getLinks']],
])('for %s it requests no more than can be shown, and resolves', async (_, arrange, queries) => {
  const { service, toasts } = await startSignedIn();
  await arrange(service);
  await prefetchFirstScreen();
  expect([queriesTo(service), toasts]).toEqual([queries, []]);
});

test.each(['GetUser', 'getLinks'])('a sign-out during %s leaves nothing in the cache', async (operation) => {
  const { service } = await startSignedIn();
  // Holding the answer puts the sign-out between request and response, so the late answer arrives
  // in a session that has ended.
  const release = service.controls.hold({ operation });
  const prefetching = prefetchFirstScreen();
  await waitFor(() => expect(queriesTo(service)).toContain(operation));
  await Authentication.logout();
  release();
  await prefetching;
  // After a held GetUser, this also shows that no getLinks followed.
  expect(queriesTo(service).at(-1)).toBe(operation);
  expect(ApolloClientInstance.extract()).toEqual({});
});

test('the links of a user who is known to have an account do not wait for the user; those of the next user do', async () => {
  trackWhetherUserHasAccount();
  const { service } = await startSignedIn();
  UserStore.getState().setUser(await signedInUser(service));
  await ApolloClientInstance.clearStore(); // as after a restart
  // This answer is never released, so the prefetch can resolve only if the links don't wait for
  // it.
  service.controls.hold({ operation: 'GetUser' });
  await prefetchFirstScreen();
  // The first GetUser was sent before the prefetch, to fill the user store.
  expect(queriesTo(service)).toEqual(['GetUser', 'GetUser', 'getLinks']);

  const next = await startSignedIn();
  removeAccount(next.service);
  await prefetchFirstScreen();
  expect(queriesTo(next.service)).toEqual(['GetUser']);
});
