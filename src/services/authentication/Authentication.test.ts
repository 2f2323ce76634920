/*
 * Runs sign-in, token refresh and log-out through the real store, encryption and Apollo client
 * against a simulated service. Each test starts signed out with a new service, then steers it
 * through `service.controls`: `hold` keeps a response back until the returned function is called,
 * and other controls refuse requests or expire and revoke tokens. Most outcomes are read from
 * `isAuthenticated` and from the number of calls to the token endpoint, because `login` and
 * `logout` report errors instead of throwing them.
 */
import { openAuthSessionAsync } from 'expo-web-browser';
import { GetLinksDocument, GetUserDocument, SwitchAccountDocument } from '@/api/generated/operations';
import { sessionEnded } from '@/core/session/events';
import { credentials } from '@/platform/credentials';
import { signIn, startService } from '@test/service';
import { ApolloClientInstance } from '../graphql/ApolloClient';
import { authorizedFetch } from '../uploads/authorizedFetch';
import { Authentication } from './Authentication';
import { AuthTokenStore } from './AuthTokenStore';
import { TokenStorage } from './TokenStorage';

jest.mock('expo-web-browser', () => ({ openAuthSessionAsync: jest.fn() }));

/**
 * The module object itself, so that a test can replace its `platform` property.
 */
const device = jest.requireActual<{ platform: string }>('@/platform/device');

const user = 'maya@example.com';
const TOKEN_CALLS = 'POST /identity/oauth/token';

let service: ReturnType<typeof startService>;
beforeEach(async () => {
  // The tokens live in module state that outlasts a test. Logging out clears them and, through
  // `sessionEnded`, the Apollo cache too.
  await Authentication.logout();
  service = startService();
});

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/**
 * Lets pending promise callbacks run, so that a request gets under way before the test's next
 * step.
 */
const flushPromises = () => new Promise(setImmediate);
/**
 * `network-only` makes the query need a token each time, where a cached answer would bypass the
 * code under test.
 */
const fetchUser = () =>
  ApolloClientInstance.query({ query: GetUserDocument, variables: { platform: 'ios' }, fetchPolicy: 'network-only' });
const tokenCalls = () => service.controls.sent({ operation: TOKEN_CALLS }).length;
const signInExpired = async () => {
  // A lifetime of -60 puts `exp` a minute before the time of issue, so the first request has to
  // refresh. The rule then returns to 900, or the refreshed token would be expired as well.
  service.controls.setTokenRules({ accessTokenSeconds: -60 });
  await signIn(service);
  service.controls.setTokenRules({ accessTokenSeconds: 900 });
};

/** Simulates the browser session: picks a creator on the log-in page and returns the redirect to the app. */
const pickCreator = (change: (callback: URL) => void = () => undefined) =>
  jest.mocked(openAuthSessionAsync).mockImplementation(async (url) => {
    const headers = { 'Content-Type': 'application/x-www-form-urlencoded' };
    const body = `creator=${encodeURIComponent(user)}`;
    const response = await service.fetch(new Request(url, { method: 'POST', headers, body }));
    const callback = new URL(response.headers.get('location') ?? '');
    // Lets a test alter the callback before the app sees it.
    change(callback);
    return { type: 'success', url: callback.href };
  });

test('signs in through the hosted log-in and keeps the tokens encrypted for the next run', async () => {
  pickCreator();
  await Authentication.login('en-US');
  expect(jest.mocked(openAuthSessionAsync).mock.lastCall?.[0]).toContain('prompt=login');
  expect((await fetchUser()).data?.currentUser).toMatchObject({ email: user });
  const tokens = AuthTokenStore.getTokens();
  expect(await TokenStorage.accessToken.get()).toBe(tokens?.accessToken);
  // Reads the credential store again, as the next start of the app does.
  expect(await AuthTokenStore.initialise()).toEqual(tokens);
});

test('stays signed out after the callback of another log-in, and after a closed page', async () => {
  pickCreator((callback) => callback.searchParams.set('state', 'of-somebody-else'));
  await Authentication.login('en-US');
  jest.mocked(openAuthSessionAsync).mockResolvedValue({ type: 'dismiss' } as never);
  await Authentication.login('en-US');
  expect(Authentication.isAuthenticated()).toBe(false);
  // A wrong `state` and a closed page both make `authorise` throw before it exchanges a code for
  // tokens.
  expect(tokenCalls()).toBe(0);
});

