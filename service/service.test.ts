import { createHash } from 'node:crypto';
import { createService, type Service } from './service.ts';
import { audienceOf, CLIENT_ID, DEFAULT_ORIGIN, settingsFor } from './settings.ts';

const { GRAPHQL_ENDPOINT, AUTH0_DOMAIN } = settingsFor(DEFAULT_ORIGIN);
const CALLBACK = 'http://localhost:8081/';
const VERIFIER = 'a-verifier-that-only-the-app-knows-0123456789';
const FORM = 'application/x-www-form-urlencoded';
const maya = { user: 'maya@example.com' };

const post = (service: Service, address: string, body: unknown, token?: string) =>
  service.fetch(address, {
    method: 'POST',
    headers: { 'content-type': 'application/json', ...(token && { authorization: `Bearer ${token}` }) },
    body: JSON.stringify(body),
  });

const askWho = (service: Service, token?: string) =>
  post(service, GRAPHQL_ENDPOINT, { operationName: 'Who', query: 'query Who { currentUser { username } }' }, token);

const authorizeAddress = (changes: Record<string, string> = {}) => {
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

/** Fills in a form of the hosted pages; gives the answer's status and where it leads. */
async function submit(service: Service, form: Record<string, string>, changes?: Record<string, string>) {
  const answer = await service.fetch(authorizeAddress(changes), {
    method: 'POST',
    headers: { 'content-type': FORM },
    body: new URLSearchParams(form).toString(),
  });
  const location = answer.headers.get('location');
  return { status: answer.status, page: await answer.text(), led: location ? new URL(location) : null };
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
  it('leads back with the state and a code that works once, for the holder of the verifier', async () => {
    const service = createService();
    const codeOf = async () => {
      const { led } = await submit(service, { creator: maya.user });
      expect(led?.searchParams.get('state')).toBe('state-1');
      return led?.searchParams.get('code') ?? '';
    };

    const stolen = await codeOf();
    expect((await exchange(service, stolen, 'some-other-verifier')).status).toBe(403);
    expect((await exchange(service, stolen)).status).toBe(403);

    const code = await codeOf();
    const tokens = await (await exchange(service, code)).json();
    expect(await (await askWho(service, tokens.access_token)).json()).toEqual({
      data: { currentUser: { username: 'mayamakes' } },
    });
    expect((await exchange(service, code)).status).toBe(403);
  });

  it('signs up a new user, who can then log in with the password', async () => {
    const service = createService();
    const details = { username: 'new.one', email: 'new@example.com', password: 'long enough' };
    expect(await submit(service, { ...details, username: 'mayamakes' }, { defaultView: 'signUp' })).toMatchObject({
      status: 422,
      led: null,
    });
    expect((await submit(service, details, { defaultView: 'signUp' })).led).not.toBeNull();
    expect((await submit(service, details)).led).not.toBeNull();
    expect((await submit(service, { ...details, password: 'guessed it' })).status).toBe(422);
  });

  it.each([
    ['https://elsewhere.example/', false],
    ['http://localhost.elsewhere.example/', false],
    ['http://127.0.0.1:19006/', true],
    ['com.some.app://127.0.0.1:4300/ios/com.some.app/callback', true],
    ['com.some.app://127.0.0.1:4300/ios/com.other.app/callback', false],
    ['com.some.app://elsewhere.example/ios/com.some.app/callback', false],
  ])('sends a code to %s: %s', async (redirect_uri, isAllowed) => {
    const { status, led } = await submit(createService(), { creator: maya.user }, { redirect_uri });
    expect(status).toBe(isAllowed ? 303 : 400);
    expect(led?.searchParams.has('code') ?? false).toBe(isAllowed);
  });

  it('shows what was typed as text, never as markup', async () => {
    const { page } = await submit(createService(), { email: '"><script>alert(1)</script>', password: 'x' });
    expect(page).not.toContain('<script>');
  });
});

