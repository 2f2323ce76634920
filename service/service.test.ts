/*
 * Tests the service in process, by calling its `fetch` directly without a server. The helpers at
 * the top play the app's part: they open the hosted log-in form, exchange its code for tokens,
 * refresh them and send a GraphQL query. Tests that need only a session skip the form and take
 * tokens from `controls.signIn`. Each test creates its own service, so clocks, faults and sessions
 * do not leak from one to the next.
 */
import { createHash } from 'node:crypto';
import { createService, type Service } from './service.ts';
import { audienceOf, CLIENT_ID, DEFAULT_ORIGIN, settingsFor } from './settings.ts';

const { GRAPHQL_ENDPOINT, AUTH0_DOMAIN } = settingsFor(DEFAULT_ORIGIN);
const CALLBACK = 'http://localhost:8081/';
const VERIFIER = 'a-verifier-that-only-the-app-knows-0123456789';
const FORM = 'application/x-www-form-urlencoded';
/**
 * Selects a user for the controls. It is also spread into inputs that hold more, such as a fault
 * for this user alone.
 */
const maya = { user: 'maya@example.com' };

/**
 * Without a token the spread adds nothing, so the request has no authorization header at all.
 */
const post = (service: Service, url: string, body: unknown, token?: string) =>
  service.fetch(url, {
    method: 'POST',
    headers: { 'content-type': 'application/json', ...(token && { authorization: `Bearer ${token}` }) },
    body: JSON.stringify(body),
  });

/**
 * The operation name `Who` is what the fault controls match on in the tests below.
 */
const fetchUser = (service: Service, token?: string) =>
  post(service, GRAPHQL_ENDPOINT, { operationName: 'Who', query: 'query Who { currentUser { username } }' }, token);

/**
 * Builds a valid authorization request. `changes` replaces or adds single parameters, such as
 * `redirect_uri` or `defaultView`, to test one deviation at a time.
 */
const authorizeUrl = (changes: Record<string, string> = {}) => {
  // The challenge is the SHA-256 hash of the verifier in base64url, as PKCE's S256 method
  // requires. The verifier itself is sent only later, by `exchange`.
  const parameters = {
    client_id: CLIENT_ID,
    redirect_uri: CALLBACK,
    response_type: 'code',
    state: 'state-1',
    audience: audienceOf(DEFAULT_ORIGIN),
    scope: 'profile offline_access',
    code_challenge: createHash('sha256').update(VERIFIER).digest('base64url'),
    code_challenge_method: 'S256',
    ...changes,
  };
  return `${AUTH0_DOMAIN}/authorize?${new URLSearchParams(parameters).toString()}`;
};

/** Submits a form of the hosted pages; returns the response's status, body and redirect URL. */
async function submit(service: Service, form: Record<string, string>, changes?: Record<string, string>) {
  const response = await service.fetch(authorizeUrl(changes), {
    method: 'POST',
    headers: { 'content-type': FORM },
    body: new URLSearchParams(form).toString(),
  });
  // Null when the form was not accepted and the response is a page, so tests can tell the two
  // outcomes apart by `redirectUrl`.
  const location = response.headers.get('location');
  return { status: response.status, page: await response.text(), redirectUrl: location ? new URL(location) : null };
}

const exchange = (service: Service, code: string, verifier = VERIFIER) =>
  post(service, `${AUTH0_DOMAIN}/oauth/token`, {
    grant_type: 'authorization_code',
    client_id: CLIENT_ID,
    code,
    code_verifier: verifier,
    redirect_uri: CALLBACK,
  });

const refresh = (service: Service, refreshToken: string | null) =>
  post(service, `${AUTH0_DOMAIN}/oauth/token`, {
    grant_type: 'refresh_token',
    client_id: CLIENT_ID,
    refresh_token: refreshToken,
  });

