import { sha256 } from '@noble/hashes/sha2.js';
import { Environment } from '@/core/settings/Environment';
import { authCallbackUrl } from '@/platform/authCallbackUrl';
import { openBrowserSession } from '@/platform/browserSession';
import { platform } from '@/platform/device';
import { randomBytes } from '@/platform/random';
import { HttpClient, HttpFailure } from '../http/HttpClient';
import { stringField } from '../http/stringField';
import type { Tokens } from './AuthTokenStore';
import { TokenUtils } from './TokenUtils';

type Parameters = Record<string, string | undefined>;

/** Android has no timeout of its own, and a token refresh that hangs would block every request. */
const TOKEN_TIMEOUT_MS = 30_000;

/** The user closed the identity service's page. This is neither reported nor shown as an error. */
export class Cancelled extends Error {
  override name = 'Cancelled';
}

/** An OAuth error response. `reason` is its error code, such as "invalid_grant". */
export class Refused extends Error {
  override name = 'Refused';
  constructor(
    readonly reason: string,
    description = reason,
  ) {
    super(description);
  }
}

/** Client of the identity service: hosted log-in and sign-up by the OAuth authorization code flow with PKCE. */
export const AuthClient = {
  login: (locale: string) => authorise({ lng: locale }),
  signUp: (username: string | undefined, locale: string) => authorise({ lng: locale, username, defaultView: 'signUp' }),

  /** The response may rotate the refresh token, which invalidates the old one. */
  async refresh(refreshToken: string): Promise<Tokens> {
    const response = await requestTokens({ grant_type: 'refresh_token', refresh_token: refreshToken });
    return processTokenResponse({ ...response, refreshToken: response.refreshToken ?? refreshToken });
  },

  /** Clears the session cookie in Android's browser. iOS uses an ephemeral browser session, so it has none. */
  async logout(): Promise<void> {
    if (platform !== 'android') return;
    const callbackUrl = authCallbackUrl(domain());
    const query = queryOf({ client_id: Environment.AUTH0_CLIENT_ID, returnTo: callbackUrl });
    if (!(await openBrowserSession(`${origin()}/v2/logout?${query}`, callbackUrl))) throw new Cancelled();
  },
};

async function authorise(parameters: Parameters): Promise<Tokens> {
  const callbackUrl = authCallbackUrl(domain());
  const state = toBase64Url(randomBytes(32));
  const verifier = toBase64Url(randomBytes(32));
  const query = queryOf({
    response_type: 'code',
    client_id: Environment.AUTH0_CLIENT_ID,
    audience: Environment.AUTH0_AUDIENCE_URL,
    scope: 'profile offline_access',
    redirect_uri: callbackUrl,
    state,
    code_challenge: toBase64Url(sha256(new TextEncoder().encode(verifier))),
    code_challenge_method: 'S256',
    // Android's browser may still be signed in as the previous user, such as after a log-out that failed there.
    prompt: 'login',
    ...parameters,
  });
  const redirect = await openBrowserSession(`${origin()}/authorize?${query}`, callbackUrl);
  if (!redirect) throw new Cancelled();
  const code = codeFrom(redirect.searchParams, state);
  return processTokenResponse(
    await requestTokens({ grant_type: 'authorization_code', code, code_verifier: verifier, redirect_uri: callbackUrl }),
  );
}

/** Checks `state` first, so that the callback of another log-in attempt is rejected. */
function codeFrom(query: URLSearchParams, state: string): string {
  if (query.get('state') !== state) throw new Error('The log-in callback belongs to another request');
  const error = query.get('error');
  const code = query.get('code');
  if (error || !code) throw new Refused(error ?? 'no_code', query.get('error_description') ?? undefined);
  return code;
}

async function requestTokens(body: Parameters): Promise<Partial<Tokens>> {
  try {
    const { data } = await HttpClient.request({
      method: 'POST',
      url: `${origin()}/oauth/token`,
      data: { client_id: Environment.AUTH0_CLIENT_ID, ...body },
      timeout: TOKEN_TIMEOUT_MS,
      skipAllErrorHandling: true,
    });
    return { accessToken: stringField(data, 'access_token'), refreshToken: stringField(data, 'refresh_token') };
  } catch (error) {
    const errorBody = error instanceof HttpFailure ? error.response?.data : undefined;
    const reason = stringField(errorBody, 'error');
    throw reason ? new Refused(reason, stringField(errorBody, 'error_description')) : error;
  }
}

function processTokenResponse({ accessToken, refreshToken }: Partial<Tokens>): Tokens {
  if (!refreshToken) throw new Error('Refresh token missing, is the offline_access scope missing?');
  if (!accessToken) throw new Error('Access token missing');
  TokenUtils.readClock(accessToken);
  return { accessToken, refreshToken };
}

/** The configured domain has no scheme, except for that of the local service. */
const origin = (): string => {
  const name = Environment.AUTH0_DOMAIN ?? '';
  return name.includes('://') ? name : `https://${name}`;
};

const domain = (): string => new URL(origin()).host;

const queryOf = (parameters: Parameters): string =>
  new URLSearchParams(Object.entries(parameters).filter((entry): entry is [string, string] => !!entry[1])).toString();

const toBase64Url = (bytes: Uint8Array): string =>
  btoa(String.fromCharCode(...bytes))
    .replaceAll('+', '-')
    .replaceAll('/', '_')
    .replace(/=+$/, '');
