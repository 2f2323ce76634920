/*
 * Turns the query of an authorization request into a checked request or a refusal, and builds the
 * URL that carries the outcome back. A refusal holds the callback only once the client and
 * callback are accepted, which decides between a redirect and an error page.
 */
import { audienceOf, CLIENT_ID } from '../../settings.ts';
import { isAllowedCallback } from './callbacks.ts';

/** The parameters of an OAuth authorization request. */
export type AuthorizeRequest = {
  clientId: string;
  callback: string;
  audience: string;
  scope: string;
  /**
   * Returned to the app unchanged. Null means that none was sent, so none is sent back.
   */
  state: string | null;
  /**
   * The hash of a secret that the app reveals only when it redeems the code.
   */
  challenge: string;
  view: 'logIn' | 'signUp';
  /**
   * Prefills the form. The log-in view uses it as the e-mail address.
   */
  username: string;
  language: 'en' | 'pt';
};

export type AuthorizeError = {
  error: string;
  description: string;
  /** Where to redirect with the error. Null if the callback URL can't be trusted: an error page is shown instead. */
  callback: string | null;
  state: string | null;
};

export function readAuthorizeRequest(query: URLSearchParams, origin: string): AuthorizeRequest | AuthorizeError {
  // A missing parameter counts as an empty one.
  const value = (name: string) => query.get(name) ?? '';
  const callback = value('redirect_uri');
  const state = query.get('state');
  const refuse = (error: string, description: string, isTrusted = true): AuthorizeError => ({
    error,
    description,
    callback: isTrusted ? callback : null,
    state,
  });

  // This check and the next must come first: all later refusals redirect to the callback.
  if (value('client_id') !== CLIENT_ID)
    return refuse('unauthorized_client', `Unknown client: ${value('client_id')}`, false);
  if (!isAllowedCallback(callback, origin))
    return refuse('invalid_request', `Callback URL not allowed: ${callback}`, false);
  if (value('response_type') !== 'code') return refuse('unsupported_response_type', 'response_type must be "code"');
  // A SHA-256 digest has 32 bytes, which make exactly 43 base64url characters without padding.
  if (value('code_challenge_method') !== 'S256' || !/^[\w-]{43}$/.test(value('code_challenge'))) {
    return refuse('invalid_request', 'A code_challenge with the method S256 is required');
  }
  if (value('audience') !== audienceOf(origin))
    return refuse('access_denied', `Service not found: ${value('audience')}`);

  return {
    clientId: value('client_id'),
    callback,
    audience: value('audience'),
    scope: value('scope'),
    state,
    challenge: value('code_challenge'),
    view: value('defaultView') === 'signUp' ? 'signUp' : 'logIn',
    username: value('username'),
    language: value('lng').toLowerCase().startsWith('pt') ? 'pt' : 'en',
  };
}

/** Adds the response parameters to the callback URL, keeping its existing query. */
export function callbackWith(callback: string, params: Record<string, string | null>): string {
  const url = new URL(callback);
  // `set` replaces a parameter of the same name. A callback ending in `?a=1`, with code `x` and a
  // null state, gets `?a=1&code=x`.
  for (const [name, value] of Object.entries(params)) if (value !== null) url.searchParams.set(name, value);
  return url.href;
}
