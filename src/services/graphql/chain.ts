import { ApolloLink, HttpLink, Observable, ServerError } from '@apollo/client';
import { SetContextLink } from '@apollo/client/link/context';
import { ErrorLink } from '@apollo/client/link/error';
import type { BaseHttpLink } from '@apollo/client/link/http';
import { Kind } from 'graphql';
import { throwError, timeout } from 'rxjs';
import { Failure } from '@/core/errors/Failure';
import { getLogger } from '@/core/monitoring/Logger';
import { Environment } from '@/core/settings/Environment';
import { app } from '@/platform/device';
import { monitoring } from '@/platform/monitoring';
import { Authentication } from '../authentication/Authentication';
import { AuthTokenStore } from '../authentication/AuthTokenStore';
import { TokenUtils } from '../authentication/TokenUtils';
import { withoutClientDirectives } from './clientDirectives';
import { createEmptyResponseLink } from './emptyResponse';
import { createRestLink } from './restLink';

/** Tests put a service of their own in the place of the platform's fetch, so it is looked up at each call. */
const currentFetch: typeof fetch = (...request) => fetch(...request);

type Operation = Parameters<SetContextLink.ContextSetter>[1];

const withHeaders = (headersOf: (operation: Operation) => Record<string, string>) =>
  new SetContextLink(({ headers }, operation) => ({ headers: { ...headers, ...headersOf(operation) } }));

/** Names the operation to monitoring. Its variables stay out: they hold lock codes, tokens and keys. */
const createMonitoringLink = () =>
  withHeaders(({ operationType, operationName }) => monitoring.operationHeaders(operationType, operationName ?? ''));

/**
 * The answer to a request of a session that has ended reaches neither the cache nor the next user's screens.
 * A request may lose its meaning sooner, and says so by `isObsolete` in its context.
 */
const createSessionLink = () =>
  new ApolloLink((operation, forward) => {
    const session = AuthTokenStore.session();
    const isObsolete = () => session !== AuthTokenStore.session() || operation.getContext().isObsolete?.();
    return new Observable((observer) =>
      forward(operation).subscribe({
        next: (answer) => (isObsolete() ? observer.error(new SessionOver()) : observer.next(answer)),
        error: (error) => observer.error(isObsolete() ? new SessionOver() : error),
        complete: () => observer.complete(),
      }),
    );
  });

export class SessionOver extends Error {
  override name = 'SessionOver';
}

const ANSWERS_WITHIN = 30_000;

/** Not every platform gives up on a request that the network has swallowed, and a change would look saved for ever. */
const createTimeoutLink = () =>
  new ApolloLink((operation, forward) => {
    const giveUp = () => throwError(() => new Failure('timeout', `No answer within ${ANSWERS_WITHIN} ms`));
    return forward(operation).pipe(timeout({ first: ANSWERS_WITHIN, with: giveUp }));
  });

/** An answer that doesn't know the user ends the session, if the request carried the token that counts now. */
export const createApolloErrorLink = () =>
  new ErrorLink(({ error, operation }) => {
    if (!ServerError.is(error)) return;
    const refusal = readRefusal(error.bodyText);
    if (!refusal) return;
    const sent: unknown = operation.getContext().headers?.Authorization;
    if (refusal.message === 'JWT Token not found' && sent === '') {
      getLogger().warning('Authentication: JWT Token not found in request, Logging out user');
    }
    const current = AuthTokenStore.getTokens();
    if (!current || sent !== bearer(current.accessToken)) return;
    // One that ran out on its way says nothing about the session: the next request gets a new one first.
    if (!TokenUtils.isExpired(current.accessToken)) void Authentication.logout();
  });

function readRefusal(bodyText: string): { message?: unknown } | undefined {
  try {
    const body = JSON.parse(bodyText);
    return body?.code === 401 || body?.error?.code === 401 ? body : undefined;
  } catch {
    return undefined; // not an answer of the service itself
  }
}

const bearer = (token: string | undefined) => (token ? `Bearer ${token}` : '');

/** The content site is public and run apart from the service: it gets no token. */
export const createApolloAuthLink = () =>
  new SetContextLink(async ({ headers, link }) => {
    if (link === 'wordpress') return { headers };
    return { headers: { ...headers, Authorization: bearer(await Authentication.getAccessTokenForRequest()) } };
  });

export const createApolloDeviceInfoLink = () =>
  withHeaders(() => ({ app_version: app.version, channel: 'mobile_app' }));

const print: BaseHttpLink.Printer = (node, printNode) =>
  printNode(node.kind === Kind.DOCUMENT ? withoutClientDirectives(node) : node);

export const createApolloHttpLink = () => {
  const to = (uri: string | undefined) => new HttpLink({ uri, fetch: currentFetch, print });
  const main = to(Environment.GRAPHQL_ENDPOINT);
  const others = new Map([
    ['mesh', to(Environment.MESH_URI)],
    ['wordpress', to(Environment.WORDPRESS_URL)],
  ]);
  return new ApolloLink((operation, forward) =>
    (others.get(operation.getContext().link) ?? main).request(operation, forward),
  );
};

export const ApolloRestLink = createRestLink({
  uri: Environment.ACCOUNT_ENDPOINT ?? '',
  endpoints: { account: Environment.ACCOUNT_ENDPOINT ?? '', analytics: Environment.ANALYTICS_API_ENDPOINT ?? '' },
  fetch: currentFetch,
});

/** The road of every query and change to the service and back. */
export const DefaultApolloLink = ApolloLink.from([
  createSessionLink(),
  createMonitoringLink(),
  createApolloErrorLink(),
  createApolloAuthLink(),
  createApolloDeviceInfoLink(),
  createTimeoutLink(),
  createEmptyResponseLink(),
  ApolloRestLink,
  createApolloHttpLink(),
]);
