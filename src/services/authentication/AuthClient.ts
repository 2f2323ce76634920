import { sha256 } from '@noble/hashes/sha2.js';
import { Environment } from '@/core/settings/Environment';
import { authCallbackUrl } from '@/platform/authCallbackUrl';
import { openBrowserSession } from '@/platform/browserSession';
import { platform } from '@/platform/device';
import { randomBytes } from '@/platform/random';
import { HttpClient, HttpFailure } from '../http/HttpClient';
import { textIn } from '../http/textIn';
import type { Tokens } from './AuthTokenStore';

type Parameters = Record<string, string | undefined>;

/** Every request waits for a refresh, and Android would wait for ever on a connection that has gone silent. */
const ANSWERS_WITHIN = 30_000;

/** The user closed the page of the identity service: no fault, and nobody is told. */
export class Cancelled extends Error {
  override name = 'Cancelled';
}

/** The identity service refused, for the reason that it names, such as "invalid_grant". */
export class Refused extends Error {
  override name = 'Refused';
  constructor(
    readonly reason: string,
    description = reason,
  ) {
    super(description);
  }
}

/** The identity service: hosted log-in and sign-up, and tokens by OAuth's authorisation code with PKCE. */
export const AuthClient = {
  login: (locale: string) => authorise({ lng: locale }),
  signUp: (username: string | undefined, locale: string) => authorise({ lng: locale, username, defaultView: 'signUp' }),

  /** The answer may carry a new refresh token; the former one then no longer counts. */
  async refresh(refreshToken: string): Promise<Tokens> {
    const answer = await requestTokens({ grant_type: 'refresh_token', refresh_token: refreshToken });
    return processTokenResponse({ ...answer, refreshToken: answer.refreshToken ?? refreshToken });
  },

  /** Forgets the log-in that Android's browser remembers. On iOS there is none: the session was ephemeral. */
  async logout(): Promise<void> {
    if (platform !== 'android') return;
    const callback = authCallbackUrl(domain());
    const query = queryOf({ client_id: Environment.AUTH0_CLIENT_ID, returnTo: callback });
    if (!(await openBrowserSession(`${origin()}/v2/logout?${query}`, callback))) throw new Cancelled();
  },
};

async function authorise(parameters: Parameters): Promise<Tokens> {
  const callback = authCallbackUrl(domain());
  const state = toBase64Url(randomBytes(32));
  const verifier = toBase64Url(randomBytes(32));
  const query = queryOf({
    response_type: 'code',
    client_id: Environment.AUTH0_CLIENT_ID,
    audience: Environment.AUTH0_AUDIENCE_URL,
    scope: 'profile offline_access',
    redirect_uri: callback,
    state,
    code_challenge: toBase64Url(sha256(new TextEncoder().encode(verifier))),
    code_challenge_method: 'S256',
    ...parameters,
  });
  const end = await openBrowserSession(`${origin()}/authorize?${query}`, callback);
  if (!end) throw new Cancelled();
  const code = codeFrom(end.searchParams, state);
  return processTokenResponse(
    await requestTokens({ grant_type: 'authorization_code', code, code_verifier: verifier, redirect_uri: callback }),
  );
}

/** An answer to another log-in than the one asked for is never taken. */
function codeFrom(answer: URLSearchParams, state: string): string {
  if (answer.get('state') !== state) throw new Error('The answer of the log-in belongs to another request');
  const error = answer.get('error');
  const code = answer.get('code');
  if (error || !code) throw new Refused(error ?? 'no_code', answer.get('error_description') ?? undefined);
  return code;
}

async function requestTokens(body: Parameters): Promise<Partial<Tokens>> {
  try {
    const { data } = await HttpClient.request({
      method: 'POST',
      url: `${origin()}/oauth/token`,
      data: { client_id: Environment.AUTH0_CLIENT_ID, ...body },
      timeout: ANSWERS_WITHIN,
      skipAllErrorHandling: true,
    });
    return { accessToken: textIn(data, 'access_token'), refreshToken: textIn(data, 'refresh_token') };
  } catch (error) {
    const answer = error instanceof HttpFailure ? error.answer?.data : undefined;
    const reason = textIn(answer, 'error');
    throw reason ? new Refused(reason, textIn(answer, 'error_description')) : error;
  }
}

function processTokenResponse({ accessToken, refreshToken }: Partial<Tokens>): Tokens {
  if (!refreshToken) throw new Error('Refresh token missing, is the offline_access scope missing?');
  if (!accessToken) throw new Error('Access token missing');
  return { accessToken, refreshToken };
}

/** A configured domain is bare; only the local service's names its scheme. */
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
