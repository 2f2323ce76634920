import type { ApolloClient } from '@apollo/client';
import { onAppForegrounded } from '@/core/appState';
import { Failure } from '@/core/errors/Failure';
import { accountChanged, sessionEnded } from '@/core/session/events';
import { onConnected } from '@/platform/networkState';
import { createRetry } from '@/platform/retry';
import { countEndedWrite, refetchActiveQueries, type Refetch } from './refetch';

type ReadOptions = {
  /** A read joins the one right before it if that has the same key and is still pending. */
  key?: unknown;
  /** The read replaces what the queue's `refetch` would, so that needn't run first. */
  replacesStaleData?: boolean;
};

/**
 * Orders the requests for one set of records. Sent in parallel they could reach the service in any order, and an old
 * response could overwrite a newer one.
 */
export type Queue = {
  /** Reads the queue's records again, for changes that name no `refetch` of their own. */
  refetch: Refetch;
  /**
   * Runs after earlier writes, however they end. It never waits for a read. Writes of one `batch` that follow each other
   * run in parallel: each must change a record of its own.
   */
  write: <Result>(task: (signal: AbortSignal) => Promise<Result>, batch?: object) => Promise<Result>;
  /** Sends a write's request. `revalidate` waits for pending ones: it could read what they are about to change. */
  send: <Response>(request: () => Promise<Response>) => Promise<Response>;
  /**
   * Runs after earlier reads, once no write is pending and nothing is stale. A write aborts it, and it starts over
   * afterwards. At sign-out or an account switch it is dropped, and resolves.
   */
  read: (task: (signal: AbortSignal) => Promise<void>, options?: ReadOptions) => Promise<void>;
  /** Reads the queue's records again. Callers that overlap share one request. */
  refresh: (client: ApolloClient) => Promise<void>;
  /** Reads the queue's records again if the user has left the app since, but at most once in half a minute. */
  reread: (client: ApolloClient) => void;
  /** Records that the cache may differ from the service until `refetch` has succeeded. */
  markStale: (client: ApolloClient, refetch: Refetch) => void;
  /**
   * Refetches what is stale, if anything; what fails stays stale. It rejects only if that is `required` or the queue's own
   * `refetch`, so that one feature's broken query doesn't block the others in a shared queue.
   */
  revalidate: (signal: AbortSignal, required?: Refetch) => Promise<void> | undefined;
};

const allQueues = new Set<() => AccountQueue>();

/** What was read before the user returned to the app may have been changed on the web. */
let returnedAt = 0;
onAppForegrounded(() => {
  returnedAt = Date.now();
});

/** Call it once, at module level. */
export function createQueue({ refetch = refetchActiveQueries }: { refetch?: Refetch } = {}): Queue {
  let current = new AccountQueue(refetch);
  allQueues.add(() => current);
  const reset = () => {
    current.close();
    current = new AccountQueue(refetch);
  };
  sessionEnded.register(reset);
  accountChanged.register(reset);
  // Every read revalidates first, so stale data doesn't stay on screen until the user's next action.
  const refetchStale = () => void current.read(() => Promise.resolve()).catch(ignore);
  onConnected(refetchStale);
  onAppForegrounded(refetchStale);

  return {
    refetch,
    write: (task, batch) => current.write(task, batch),
    send: (request) => current.send(request),
    read: (task, options) => current.read(task, options),
    refresh: (client) => current.refresh(client),
    reread: (client) => current.reread(client),
    markStale: (client, staleRefetch) => current.markStale(client, staleRefetch),
    revalidate: (signal, required) => current.revalidate(signal, required),
  };
}

/**
 * Runs `task` as soon as no queue has a pending write, and holds back all reads and later writes until it ends. Rejects
 * without running it if the pending writes take longer than `patience`, in milliseconds.
 */
export async function runBetweenWrites<Result>(task: () => Promise<Result>, patience: number): Promise<Result> {
  const deadline = Date.now() + patience;
  const queues = () => [...allQueues].map((current) => current());
  while (queues().some(({ isWriting }) => isWriting)) {
    if (Date.now() > deadline) throw new Failure('timeout', `Changes were still pending after ${patience} ms`);
    // A write that has ended can cause another, so it isn't enough to wait for the last one of each queue.
    await new Promise((resolve) => setTimeout(resolve, POLL_MS));
  }
  const running = task();
  const ended = running.catch(ignore);
  for (const queue of queues()) void queue.write(() => ended);
  writesAllowed = ended;
  return running;
}

/** Resolves once all queues have read again what is stale. Rejects if one can't. */
export async function untilFresh(): Promise<void> {
  await Promise.all([...allQueues].map((current) => current().read(() => Promise.resolve())));
}

const POLL_MS = 50;

/** Notification centres and permission dialogs count as leaving the app too. */
const REREAD_MS = 30_000;

const ignore = () => undefined;

/** For queues that are created during `runBetweenWrites`: a module runs only when the first change needs it. */
let writesAllowed: Promise<unknown> = Promise.resolve();