describe('signing in', () => {
  it('redirects with the state and a single-use code that needs the PKCE verifier', async () => {
    const service = createService();
    const codeOf = async () => {
      const { redirectUrl } = await submit(service, { creator: maya.user });
      expect(redirectUrl?.searchParams.get('state')).toBe('state-1');
      return redirectUrl?.searchParams.get('code') ?? '';
    };

    // The attempt with the wrong verifier uses up the code: the right verifier is refused
    // afterwards as well. A fresh code is therefore needed for the successful exchange below.
    const stolen = await codeOf();
    expect((await exchange(service, stolen, 'some-other-verifier')).status).toBe(403);
    expect((await exchange(service, stolen)).status).toBe(403);

    const code = await codeOf();
    const tokens = await (await exchange(service, code)).json();
    expect(await (await fetchUser(service, tokens.access_token)).json()).toEqual({
      data: { currentUser: { username: 'mayamakes' } },
    });
    // The same code and verifier worked a moment ago, so this refusal comes from the code being
    // used already.
    expect((await exchange(service, code)).status).toBe(403);
  });

  it('signs up a new user, who can then log in with the password', async () => {
    const service = createService();
    const details = { username: 'new.one', email: 'new@example.com', password: 'long enough' };
    // The username belongs to a seeded user. The form answers 422 without a redirect, and the
    // email stays free for the next sign-up.
    expect(await submit(service, { ...details, username: 'mayamakes' }, { defaultView: 'signUp' })).toMatchObject({
      status: 422,
      redirectUrl: null,
    });
    expect((await submit(service, details, { defaultView: 'signUp' })).redirectUrl).not.toBeNull();
    // The same details without `defaultView` go to the log-in form, which accepts them because the
    // sign-up before has stored the user.
    expect((await submit(service, details)).redirectUrl).not.toBeNull();
    expect((await submit(service, { ...details, password: 'guessed it' })).status).toBe(422);
  });

  // A web address needs a loopback host, on whichever port: a name that merely starts with
  // `localhost` fails. An app's own scheme needs a loopback host too, and its path must repeat the
  // scheme, so `com.some.app` with `com.other.app` in the path is refused.
  it.each([
    ['https://elsewhere.example/', false],
    ['http://localhost.elsewhere.example/', false],
    ['http://127.0.0.1:19006/', true],
    ['com.some.app://127.0.0.1:4300/ios/com.some.app/callback', true],
    ['com.some.app://127.0.0.1:4300/ios/com.other.app/callback', false],
    ['com.some.app://elsewhere.example/ios/com.some.app/callback', false],
  ])('sends a code to %s: %s', async (redirect_uri, isAllowed) => {
    const { status, redirectUrl } = await submit(createService(), { creator: maya.user }, { redirect_uri });
    // An accepted address gets a 303 redirect with a code. A refused one gets a 400 and no code,
    // so nothing is sent to the address in question.
    expect(status).toBe(isAllowed ? 303 : 400);
    expect(redirectUrl?.searchParams.has('code') ?? false).toBe(isAllowed);
  });

  it('escapes user input', async () => {
    // The input starts by closing an attribute and its tag, so it would become a real script
    // element if the page repeated it unescaped. The check also relies on the page having no plain
    // `<script>` tag of its own.
    const { page } = await submit(createService(), { email: '"><script>alert(1)</script>', password: 'x' });
    expect(page).not.toContain('<script>');
  });
});

describe('tokens', () => {
  it('refuses requests without a valid one, in the form that the app looks for', async () => {
    const service = createService();
    const { accessToken } = service.controls.signIn(maya);
    const refusal = async (token?: string) => {
      const response = await fetchUser(service, token);
      return [response.status, await response.json()];
    };
    expect(await refusal()).toEqual([401, { code: 401, message: 'JWT Token not found' }]);
    // The token is well formed but comes from another instance. Each service accepts only tokens
    // that it issued itself.
    expect(await refusal(createService().controls.signIn(maya).accessToken)).toEqual([
      401,
      { code: 401, message: 'Invalid JWT Token' },
    ]);
    // Moves the service's clock by a day, 86,400,000 milliseconds. The token outlives that, so the
    // refusal that follows is due to `expireAccessTokens` and not to the clock.
    service.controls.setClock({ advance: 24 * 60 * 60 * 1000 });
    expect((await fetchUser(service, accessToken)).status).toBe(200);
    service.controls.expireAccessTokens(maya);
    expect(await refusal(accessToken)).toEqual([401, { code: 401, message: 'Expired JWT Token' }]);
  });

  it("follows one user's own rules without touching another's", async () => {
    const service = createService();
    // A lifetime of 0 seconds means that the token has expired as soon as it is issued. The rule
    // names one user, so the other still gets a working token.
    service.controls.setTokenRules({ ...maya, accessTokenSeconds: 0 });
    const statusFor = async (user: string) =>
      (await fetchUser(service, service.controls.signIn({ user }).accessToken)).status;
    expect([await statusFor(maya.user), await statusFor('theo@example.com')]).toEqual([401, 200]);
  });

  it('refreshes until it is revoked, and revokes the grant when a rotated token is reused', async () => {
    const service = createService();
    const { refreshToken } = service.controls.signIn(maya);
    expect((await refresh(service, refreshToken)).status).toBe(200);
    service.controls.revokeRefreshTokens(maya);
    // Sends the same refresh token that worked two lines earlier, so only the revocation can
    // explain the refusal.
    const refused = await refresh(service, refreshToken);
    expect([refused.status, (await refused.json()).error]).toEqual([403, 'invalid_grant']);

    // With rotation on, each refresh returns a new refresh token and retires the one sent.
    service.controls.setTokenRules({ rotatesRefreshTokens: true });
    const first = service.controls.signIn(maya).refreshToken;
    const second = (await (await refresh(service, first)).json()).refresh_token;
    // The order matters: reusing the retired first token revokes the whole grant, which is why the
    // second token, never used before, fails on the next line.
    expect((await refresh(service, first)).status).toBe(403);
    expect((await refresh(service, second)).status).toBe(403);
  });
});

