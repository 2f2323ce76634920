import type {
  ApolloCache,
  ApolloClient,
  DefaultContext,
  ErrorLike,
  OperationVariables,
  TypedDocumentNode,
} from '@apollo/client';
import { toErrorLike } from '@apollo/client/errors';
import { defaultErrorHandler } from '../http/errorToasts';
import { SessionOver } from './chain';
import type { Queue } from './queue';
import { watchAccount } from './watchAccount';

export type Change<Data, Variables> = {
  mutation: TypedDocumentNode<Data, Variables>;
  /** As a function where they depend on how the changes before this one end: it is asked when its turn has come. */
  variables: Variables | (() => NoInfer<Variables>);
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
  optimisticUpdate?: (cache: ApolloCache) => void;
  /** Whether an answer without errors means that the change was made. It does, unless given. */
  isSaved?: (data: Data) => boolean;
  /** Writes into the cache what follows from the answer, beyond the records that it carries. */
  settle?: (cache: ApolloCache, data: Data) => void;
  /** Everything outside the cache: events, stores, a toast. */
  onSaved?: (data: Data) => void;
  /** Tells the user. The general text, unless given. */
  onFailed?: (error: ErrorLike) => void;
};

/** Without data, the change wasn't saved, and the user has been told. */
export type SavedChange<Data> = { data?: Data; error?: ErrorLike };

/** The service has neither objected to a change nor made it. */
export class NothingSaved extends Error {
  override name = 'NothingSaved';
}

let changes = 0;

/**
 * Saves a change that the user made, and never rejects. What `optimisticUpdate` writes lies over the confirmed cache until the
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
  const { optimisticUpdate, isSaved = () => true, settle, onSaved, onFailed = defaultErrorHandler } = change;
  // What belongs to one account may neither be sent, written nor shown after a switch to another.
  const isOver = watchAccount();

  async function send(): Promise<SavedChange<unknown>> {
    if (isOver() || (needs && !(await needs).data)) return {};
    try {
      const { data } = await client.mutate({
        mutation,
        variables: typeof variables === 'function' ? variables() : variables,
        context: { ...context, isOver },
        fetchPolicy,
        update: (cache, answer) => {
          if (answer.data && isSaved(answer.data)) settle?.(cache, answer.data);
        },
      });
      return data && isSaved(data) ? { data } : { error: new NothingSaved() };
    } catch (error) {
      return { error: toErrorLike(error) };
    }
  }

  const layer = `change ${(changes += 1)}`;
  if (optimisticUpdate) client.cache.recordOptimisticTransaction(optimisticUpdate, layer);

  return queue(async () => {
    const { data, error } = await send();
    client.cache.removeOptimistic(layer);
    if (data && !isOver()) onSaved?.(data);
    if (error && !isOver() && !(error instanceof SessionOver)) onFailed(error);
    return { data, error };
  });
}

const atOnce: Queue = (request) => request();