describe('tokens', () => {
  it('refuses requests without a valid one, in the form that the app looks for', async () => {
    const service = createService();
    const { accessToken } = service.controls.signIn(maya);
    const refusal = async (token?: string) => {
      const answer = await askWho(service, token);
      return [answer.status, await answer.json()];
    };
    expect(await refusal()).toEqual([401, { code: 401, message: 'JWT Token not found' }]);
    expect(await refusal(createService().controls.signIn(maya).accessToken)).toEqual([
      401,
      { code: 401, message: 'Invalid JWT Token' },
    ]);
    service.controls.setClock({ advance: 24 * 60 * 60 * 1000 });
    expect((await askWho(service, accessToken)).status).toBe(200);
    service.controls.expireAccessTokens(maya);
    expect(await refusal(accessToken)).toEqual([401, { code: 401, message: 'Expired JWT Token' }]);
  });

  it("follows one user's own rules without touching another's", async () => {
    const service = createService();
    service.controls.setTokenRules({ ...maya, accessTokenSeconds: 0 });
    const statusFor = async (user: string) =>
      (await askWho(service, service.controls.signIn({ user }).accessToken)).status;
    expect([await statusFor(maya.user), await statusFor('theo@example.com')]).toEqual([401, 200]);
  });

  it('refreshes until it is revoked, and ends a grant whose spent token turns up again', async () => {
    const service = createService();
    const { refreshToken } = service.controls.signIn(maya);
    expect((await refresh(service, refreshToken)).status).toBe(200);
    service.controls.revokeRefreshTokens(maya);
    const refused = await refresh(service, refreshToken);
    expect([refused.status, (await refused.json()).error]).toEqual([403, 'invalid_grant']);

    service.controls.setTokenRules({ rotatesRefreshTokens: true });
    const first = service.controls.signIn(maya).refreshToken;
    const second = (await (await refresh(service, first)).json()).refresh_token;
    expect((await refresh(service, first)).status).toBe(403);
    expect((await refresh(service, second)).status).toBe(403);
  });
});

describe('controls', () => {
  it('holds, refuses and breaks only the requests that are meant', async () => {
    const service = createService();
    const { accessToken } = service.controls.signIn(maya);
    const release = service.controls.hold({ operation: 'Who' });
    const held = jest.fn();
    const answer = askWho(service, accessToken).then(held);
    await askWho(service, accessToken);
    expect(held).not.toHaveBeenCalled();
    release();
    await answer;

    service.controls.refuse({ operation: 'Who', ...maya, status: 503 });
    expect((await askWho(service)).status).toBe(401);
    expect((await askWho(service, accessToken)).status).toBe(503);
    expect((await askWho(service, accessToken)).status).toBe(200);

    service.controls.refuse({ operation: '*', network: true });
    await expect(askWho(service, accessToken)).rejects.toThrow('Network request failed');
  });

  it('does what the buttons of its page say, and stays within reach while the network is down', async () => {
    const service = createService();
    const { accessToken } = service.controls.signIn(maya);
    const address = `${DEFAULT_ORIGIN}/_control`;
    const press = async (label: string, typed = {}) => {
      const page = await (await service.fetch(address)).text();
      const value = new RegExp(`value="([^"]+)"[^>]*>${label}<`).exec(page)?.[1]?.replaceAll('&#34;', '"') ?? '';
      const body = new URLSearchParams({ do: value, ...typed }).toString();
      await service.fetch(address, { method: 'POST', headers: { 'content-type': FORM }, body });
    };
    await press('Offline');
    await expect(askWho(service, accessToken)).rejects.toThrow('Network request failed');
    await press('Normal');
    await press('is refused', { operation: 'Who' });
    expect((await askWho(service, accessToken)).status).toBe(500);
    expect((await askWho(service, accessToken)).status).toBe(200);
  });

  it('keeps two instances apart, and forgets everything on reset', async () => {
    const [one, other] = [createService(), createService()];
    const { accessToken } = one.controls.signIn(maya);
    one.controls.setFlags({ gates: { mobile_store_enabled: false } });
    const flagOf = async (service: Service) => {
      const answer = await post(
        service,
        `${DEFAULT_ORIGIN}/flags/v1/initialize?k=${settingsFor('').STATSIG_API_KEY}`,
        {},
      );
      return (await answer.json()).feature_gates.mobile_store_enabled.value;
    };
    expect([await flagOf(one), await flagOf(other)]).toEqual([false, true]);
    expect([one.controls.sent().length, other.controls.sent().length]).toEqual([1, 1]);
    one.controls.reset();
    expect(await flagOf(one)).toBe(true);
    expect((await askWho(one, accessToken)).status).toBe(401);
  });

  it('records what was sent, without tokens and passwords', async () => {
    const service = createService();
    const { accessToken } = service.controls.signIn(maya);
    await post(service, settingsFor(DEFAULT_ORIGIN).INGRESS_API_ENDPOINT, { eventType: 'AppOpened' });
    await submit(service, { email: 'a@example.com', password: 'my-secret' });
    await askWho(service, accessToken);
    expect(service.controls.sent({ operation: 'POST /sink/ingress' })).toMatchObject([
      { body: { eventType: 'AppOpened' }, status: 202 },
    ]);
    const record = JSON.stringify(service.controls.sent());
    expect(record).not.toContain('my-secret');
    expect(record).not.toContain(accessToken);
  });
});