test('one refresh serves all requests that find the token expired, and its new refresh token is kept', async () => {
  service.controls.setTokenRules({ rotatesRefreshTokens: true });
  await signInExpired();
  const before = AuthTokenStore.getTokens();
  const responses = await Promise.all([
    fetchUser(),
    ApolloClientInstance.query({ query: GetLinksDocument, variables: {}, fetchPolicy: 'network-only' }),
  ]);
  expect(responses.every(({ data }) => data)).toBe(true);
  // Both requests find the same refresh token in `refreshing` and share its renewal. `signIn` adds
  // nothing to this count, so 1 means one refresh.
  expect(tokenCalls()).toBe(1);
  expect(AuthTokenStore.getTokens()?.refreshToken).not.toBe(before?.refreshToken);
});

test.each([
  ['a refused refresh token ends the session', undefined, false],
  ['a broken connection keeps it', { network: true }, true],
  ['a server error keeps it', { status: 500 }, true],
  ['another refusal keeps it', { status: 429, body: { error: 'too_many_requests' } }, true],
])('%s', async (_, fault, staysSignedIn) => {
  // Only a `Refused` with the reason "invalid_grant" ends the session. The 429 also becomes a
  // `Refused`, but with another reason, so `renew` rethrows it and keeps the tokens.
  await signInExpired();
  if (fault) service.controls.refuse({ operation: TOKEN_CALLS, ...fault });
  else service.controls.revokeRefreshTokens({ user });
  await expect(fetchUser()).rejects.toThrow();
  expect(Authentication.isAuthenticated()).toBe(staysSignedIn);
  // The access token is still expired, so this request starts a second refresh, which the single
  // fault no longer hits.
  if (staysSignedIn) expect((await fetchUser()).data).toBeDefined();
});

test('start-up waits two seconds for a refresh at most; requests go on waiting for it', async () => {
  await signInExpired();
  const release = service.controls.hold({ operation: TOKEN_CALLS });
  // These two stay real, so that work which yields through them goes on while the test moves the
  // clock.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });
  const started = jest.fn();
  // Not awaited, because it cannot finish until the test advances the time.
  void Authentication.initialise().then(started);
  await jest.advanceTimersByTimeAsync(1999);
  expect(started).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(started).toHaveBeenCalled();
  // `waitAtMost` gave up waiting but did not stop the refresh, so this request joins the one that
  // is still pending.
  const response = fetchUser();
  release();
  expect((await response).data?.currentUser).toMatchObject({ email: user });
  expect(tokenCalls()).toBe(1);
});

test('a refresh that times out fails the waiting requests, and the next request tries again', async () => {
  await signInExpired();
  service.controls.hold({ operation: TOKEN_CALLS });
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });
  // The handler is attached at once, because the promise rejects while the timers advance, before
  // the test awaits it.
  const outcome = fetchUser().catch((error: unknown) => error);
  // One millisecond past the 30,000 of `TOKEN_TIMEOUT_MS`.
  await jest.advanceTimersByTimeAsync(30_001);
  expect(await outcome).toMatchObject({ kind: 'timeout' });
  jest.useRealTimers();
  // The failed renewal has removed itself from `refreshing`, or this request would receive the
  // same rejection.
  expect((await fetchUser()).data).toBeDefined();
});

test('a new refresh token is used even when the credential store fails to persist it', async () => {
  service.controls.setTokenRules({ rotatesRefreshTokens: true });
  await signInExpired();
  // Set after the sign-in, which has to store its tokens. `renewTokens` fills the memory before it
  // persists, so the second request finds a valid token there and needs no refresh.
  jest.spyOn(TokenStorage.accessToken, 'set').mockRejectedValue(new Error('locked'));
  await fetchUser();
  expect((await fetchUser()).data).toBeDefined();
  expect(tokenCalls()).toBe(1);
});

test.each([
  ['that the user chose is cancelled', { cancellable: true }, true],
  ['for any other reason completes', {}, false],
])("when Android's browser step is closed, a log-out %s", async (_, options, staysSignedIn) => {
  await signIn(service);
  // On other platforms `AuthClient.logout` returns before it opens a browser.
  jest.replaceProperty(device, 'platform', 'android');
  const open = jest.mocked(openAuthSessionAsync).mockResolvedValue({ type: 'dismiss' } as never);
  // With `cancellable` the browser step comes first and its `Cancelled` stops the log-out. Without
  // it the session has already ended by then.
  await Authentication.logout(options);
  expect(open.mock.lastCall?.[0]).toContain('/v2/logout?');
  expect(Authentication.isAuthenticated()).toBe(staysSignedIn);
});

