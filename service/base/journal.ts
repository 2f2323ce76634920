import type { Call } from './call.ts';
import { isGraphQLRequest } from './requests.ts';

/** One request as the service received it. Tokens and what the sign-in pages are told are left out. */
export type Sent = {
  at: string;
  /** The GraphQL operation's name, or the method and path of any other request. */
  operation: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  /** The variables of a GraphQL operation, or the body of any other request. */
  body: unknown;
  /** E-mail address of the user whose token came with it. */
  user: string | null;
  /** Status of the answer; null while there is none. */
  status: number | null;
};

export type Journal = {
  add: (entry: Sent) => void;
  /** Oldest first; of one operation if it is named, of one user if the address is given. */
  read: (only?: { operation?: string; user?: string }) => Sent[];
};

const LONGEST = 5000;
const SECRET_HEADERS = new Set(['authorization', 'cookie']);
const SECRET_FIELDS = new Set(['password', 'code', 'code_verifier', 'refresh_token']);

export function createJournal(): Journal {
  let entries: Sent[] = [];
  return {
    add: (entry) => {
      entries.push(entry);
      if (entries.length > LONGEST) entries = entries.slice(-LONGEST / 2);
    },
    read: ({ operation, user } = {}) =>
      entries.filter((entry) => (!operation || entry.operation === operation) && (!user || entry.user === user)),
  };
}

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
