import type { ApolloClient, ErrorPolicy, ObservableQuery, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { untilUntouched } from '@/platform/touches';
import { accountChecked } from './accountCheck';

/**
 * Reads records from the service into the cache. It writes nothing once `signal` is aborted. If it `isAwaited`, as by a
 * change that builds on them, it waits for no finger.
 */
export type Refetch = (client: ApolloClient, signal: AbortSignal, isAwaited?: boolean) => Promise<void>;

type Request<Data, Variables> = {
  query: TypedDocumentNode<Data, Variables>;
  variables: NoInfer<Variables>;
  /** With "all", a response that has both data and errors is a success. */
  errorPolicy?: ErrorPolicy;
  /** The response itself says which account is selected. Any other could be another account's, and waits for that. */
  namesAccount?: boolean;
};

let endedWrites = 0;

/** For the queues: what was requested before a write ended may not show it. */
export const countEndedWrite = (): void => void (endedWrites += 1);

/**
 * Sends a query without touching the cache, and again if a change has ended meanwhile, in whichever queue. Rejects as soon
 * as `signal` is aborted.
 */
export function fetchQuery<Data, Variables>(
  client: ApolloClient,
  request: Request<Data, Variables>,
  signal: AbortSignal,
): Promise<Data>;
// Apollo's types can't follow generic data and variables.
export async function fetchQuery(
  client: ApolloClient,
  request: Request<unknown, OperationVariables>,
  signal: AbortSignal,
): Promise<unknown> {
  for (;;) {
    const before = endedWrites;
    const data = await send(client, request, signal);
    if (!request.namesAccount) await accountChecked();
    if (signal.aborted) throw abortError();
    if (before === endedWrites) return data;
  }
}

async function send(
  client: ApolloClient,
  { query, variables, errorPolicy }: Request<unknown, OperationVariables>,
  signal: AbortSignal,
): Promise<unknown> {
  if (signal.aborted) throw abortError();
  const response = client.query({
    query,
    variables,
    fetchPolicy: 'no-cache',
    errorPolicy,
    // An identical request that is already in flight may predate the change that we want to see.
    context: { queryDeduplication: false, fetchOptions: { signal } },
  });
  // The HTTP link misses an abort that comes before the request has reached it, such as during a token refresh.
  return new Promise((resolve, reject) => {
    const onAbort = () => reject(abortError());
    signal.addEventListener('abort', onAbort);
    void response
      .then(({ data, error }) => (data ? resolve(data) : reject(error)), reject)
      .finally(() => signal.removeEventListener('abort', onAbort));
  });
}

/** Call it right before writing a list whose rows would move under a finger. Rejects if `signal` is aborted by then. */
export async function untilAtRest(signal: AbortSignal): Promise<void> {
  await untilUntouched();
  if (signal.aborted) throw abortError();
}

const abortError = () => new Error('The query was aborted');

type RefetchOptions = {
  /** For a list that the user scrolls and drags: it changes only while nobody touches the screen. */
  movesRows?: boolean;
};

/** Refetches one query, mounted or not. Screens that watch it get the new data, but no loading or error state. */
export function refetchQuery<Data, Variables>(request: Request<Data, Variables>, options?: RefetchOptions): Refetch;
export function refetchQuery(
  request: Request<unknown, OperationVariables>,
  { movesRows = false }: RefetchOptions = {},
): Refetch {
  return async (client, signal, isAwaited) => {
    const data = await fetchQuery(client, request, signal);
    if (movesRows && !isAwaited) await untilAtRest(signal);
    client.writeQuery({ query: request.query, variables: request.variables, data, overwrite: true });
  };
}

/** The requests of the mounted hooks that `isWanted` chooses. Hooks with the same request count as one. */
export function mountedRequests(client: ApolloClient, isWanted: (options: ObservableQuery['options']) => boolean) {
  const queries = [...client.getObservableQueries('active')].filter(({ options }) => isWanted(options));
  const requests = new Map(
    queries.map(({ query, queryName, variables }) => [JSON.stringify([queryName, variables]), { query, variables }]),
  );
  return [...requests.values()];
}

/** Refetches the query of every mounted hook. Fails only if all do: one broken query mustn't block every change. */
export const refetchActiveQueries: Refetch = async (client, signal) => {
  const isCached = ({ fetchPolicy }: ObservableQuery['options']) =>
    fetchPolicy !== 'no-cache' && fetchPolicy !== 'cache-only';
  const refetches = mountedRequests(client, isCached).map((request) => refetchQuery(request)(client, signal));
  const results = await Promise.allSettled(refetches);
  if (results.every(({ status }) => status === 'rejected')) await Promise.all(refetches);
};
