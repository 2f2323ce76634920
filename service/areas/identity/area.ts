/*
 * Runs the OAuth authorization code flow with PKCE. The authorize page shows a form, whose
 * submission signs a user in and sends the browser back to the app with a code. The app then
 * exchanges that code, and later its refresh token, for tokens at the token endpoint. The
 * authorization request isn't stored between the page and the submission: it travels in the query
 * string and is read and checked anew each time.
 */
import * as v from 'valibot';
import type { Area } from '../../base/area.ts';
import type { Call } from '../../base/call.ts';
import { html, json, redirect } from '../../base/responses.ts';
import type { Tokens } from '../../base/sessions.ts';
import { callbackWith, readAuthorizeRequest, type AuthorizeRequest, type AuthorizeError } from './authorizeRequest.ts';
import { isAllowedCallback } from './callbacks.ts';
import { issueCode, redeemCode } from './codes.ts';
import { errorPage, signInPage, signedOutPage } from './pages.ts';
import { logIn, readForm, signUp } from './visitors.ts';

/** The hosted log-in and sign-up pages, the OAuth token endpoint, and logout. */
export const identity: Area = {
  routes: {
    'GET /identity/authorize': (call) => withRequest(call, (request) => html(signInPage(request, call.url.search))),
    'POST /identity/authorize': (call) => withRequest(call, (request) => submitForm(call, request)),
    'POST /identity/oauth/token': (call) => {
      const parsed = v.safeParse(TokenRequest, call.body);
      // Only the first problem is reported. A `grant_type` other than the two known ones also ends
      // here.
      if (!parsed.success) return oauthError(400, 'invalid_request', parsed.issues[0].message);
      // Null covers every reason for refusal, so the response doesn't tell a wrong verifier from
      // an expired code.
      const tokens = tokensFor(call, parsed.output);
      return tokens
        ? json(tokenResponse(tokens))
        : oauthError(403, 'invalid_grant', 'The code or refresh token is not valid');
    },
    'GET /identity/v2/logout': ({ url, world }) => {
      const returnTo = url.searchParams.get('returnTo');
      // Without a return address there is nowhere to redirect to, so the visitor gets a plain
      // page.
      if (!returnTo) return html(signedOutPage());
      return isAllowedCallback(returnTo, world.origin)
        ? redirect(returnTo)
        : html(errorPage(`URL not allowed: ${returnTo}`), 400);
    },
  },
};

function withRequest({ url, world }: Call, handle: (request: AuthorizeRequest) => Response): Response {
  const request = readAuthorizeRequest(url.searchParams, world.origin);
  // Only the refusal type has an `error` property, so its presence tells the two results apart.
  return 'error' in request ? refusal(request) : handle(request);
}

function refusal({ callback, error, description, state }: AuthorizeError): Response {
  // The browser is sent only to a callback that passed the check. Otherwise the visitor sees the
  // reason here, and the app hears nothing.
  if (!callback) return html(errorPage(description), 400);
  return redirect(callbackWith(callback, { error, error_description: description, state }));
}

/** Redirects to the app with an authorization code, or shows the form again with the error. */
function submitForm({ world, body, url }: Call, request: AuthorizeRequest): Response {
  const form = readForm(body);
  // A chosen creator already has an account, so that choice logs in even when the request asks for
  // the sign-up view.
  const user = request.view === 'signUp' && !form.creator ? signUp(world, form) : logIn(world, form);
  // A string is the key of a problem text, not a user. The form comes back with what was entered.
  if (typeof user === 'string') return html(signInPage(request, url.search, { problem: user, form }), 422);
  const { clientId, audience, scope, challenge, callback, state } = request;
  // The challenge and callback are stored with the code, because `redeemCode` compares them with
  // what the token request sends.
  const code = issueCode(world, { grant: { user, clientId, audience, scope }, challenge, callback });
  return redirect(callbackWith(callback, { code, state }));
}

const TokenRequest = v.variant('grant_type', [
  v.object({
    grant_type: v.literal('authorization_code'),
    client_id: v.string(),
    code: v.string(),
    code_verifier: v.string(),
    redirect_uri: v.string(),
  }),
  v.object({ grant_type: v.literal('refresh_token'), client_id: v.string(), refresh_token: v.string() }),
]);

/**
 * A refresh goes straight to the sessions. A code must first be turned into a grant, which then
 * starts a new session.
 */
function tokensFor({ world }: Call, request: v.InferOutput<typeof TokenRequest>): Tokens | null {
  if (request.grant_type === 'refresh_token') return world.sessions.refresh(request.refresh_token, request.client_id);
  const { client_id: clientId, code, code_verifier: verifier, redirect_uri: callback } = request;
  // This uses up the code even if a check fails, so the app can't retry with it and has to start a
  // new authorization.
  const grant = redeemCode(world, code, { clientId, callback, verifier });
  return grant && world.sessions.start(grant);
}

/**
 * `refresh_token` is left out entirely when the session has none, as spreading a falsy value adds
 * nothing.
 */
const tokenResponse = ({ accessToken, refreshToken, expiresIn }: Tokens) => ({
  access_token: accessToken,
  ...(refreshToken && { refresh_token: refreshToken }),
  expires_in: expiresIn,
  token_type: 'Bearer',
});

const oauthError = (status: number, error: string, description: string) =>
  json({ error, error_description: description }, status);
