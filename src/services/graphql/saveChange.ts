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

export type Change<Data, Variables> = {
  mutation: TypedDocumentNode<Data, Variables>;
  variables: Variables;
  context?: DefaultContext;
  /** Keeps the records of the answer out of the cache: `settle` takes what is needed. */
  fetchPolicy?: 'no-cache';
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
  { mutation, variables, context, fetchPolicy, ...steps }: Change<unknown, OperationVariables>,
): Promise<SavedChange<unknown>> {
  const { expect, settle, onSaved, onFailed = defaultErrorHandler } = steps;
  const account = selectedAccount();
  // What belongs to one account may neither be written nor shown after a switch to another.
  const isOver = () => selectedAccount() !== account;

  const layer = `change ${(changes += 1)}`;
  if (expect) client.cache.recordOptimisticTransaction(expect, layer);
  const { data, error } = await client
    .mutate({
      mutation,
      variables,
      context,
      fetchPolicy,
      update: (cache, answer) => {
        if (answer.data && !isOver()) settle?.(cache, answer.data);
      },
    })
    .catch((failure: ErrorLike) => ({ data: undefined, error: failure }));
  client.cache.removeOptimistic(layer);

  if (data && !isOver()) onSaved?.(data);
  if (error && !isOver() && !(error instanceof SessionOver)) onFailed(error);
  return { data, error };
}

const selectedAccount = () => UserStore.getState().user?.selectedAccount?.uuid;
