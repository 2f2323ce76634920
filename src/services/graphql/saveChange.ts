import {
  CombinedGraphQLErrors,
  ServerError,
  type ApolloCache,
  type ApolloClient,
  type ErrorLike,
  type OperationVariables,
  type TypedDocumentNode,
} from '@apollo/client';
import { toErrorLike } from '@apollo/client/errors';
import { Failure, kindOfFailure } from '@/core/errors/Failure';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { defaultErrorHandler } from '../http/errorToasts';
import { accountChecked } from './accountCheck';
import { SessionOver } from './chain';
import { isNotFound } from './isNotFound';
import { createQueue, type Queue } from './queue';
import type { Refetch } from './refetch';
import { watchAccount } from './watchAccount';

export type Change<Data, Variables> = {
  mutation: TypedDocumentNode<Data, Variables>;
  /**
   * A function if they build on what the cache holds, such as a position in a list: it is called right before the request is
   * sent, once the records have been read again if they may be out of date. Any other change is sent without that.
   * Undefined if nothing is left to change, as in a record that was deleted on the web: then nothing is sent.
   */
  variables: Variables | (() => NoInfer<Variables> | undefined);
  /** Keeps the response's records out of the cache; `update` takes what it needs. */
  fetchPolicy?: 'no-cache';
  /** Changes of one queue are sent one at a time. Those that name none share a default queue. */
  queue?: Queue;
  /** Changes of one `batch` that follow each other are sent in parallel. Each must change a record of its own. */
  batch?: object;
  /** An earlier change that must succeed for this one to be sent. Only that one's failure is shown. */
  dependsOn?: Promise<SavedChange<unknown>>;
  /**
   * Applies the change to the cache at once. It runs again whenever an earlier change ends, so it must do nothing but
   * read and write the cache.
   */
  optimisticUpdate?: (cache: ApolloCache) => void;
  /** Called right before the request is sent, once all earlier changes have ended. */
  onSend?: () => void;
  /** For mutations that can refuse without an error, such as by `success: false`. */
  isSaved?: (data: Data) => boolean;
  /** Writes what follows from the response beyond the records that it carries, such as a shorter list. */
  update?: (cache: ApolloCache, data: Data) => void;
  /** Reads the affected records again when the outcome is unknown. Defaults to the queue's: all active queries. */
  refetch?: Refetch;
  /**
   * Runs `refetch` after a success too, for responses that don't carry what changed. Without an `update`, the
   * optimistic update stays until the refetch replaces it. Pass a wider `Refetch` if the change shows in other records
   * too: after a lost response, the change counts as saved even if these can't be read.
   */
  refetchOnSuccess?: boolean | Refetch;
  /**
   * Called after an unknown outcome and its refetch. If the cache shows that the change was made, return the response that was
   * lost, and the change counts as saved. Otherwise it is reported as failed, with this error. If nothing was left to change,
   * this decides whether that counts as saved.
   */
  recoverResponse?: (cache: ApolloCache, error?: unknown) => NoInfer<Data> | undefined;
  /** Side effects outside the cache: events, stores, a toast. */
  onSaved?: (data: Data) => void;
  /** Shows the failure. Defaults to the general error toast. */
  onFailed?: (error: ErrorLike) => void;
};

export type SavedChange<Data> = {
  /** Missing if the change wasn't saved. Unless it `isUnreported`, the user has been told. */
  data?: Data;
  error?: ErrorLike;
  /** The caller of `quietIf` keeps the failure to itself. A change that depended on this one then shows it. */
  isUnreported?: boolean;
  /** With `refetchOnSuccess`: resolves when the refetch has ended, to false if it failed. */
  refetched?: Promise<boolean>;
};

/** The response had no errors, but `isSaved` says that the change wasn't made. */
export class NothingSaved extends Failure {
  override name = 'NothingSaved';
  constructor() {
    super('refused', 'The service did not make the change');
  }
}

const defaultQueue = createQueue();
let layerCount = 0;
type IsQuiet = (error: ErrorLike) => boolean;
let isQuietNow: IsQuiet = () => false;

/**
 * For a caller that may tell the user of a failure itself: `isQuiet` decides when a change fails. It applies to the changes
 * that `start` starts before it first waits. One that waits passes on what `quietness` gave it before.
 */
export function quietIf<Result>(isQuiet: IsQuiet, start: () => Result): Result {
  const previous = isQuietNow;
  isQuietNow = isQuiet;
  try {
    return start();
  } finally {
    isQuietNow = previous;
  }
}

export const quietness = (): IsQuiet => isQuietNow;

/**
 * Saves a change that the user made, and never rejects. The optimistic update is a layer over the confirmed cache: a
 * rollback leaves no trace of it, and overlapping changes keep each other's effects.
 */
