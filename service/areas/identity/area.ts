import * as v from 'valibot';
import type { Area } from '../../base/area.ts';
import type { Call } from '../../base/call.ts';
import { html, json, redirect } from '../../base/responses.ts';
import type { Tokens } from '../../base/sessions.ts';
import { callbackWith, readAuthorizeRequest, type AuthorizeRequest, type Refused } from './authorizeRequest.ts';
import { isAllowedCallback } from './callbacks.ts';
import { issueCode, redeemCode } from './codes.ts';
import { errorPage, signInPage, signedOutPage } from './pages.ts';
import { logIn, readForm, signUp } from './visitors.ts';

/** Hosted log-in and sign-up, tokens, and clearing of the browser's session. */
export const identity: Area = {
  routes: {
    'GET /identity/authorize': (call) => withRequest(call, (asked) => html(signInPage(asked, call.url.search))),
    'POST /identity/authorize': (call) => withRequest(call, (asked) => answerForm(call, asked)),
    'POST /identity/oauth/token': (call) => {
      const asked = v.safeParse(TokenRequest, call.body);
      if (!asked.success) return oauthError(400, 'invalid_request', asked.issues[0].message);
      const tokens = tokensFor(call, asked.output);
      return tokens
        ? json(tokenAnswer(tokens))
        : oauthError(403, 'invalid_grant', 'The code or refresh token is not valid');
    },
    'GET /identity/v2/logout': ({ url, world }) => {
      const returnTo = url.searchParams.get('returnTo');
      if (!returnTo) return html(signedOutPage());
      return isAllowedCallback(returnTo, world.origin)
        ? redirect(returnTo)
        : html(errorPage(`Address not allowed: ${returnTo}`), 400);
    },
  },
};

function withRequest({ url, world }: Call, answer: (asked: AuthorizeRequest) => Response): Response {
  const asked = readAuthorizeRequest(url.searchParams, world.origin);
  return 'error' in asked ? refusal(asked) : answer(asked);
}

function refusal({ callback, error, description, state }: Refused): Response {
  if (!callback) return html(errorPage(description), 400);
  return redirect(callbackWith(callback, { error, error_description: description, state }));
}

/** Leads back to the app with a code, or shows the form again with what is wrong. */
function answerForm({ world, body, url }: Call, asked: AuthorizeRequest): Response {
  const form = readForm(body);
  const user = asked.view === 'signUp' && !form.creator ? signUp(world, form) : logIn(world, form);
  if (typeof user === 'string') return html(signInPage(asked, url.search, { problem: user, form }), 422);
  const { clientId, audience, scope, challenge, callback, state } = asked;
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

function tokensFor({ world }: Call, asked: v.InferOutput<typeof TokenRequest>): Tokens | null {
  if (asked.grant_type === 'refresh_token') return world.sessions.refresh(asked.refresh_token, asked.client_id);
  const { client_id: clientId, code, code_verifier: verifier, redirect_uri: callback } = asked;
  const grant = redeemCode(world, code, { clientId, callback, verifier });
  return grant && world.sessions.start(grant);
}

const tokenAnswer = ({ accessToken, refreshToken, expiresIn }: Tokens) => ({
  access_token: accessToken,
  ...(refreshToken && { refresh_token: refreshToken }),
  expires_in: expiresIn,
  token_type: 'Bearer',
});

const oauthError = (status: number, error: string, description: string) =>
  json({ error, error_description: description }, status);
