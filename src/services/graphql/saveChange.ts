import type {
  ApolloCache,
  ApolloClient,
  DefaultContext,
  ErrorLike,
  OperationVariables,
  TypedDocumentNode,
} from '@apollo/client';
import { UserStore } from '../../core/user/UserStore';
import { defaultErrorHandler } from '../http/errorToasts';
import { SessionOver } from './chain';
import type { Queue } from './queue';

export type Change<Data, Variables> = {
  mutation: TypedDocumentNode<Data, Variables>;
  variables: Variables;
  context?: DefaultContext;
  /** Keeps the records of the answer out of the cache: `settle` takes what is needed. */
  fetchPolicy?: 'no-cache';
  /** Where it waits for its turn to be sent. It shows at once all the same. */
  queue?: Queue;
  /** An earlier change without which this one isn't sent. The user is told of that one's failure only. */
  needs?: Promise<SavedChange<unknown>>;
  /**
   * Makes the change in what is cached, so that it shows before the service has answered. It runs again when an
   * earlier change is settled, so it may do nothing but read and write the cache.
   */
  expect?: (cache: ApolloCache) => void;
  /** Writes into the cache what follows from the answer, beyond the records that it carries. */
  settle?: (cache: ApolloCache, data: Data) => void;
  /** Everything outside the cache: events, stores, a toast. */
  onSaved?: (data: Data) => void;
  /** Tells the user. The general text, unless given. */
  onFailed?: (error: ErrorLike) => void;
};

/** Without data, the change wasn't saved, and the user has been told. */
export type SavedChange<Data> = { data?: Data; error?: ErrorLike };

let changes = 0;

/**
 * Saves a change that the user made, and never rejects. What `expect` writes lies over the confirmed cache until the
 * service has answered: a refusal leaves no trace of it, and changes that overlap keep each other's effects.
 */
export function saveChange<Data, Variables>(
  client: ApolloClient,
  change: Change<Data, Variables>,
): Promise<SavedChange<Data>>;
// The client's own types can't follow data and variables that are still open.
export async function saveChange(
  client: ApolloClient,
  change: Change<unknown, OperationVariables>,
): Promise<SavedChange<unknown>> {
  const { mutation, variables, context, fetchPolicy, queue = atOnce, needs } = change;
  const { expect, settle, onSaved, onFailed = defaultErrorHandler } = change;
  const account = selectedAccount();
  // What belongs to one account may neither be sent, written nor shown after a switch to another.
  const isOver = () => selectedAccount() !== account;

  async function send(): Promise<SavedChange<unknown>> {
    if (isOver() || (needs && !(await needs).data)) return {};
    const update = (cache: ApolloCache, { data }: { data?: unknown }) => {
      if (data && !isOver()) settle?.(cache, data);
    };
    return client
      .mutate({ mutation, variables, context, fetchPolicy, update })
      .catch((error: ErrorLike) => ({ error }));
  }

  const layer = `change ${(changes += 1)}`;
  if (expect) client.cache.recordOptimisticTransaction(expect, layer);

  return queue(async () => {
    const { data, error } = await send();
    client.cache.removeOptimistic(layer);
    if (data && !isOver()) onSaved?.(data);
    if (error && !isOver() && !(error instanceof SessionOver)) onFailed(error);
    return { data, error };
  });
}

const atOnce: Queue = (request) => request();

const selectedAccount = () => UserStore.getState().user?.selectedAccount?.uuid;