export function saveChange<Data, Variables>(
  client: ApolloClient,
  change: Change<Data, Variables>,
): Promise<SavedChange<Data>>;
// Apollo's types can't follow generic data and variables.
export async function saveChange(
  client: ApolloClient,
  change: Change<unknown, OperationVariables>,
): Promise<SavedChange<unknown>> {
  const { mutation, variables, fetchPolicy, batch, dependsOn, optimisticUpdate } = change;
  const { queue = defaultQueue, refetch = queue.refetch, refetchOnSuccess, recoverResponse } = change;
  const refetchAfter = refetchOnSuccess === true ? refetch : refetchOnSuccess;
  const { isSaved = () => true, update = refetchOnSuccess ? optimisticUpdate : undefined } = change;
  const { onSend, onSaved, onFailed = defaultErrorHandler } = change;
  // Nothing of one account may be sent, written or shown after a switch to another.
  const hasAccountChanged = watchAccount();
  const isQuiet = quietness();

  async function mutate(): Promise<unknown> {
    onSend?.();
    const sent = typeof variables === 'function' ? variables() : variables;
    if (!sent) return recoverResponse?.(client.cache);
    const { data } = await client.mutate({
      mutation,
      variables: sent,
      context: { isObsolete: hasAccountChanged },
      fetchPolicy,
      update: (cache, response) => {
        if (response.data && isSaved(response.data)) update?.(cache, response.data);
      },
    });
    if (!data || !isSaved(data)) throw new NothingSaved();
    return data;
  }

  async function recover(error: unknown, signal: AbortSignal): Promise<SavedChange<unknown>> {
    if (!isOutcomeUnknown(error) || hasAccountChanged()) throw error;
    queue.markStale(client, refetch);
    const data = (await succeeds(queue.revalidate(signal, refetch))) && recoverResponse?.(client.cache, error);
    if (!data) throw error;
    const isRefetched = !refetchAfter || refetchAfter === refetch;
    return isRefetched ? { data, refetched: Promise.resolve(true) } : { data };
  }

  async function send(signal: AbortSignal): Promise<SavedChange<unknown>> {
    const earlier = await dependsOn;
    if (hasAccountChanged()) return {};
    if (earlier && !earlier.data) return earlier.isUnreported ? { error: earlier.error } : {};
    try {
      const buildsOnCache = typeof variables === 'function';
      // Most operations apply to the account that the service has selected.
      await Promise.all([accountChecked(), buildsOnCache && queue.revalidate(signal, refetch)]);
      if (hasAccountChanged()) return {};
      return await queue.send(mutate).then(
        (data) => ({ data }),
        (error: unknown) => recover(error, signal),
      );
    } catch (error) {
      return { error: toErrorLike(error) };
    }
  }

  const layer = `change ${(layerCount += 1)}`;
  if (optimisticUpdate) client.cache.recordOptimisticTransaction(optimisticUpdate, layer);

  return queue.write(async (signal) => {
    const result = await send(signal);
    // Only now: after a lost response, an earlier rollback would flash the old state until the refetch ends.
    if (optimisticUpdate) removeLayer(client.cache, layer);
    if (hasAccountChanged()) return result;
    // Before it is repeated, what it is to replace is read again: another device may have stored something newer.
    if (result.error && isOutcomeUnknown(result.error)) queue.markStale(client, refetch);
    if (result.error && !(result.error instanceof SessionOver)) {
      if (isQuiet(result.error)) {
        // Not the error itself: the service's message can repeat what was entered, such as a key.
        const kind = kindOfFailure(result.error);
        CrashReporting.captureError(new Failure(kind, `A change was not saved: ${kind}`));
        return { ...result, isUnreported: true };
      }
      onFailed(result.error);
    }
    if (!result.data) return result;
    onSaved?.(result.data);
    if (!refetchAfter || result.refetched) return result;
    // As a read it yields to later changes, so it can't overwrite a newer value.
    const refetching = queue.read((readSignal) => refetchAfter(client, readSignal), { key: refetchAfter });
    return { ...result, refetched: succeeds(refetching) };
  }, batch);
}

/**
 * Takes back an optimistic update. Apollo then applies the later ones again, but doesn't tell the queries what else has
 * changed below them, such as a list that has grown. So each query is read again, once for the whole batch.
 */
const removeLayer = (cache: ApolloCache, layer: string): void =>
  void cache.batch({
    removeOptimistic: layer,
    update: () => cache.modify({ fields: (_, { INVALIDATE }) => INVALIDATE }),
  });

/** Only an explicit refusal proves that nothing was changed. A 5xx may come from a gateway that gave up waiting. */
export function isOutcomeUnknown(error: unknown): boolean {
  if (error instanceof SessionOver) return false;
  // HTTP clients may resend a request after a broken connection, and a second deletion finds nothing.
  if (CombinedGraphQLErrors.is(error)) return isNotFound(error);
  if (ServerError.is(error)) return error.statusCode < 400 || error.statusCode >= 500;
  return !(error instanceof Failure && error.kind === 'refused');
}

const succeeds = (promise: Promise<unknown> | undefined): Promise<boolean> =>
  Promise.resolve(promise).then(
    () => true,
    () => false,
  );
