import { ApolloLink, HttpLink, Observable, ServerError } from '@apollo/client';
import { SetContextLink } from '@apollo/client/link/context';
import { ErrorLink } from '@apollo/client/link/error';
import type { BaseHttpLink } from '@apollo/client/link/http';
import { Kind } from 'graphql';
import { from, switchMap, throwError, timeout } from 'rxjs';
import { Failure } from '@/core/errors/Failure';
import { getLogger } from '@/core/monitoring/Logger';
import { Environment } from '@/core/settings/Environment';
import { app } from '@/platform/device';
import { monitoring } from '@/platform/monitoring';
import { Authentication } from '../authentication/Authentication';
import { AuthTokenStore } from '../authentication/AuthTokenStore';
import { createAccountLink } from './accountLink';
import { endpointOf, withoutClientDirectives } from './clientDirectives';
import { createEmptyResponseLink } from './emptyResponse';
import { createRestLink } from './restLink';

declare module '@apollo/client' {
  interface DefaultContext {
    /** Callers don't choose the endpoint: the operation declares it with `@endpoint` in its .graphql file. */
    link?: never;
    /** Return true once the response is no longer wanted. The request then fails with `SessionOver`. */
    isObsolete?: () => boolean;
    /** For a response that takes long to make. */
    timeoutMs?: number;
  }
}

/** Looks `fetch` up on each call, because tests replace the global one. */
const currentFetch: typeof fetch = (...request) => fetch(...request);

type Operation = Parameters<SetContextLink.ContextSetter>[1];

const withHeaders = (headersOf: (operation: Operation) => Record<string, string>) =>
  new SetContextLink(({ headers }, operation) => ({ headers: { ...headers, ...headersOf(operation) } }));

/** Tells monitoring the operation's name. Variables are left out because they can hold lock codes, tokens and keys. */
const createMonitoringLink = () =>
  withHeaders(({ operationType, operationName }) => monitoring.operationHeaders(operationType, operationName ?? ''));

/** Drops responses that arrive after their session ended, so that they can't reach the next user's cache. */
const createSessionLink = () =>
  new ApolloLink((operation, forward) => {
    const session = AuthTokenStore.session();
    const { isObsolete: isUnwanted } = operation.getContext();
    const isObsolete = () => session !== AuthTokenStore.session() || Boolean(isUnwanted?.());
    operation.setContext({ isObsolete }); // also for the error link, which may send the request again
    return new Observable((observer) =>
      forward(operation).subscribe({
        next: (result) => (isObsolete() ? observer.error(new SessionOver()) : observer.next(result)),
        error: (error) => observer.error(isObsolete() ? new SessionOver() : error),
        complete: () => observer.complete(),
      }),
    );
  });

export class SessionOver extends Error {
  override name = 'SessionOver';
}

const TIMEOUT_MS = 30_000;

/** Not every platform times out a hanging request, and an optimistic update would then look saved forever. */
const createTimeoutLink = () =>
  new ApolloLink((operation, forward) => {
    const { timeoutMs = TIMEOUT_MS } = operation.getContext();
    const giveUp = () => throwError(() => new Failure('timeout', `No response within ${timeoutMs} ms`));
    return forward(operation).pipe(timeout({ first: timeoutMs, with: giveUp }));
  });

/**
 * Sends a request again, once, if the service refuses its access token: a phone's clock can be wrong about when that
 * expires. `ErrorLink` doesn't call this for the second response.
 */
export const createApolloErrorLink = () =>
  new ErrorLink(({ error, operation, forward }) => {
    const body = ServerError.is(error) && parseUnauthorizedBody(error.bodyText);
    if (!body) return undefined;
    const { headers, isObsolete } = operation.getContext();
    const refused = tokenOf(headers?.Authorization);
    if (!refused) {
      if (body.message === 'JWT Token not found') getLogger().warning('Authentication: JWT Token not found in request');
      return undefined;
    }
    return from(Authentication.replaceAccessToken(refused)).pipe(
      switchMap((token) => (token && !isObsolete?.() ? forward(operation) : throwError(() => error))),
    );
  });

function parseUnauthorizedBody(bodyText: string): { message?: unknown } | undefined {
  try {
    const body = JSON.parse(bodyText);
    return body?.code === 401 || body?.error?.code === 401 ? body : undefined;
  } catch {
    return undefined; // not JSON, so it came from a proxy rather than the service
  }
}

const bearer = (token: string | undefined) => (token ? `Bearer ${token}` : '');

const tokenOf = (header: unknown) => (typeof header === 'string' ? header.replace(/^Bearer /, '') : '');

/** The content site is public and hosted separately, so it never gets the token. */
export const createApolloAuthLink = () =>
  new SetContextLink(async ({ headers }, { query }) => {
    if (endpointOf(query) === 'wordpress') return { headers };
    return { headers: { ...headers, Authorization: bearer(await Authentication.getAccessTokenForRequest()) } };
  });

export const createApolloDeviceInfoLink = () =>
  withHeaders(() => ({ app_version: app.version, channel: 'mobile_app' }));

const print: BaseHttpLink.Printer = (node, printNode) =>
  printNode(node.kind === Kind.DOCUMENT ? withoutClientDirectives(node) : node);

export const createApolloHttpLink = () => {
  const to = (uri: string | undefined) => new HttpLink({ uri, fetch: currentFetch, print });
  const links = new Map<string | undefined, HttpLink>([
    ['main', to(Environment.GRAPHQL_ENDPOINT)],
    ['gateway', to(Environment.MESH_URI)],
    ['wordpress', to(Environment.WORDPRESS_URL)],
  ]);
  return new ApolloLink((operation, forward) => {
    const link = links.get(endpointOf(operation.query));
    if (!link) throw new Error(`${operation.operationName} declares no known @endpoint`);
    return link.request(operation, forward);
  });
};

export const ApolloRestLink = createRestLink({
  uri: Environment.ACCOUNT_ENDPOINT ?? '',
  endpoints: { account: Environment.ACCOUNT_ENDPOINT ?? '', analytics: Environment.ANALYTICS_API_ENDPOINT ?? '' },
  fetch: currentFetch,
});

/** The link chain that every query and mutation passes through. */
export const DefaultApolloLink = ApolloLink.from([
  createSessionLink(),
  createAccountLink(),
  createMonitoringLink(),
  createApolloErrorLink(),
  createApolloAuthLink(),
  createApolloDeviceInfoLink(),
  createTimeoutLink(),
  createEmptyResponseLink(),
  ApolloRestLink,
  createApolloHttpLink(),
]);