test("reads the tokens that an earlier version stored in OpenSSL's format", async () => {
  // The quotes are part of the stored value, and `get` strips them. The text can be read only
  // under the passphrase that encrypted it, so another passphrase in the test configuration breaks
  // this test.
  await credentials.set('RefreshToken_v1', '"U2QnfGApB6/R0rSlPvCph+qbr9euh2EZgpgBbXUHrk8="');
  expect(await TokenStorage.refreshToken.get()).toBe('a refresh token');
});

test('a refresh that ends after the log-out does not sign the user in again', async () => {
  await signInExpired();
  const release = service.controls.hold({ operation: TOKEN_CALLS });
  const response = fetchUser().catch(() => undefined);
  // The refresh must be under way before the log-out, or the request would find no tokens and
  // start none.
  await flushPromises();
  await Authentication.logout();
  release();
  await response;
  expect(Authentication.isAuthenticated()).toBe(false);
  expect(await TokenStorage.refreshToken.get()).toBeNull();
});

test('a token that the service refuses too early, as a slow clock has it, costs one refresh and no request', async () => {
  service.controls.setTokenRules({ rotatesRefreshTokens: true });
  await signIn(service);
  // The phone still takes the token for valid, so the requests go out and the refusal leads to
  // `replaceAccessToken`.
  service.controls.expireAccessTokens({ user });
  // This query learns of its refusal after the others have refreshed. The stored access token then
  // differs from the refused one and is used as it is, without a second refresh.
  const release = service.controls.hold({ operation: 'getLinks' });
  const late = ApolloClientInstance.query({ query: GetLinksDocument, variables: {}, fetchPolicy: 'network-only' });
  const responses = await Promise.all([fetchUser(), fetchUser(), authorizedFetch()]);
  expect(responses.map((response) => ('data' in response ? Boolean(response.data) : response.status))).toEqual([
    true,
    true,
    400, // of the gateway, for a request without a query
  ]);
  release();
  expect((await late).data).toBeDefined();
  expect(tokenCalls()).toBe(1);
});

test('a new token that is refused too fails the request, but neither loops nor ends the session', async () => {
  await signIn(service);
  // Two refusals cover the first attempt and the one with the new token. The third request, below,
  // gets through.
  service.controls.refuse({ operation: 'GetUser', status: 401, body: { code: 401 }, times: 2 });
  await expect(fetchUser()).rejects.toMatchObject({ statusCode: 401 });
  expect(tokenCalls()).toBe(1);
  expect((await fetchUser()).data).toBeDefined();
});

test('a change is not sent again by whoever signs in while its token is refreshed', async () => {
  await signIn(service);
  service.controls.expireAccessTokens({ user });
  const release = service.controls.hold({ operation: 'switchAccount' });
  const change = ApolloClientInstance.mutate({ mutation: SwitchAccountDocument, variables: { id: 1 } });
  await flushPromises();
  await Authentication.logout();
  await signIn(service, 'theo@example.com');
  release();
  await expect(change).rejects.toThrow('');
  // The change went out once with the first user's token and was not repeated with the second
  // user's.
  expect(service.controls.sent({ operation: 'switchAccount' })).toHaveLength(1);
});

test('a refused refresh ends the session once and empties everything, also when a part of it fails', async () => {
  const emptied = jest.fn();
  const unsubscribes = [
    sessionEnded.register(() => Promise.reject(new Error('no room'))),
    sessionEnded.register(emptied),
  ];
  await signIn(service);
  // Fills the cache, so that finding it empty later proves something.
  await fetchUser();
  service.controls.expireAccessTokens({ user });
  service.controls.revokeRefreshTokens({ user });
  await Promise.allSettled([fetchUser(), fetchUser()]);
  await flushPromises();
  expect(Authentication.isAuthenticated()).toBe(false);
  expect(emptied).toHaveBeenCalledTimes(1);
  expect(ApolloClientInstance.cache.extract()).toEqual({});
  // `sessionEnded` is shared by all tests, and the log-out before each one would call these
  // listeners again.
  for (const unsubscribe of unsubscribes) unsubscribe();
});

test('a response from an ended session never reaches the cache', async () => {
  await signIn(service);
  const release = service.controls.hold({ operation: 'GetUser' });
  const late = fetchUser();
  await flushPromises();
  await Authentication.logout();
  await signIn(service, 'theo@example.com');
  release();
  await expect(late).rejects.toThrow();
  // The second user has not queried anything, so an entry here could come only from the late
  // response.
  expect(ApolloClientInstance.cache.extract()).toEqual({});
});