/** A queue's state for one account, so that the next account never waits for this one's requests. */
class AccountQueue implements Queue {
  readonly #lifetime = new AbortController();
  readonly #closed = new Promise((resolve) => this.#lifetime.signal.addEventListener('abort', resolve));
  readonly #stale = new Map<Refetch, ApolloClient>();
  readonly #requests = new Set<Promise<unknown>>();
  readonly #revalidations = new Map<AbortSignal, Promise<void>>();
  #pendingWrites = 0;
  #lastWrite = writesAllowed;
  #lastBatch?: { batch: object; isDue: Promise<unknown> };
  #lastRead?: { key: unknown; result: Promise<void> };
  #runningRead?: AbortController;
  /** The service can fail while the connection is up. */
  readonly #retry = createRetry(() => void this.read(() => Promise.resolve()).catch(ignore));
  #readAt = Date.now();
  #rereading?: ReturnType<typeof setTimeout>;

  constructor(readonly refetch: Refetch) {}

  get isWriting(): boolean {
    return this.#pendingWrites > 0;
  }

  write<Result>(task: (signal: AbortSignal) => Promise<Result>, batch?: object): Promise<Result> {
    this.#pendingWrites += 1;
    this.#runningRead?.abort();
    const joined = batch && this.#lastBatch?.batch === batch ? this.#lastBatch : undefined;
    const isDue = joined?.isDue ?? this.#lastWrite;
    this.#lastBatch = batch && { batch, isDue };
    const result = isDue
      .then(() => task(this.#lifetime.signal))
      .finally(() => {
        this.#pendingWrites -= 1;
        countEndedWrite();
      });
    const ended = result.catch(ignore);
    this.#lastWrite = joined ? Promise.all([this.#lastWrite, ended]) : ended;
    return result;
  }

  send<Response>(request: () => Promise<Response>): Promise<Response> {
    const response = request();
    const ended = response.catch(ignore).finally(() => this.#requests.delete(ended));
    this.#requests.add(ended);
    return response;
  }

  read(task: (signal: AbortSignal) => Promise<void>, { key, replacesStaleData }: ReadOptions = {}): Promise<void> {
    const previous = this.#lastRead;
    if (previous && key !== undefined && previous.key === key) return previous.result;

    const attempt = async (signal: AbortSignal) => {
      await this.revalidate(signal, undefined, replacesStaleData ? this.refetch : undefined);
      await task(signal);
      if (replacesStaleData) this.#stale.delete(this.refetch);
    };
    const result: Promise<void> = Promise.allSettled([previous?.result])
      .then(() => this.#runBetweenWrites(attempt))
      .finally(() => {
        if (this.#lastRead?.result === result) this.#lastRead = undefined;
      });
    this.#lastRead = { key, result };
    return result;
  }

  refresh(client: ApolloClient): Promise<void> {
    const { refetch } = this;
    return this.read((signal) => refetch(client, signal), { key: refetch, replacesStaleData: true });
  }

  reread(client: ApolloClient): void {
    if (this.#readAt >= returnedAt) return;
    const age = Date.now() - this.#readAt;
    clearTimeout(this.#rereading);
    if (age < REREAD_MS) {
      this.#rereading = setTimeout(() => this.reread(client), REREAD_MS - age);
      return;
    }
    this.#readAt = Date.now();
    this.markStale(client, this.refetch);
    void this.read(() => Promise.resolve()).catch(ignore);
  }

  markStale(client: ApolloClient, refetch: Refetch): void {
    this.#stale.set(refetch, client);
  }

  /** The writes of a batch have the same signal, and share what they refetch. */
  revalidate(signal: AbortSignal, required?: Refetch, except?: Refetch): Promise<void> | undefined {
    if (this.#stale.size === 0) return undefined;
    const running = this.#revalidations.get(signal);
    if (running) return running;
    const result = this.#refetchStale(signal, required, except).finally(() => this.#revalidations.delete(signal));
    this.#revalidations.set(signal, result);
    return result;
  }

  close(): void {
    this.#retry.cancel();
    clearTimeout(this.#rereading);
    this.#lifetime.abort();
    this.#runningRead?.abort();
  }

  async #refetchStale(signal: AbortSignal, required?: Refetch, except?: Refetch): Promise<void> {
    await Promise.all(this.#requests);
    // Only changes, which wait for it, run for as long as the queue.
    const isAwaited = signal === this.#lifetime.signal;
    const refetchOne = async ([refetch, client]: [Refetch, ApolloClient]) => {
      if (refetch === except) return;
      try {
        await refetch(client, signal, isAwaited);
        this.#stale.delete(refetch);
        this.#retry.reset();
      } catch (error) {
        if (!signal.aborted) this.#retry.schedule();
        if (signal.aborted || refetch === required || refetch === this.refetch) throw error;
      }
    };
    const results = await Promise.allSettled([...this.#stale].map(refetchOne));
    for (const result of results) if (result.status === 'rejected') throw result.reason;
  }

  async #runBetweenWrites(attempt: (signal: AbortSignal) => Promise<void>): Promise<void> {
    while (!this.#lifetime.signal.aborted) {
      if (this.#pendingWrites > 0) {
        await Promise.race([this.#lastWrite, this.#closed]);
        continue;
      }
      const { signal } = (this.#runningRead = new AbortController());
      try {
        return await attempt(signal);
      } catch (error) {
        if (!signal.aborted) throw error;
      } finally {
        this.#runningRead = undefined;
      }
    }
  }
}

const preparations = createQueue();

/** Runs a task that leads to a change, such as an upload. An account switch and a log-out wait for it, as for a write. */
export const prepareChange = <Result>(task: () => Promise<Result>): Promise<Result> =>
  preparations.write(task, preparations);
