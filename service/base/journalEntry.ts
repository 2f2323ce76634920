/*
 * Condenses a call into a journal record, filtering secrets by name from the headers and from
 * object bodies sent to `/identity/` paths.
 */
import type { Call } from './call.ts';
import type { Sent } from './journal.ts';
import { isGraphQLRequest } from './requests.ts';

/**
 * Keep these in lower case: iterating `Headers` yields lower-cased names, and the lookup is exact.
 */
const SECRET_HEADERS = new Set(['authorization', 'cookie']);
const SECRET_FIELDS = new Set(['password', 'code', 'code_verifier', 'refresh_token']);

/**
 * A GraphQL call without variables is logged with the body `{}`, not its query text.
 */
export function entryOf(call: Call): Sent {
  const isSignIn = call.url.pathname.startsWith('/identity/');
  const body = isGraphQLRequest(call.body) ? (call.body.variables ?? {}) : call.body;
  return {
    at: call.now.toISOString(),
    operation: call.operation,
    path: call.url.pathname,
    query: Object.fromEntries(call.url.searchParams),
    headers: without(SECRET_HEADERS, Object.fromEntries(call.request.headers)),
    body: isSignIn && typeof body === 'object' && body ? without(SECRET_FIELDS, { ...body }) : body,
    user: call.sender,
    status: null,
  };
}

const without = <Value>(secret: Set<string>, fields: Record<string, Value>) =>
  Object.fromEntries(Object.entries(fields).filter(([name]) => !secret.has(name)));