describe('controls', () => {
  it('holds, refuses and breaks only the matching requests', async () => {
    const service = createService();
    const { accessToken } = service.controls.signIn(maya);
    // Holds the next matching request until the returned function is called.
    const release = service.controls.hold({ operation: 'Who' });
    const held = jest.fn();
    const response = fetchUser(service, accessToken).then(held);
    // An identical request gets its response while the first still waits, which shows that the
    // hold takes one request and not all that match.
    await fetchUser(service, accessToken);
    expect(held).not.toHaveBeenCalled();
    release();
    await response;

    // The fault names a user, so the request without a token passes it by and gets its usual 401.
    // The fault stays pending for the first request of that user, which gets the 503, and is used
    // up after that.
    service.controls.refuse({ operation: 'Who', ...maya, status: 503 });
    expect((await fetchUser(service)).status).toBe(401);
    expect((await fetchUser(service, accessToken)).status).toBe(503);
    expect((await fetchUser(service, accessToken)).status).toBe(200);

    // `*` matches every operation. With `network` the call rejects, as a failed `fetch` does, and
    // does not resolve to an error status.
    service.controls.refuse({ operation: '*', network: true });
    await expect(fetchUser(service, accessToken)).rejects.toThrow('Network request failed');
  });

  it('runs the control page’s buttons, even while the network is offline', async () => {
    const service = createService();
    const { accessToken } = service.controls.signIn(maya);
    const url = `${DEFAULT_ORIGIN}/_control`;
    // Presses a button as a browser would: loads the page, finds the button by its label and posts
    // its `do` value with the typed fields. Quotes are the only escaped characters it decodes,
    // which suffices for the buttons pressed here. A label that is not on the page gives an empty
    // value.
    const press = async (label: string, typed = {}) => {
      const page = await (await service.fetch(url)).text();
      const value = new RegExp(`value="([^"]+)"[^>]*>${label}<`).exec(page)?.[1]?.replaceAll('&#34;', '"') ?? '';
      const body = new URLSearchParams({ do: value, ...typed }).toString();
      await service.fetch(url, { method: 'POST', headers: { 'content-type': FORM }, body });
    };
    await press('Offline');
    await expect(fetchUser(service, accessToken)).rejects.toThrow('Network request failed');
    // This works only because the control page stays reachable while every other request fails;
    // otherwise nothing could end the offline state.
    await press('Normal');
    // Types the operation into the row's field. The button itself sends no status, so the refusal
    // has the default, 500.
    await press('is refused', { operation: 'Who' });
    expect((await fetchUser(service, accessToken)).status).toBe(500);
    expect((await fetchUser(service, accessToken)).status).toBe(200);
  });

  it('isolates instances, and clears all state on reset', async () => {
    const [one, other] = [createService(), createService()];
    const { accessToken } = one.controls.signIn(maya);
    one.controls.setFlags({ gates: { mobile_store_enabled: false } });
    const flagOf = async (service: Service) => {
      const response = await post(
        service,
        `${DEFAULT_ORIGIN}/flags/v1/initialize?k=${settingsFor('').STATSIG_API_KEY}`,
        {},
      );
      return (await response.json()).feature_gates.mobile_store_enabled.value;
    };
    expect([await flagOf(one), await flagOf(other)]).toEqual([false, true]);
    // One entry each, from the flag request. Neither the other instance's request nor calls to the
    // controls show up in a journal.
    expect([one.controls.sent().length, other.controls.sent().length]).toEqual([1, 1]);
    // Brings back the seeded flag and also drops the sessions, so a token from before the reset is
    // refused.
    one.controls.reset();
    expect(await flagOf(one)).toBe(true);
    expect((await fetchUser(one, accessToken)).status).toBe(401);
  });

  it('logs requests, without tokens and passwords', async () => {
    const service = createService();
    const { accessToken } = service.controls.signIn(maya);
    await post(service, settingsFor(DEFAULT_ORIGIN).INGRESS_API_ENDPOINT, { eventType: 'AppOpened' });
    await submit(service, { email: 'a@example.com', password: 'my-secret' });
    await fetchUser(service, accessToken);
    // Requests that are not GraphQL go by their method and path as the operation.
    expect(service.controls.sent({ operation: 'POST /sink/ingress' })).toMatchObject([
      { body: { eventType: 'AppOpened' }, status: 202 },
    ]);
    // Searches the whole journal as text, so a secret would be found in whichever field it was
    // stored.
    const record = JSON.stringify(service.controls.sent());
    expect(record).not.toContain('my-secret');
    expect(record).not.toContain(accessToken);
  });
});
