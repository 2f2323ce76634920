/*
 * Runs the generated hooks against an Apollo client whose link is fed by hand, to pin down when
 * callbacks run and when promises reject. Each test calls `start` for a cache, queue and log of
 * its own, and queues its responses in the order in which the requests will go out. Data and error
 * messages land in one log, so comparing it checks the number and the order of the callbacks at
 * once.
 */
import { ApolloClient, ApolloLink, Observable } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { createCache } from './cache';
import {
  GetIsEmailVerifiedDocument,
  useDeleteLinkMutation,
  useGetIsEmailVerifiedLazyQuery,
  useGetIsEmailVerifiedQuery,
  useIsPathAvailableQuery,
} from './generated/operations';
import type { GetIsEmailVerifiedQuery } from './generated/types';

/** A client whose link responds with whatever is queued, failures included. */
function start() {
  const responses: (object | Error)[] = [];
  const link = new ApolloLink(
    () =>
      new Observable((observer) => {
        // Taken when the request starts, not when the timer fires, so responses stay matched to
        // the order of the requests. A request beyond the queue fails with a message of its own.
        const response = responses.shift() ?? new Error('unexpected request');
        // The timer keeps the response asynchronous, as on a network, so that a hook passes
        // through its loading state first.
        const timer = setTimeout(() => {
          if (response instanceof Error) return observer.error(response);
          observer.next({ data: response });
          observer.complete();
        });
        // Once Apollo unsubscribes, a pending response is dropped.
        return () => clearTimeout(timer);
      }),
  );
  const client = new ApolloClient({ cache: createCache(), link });
  const wrapper = ({ children }: PropsWithChildren) => <ApolloProvider client={client}>{children}</ApolloProvider>;
  const log: unknown[] = [];
  const callbacks = {
    onCompleted: (data: unknown) => log.push(data),
    onError: (error: { message: string }) => log.push(error.message),
  };
  return { responses, client, wrapper, log, callbacks };
}

const verified = (isEmailVerified: boolean): GetIsEmailVerifiedQuery => ({
  currentUser: { __typename: 'User', isEmailVerified },
});

test('a query hook calls back after each load, but not for cache updates', async () => {
  const { responses, client, wrapper, log, callbacks } = start();
  responses.push(verified(false), verified(true), new Error('offline'));
  const { result, rerender } = await renderHook(
    ({ skip }: { skip: boolean }) =>
      useGetIsEmailVerifiedQuery({ ...callbacks, skip, notifyOnNetworkStatusChange: true }),
    { wrapper, initialProps: { skip: true } },
  );
  // While skipped, the hook sends nothing, so all three responses are still queued.
  expect([result.current.called, log]).toEqual([false, []]);

  await rerender({ skip: false });
  await waitFor(() => expect(log).toEqual([verified(false)]));
  // This changes `data` without a request. The hook's effect doesn't depend on `data`, so the log
  // must stay at one entry.
  await act(() => client.writeQuery({ query: GetIsEmailVerifiedDocument, data: verified(true) }));
  await waitFor(() => expect(result.current.data).toEqual(verified(true)));
  expect(log).toHaveLength(1);

  // With `notifyOnNetworkStatusChange` a refetch passes through loading, so the effect runs again
  // once it settles, although the result equals what the cache already holds.
  await act(() => result.current.refetch());
  // A failed refetch also rejects its own promise, which would end the test if it weren't caught.
  await act(() => result.current.refetch().catch(() => undefined));
  expect(log.slice(1)).toEqual([verified(true), 'offline']);
});

test('a query hook follows its variables and calls back once per result, cached ones included', async () => {
  const { responses, wrapper, log, callbacks } = start();
  const [free, taken] = [{ isPathAvailable: true }, { isPathAvailable: false }];
  responses.push(free, taken);
  const { rerender } = await renderHook(
    (path: string) => useIsPathAvailableQuery({ ...callbacks, variables: { path } }),
    { wrapper, initialProps: 'clay' },
  );
  await waitFor(() => expect(log).toEqual([free]));
  // The variables are a new object with equal content, which must not count as a change.
  await rerender('clay');
  await rerender('kiln');
  await waitFor(() => expect(log).toEqual([free, taken]));
  // Both responses are used up, so the third entry can only come from the cache.
  await rerender('clay');
  await waitFor(() => expect(log).toEqual([free, taken, free]));
});

test('a lazy query resolves even on failure, and prefers the call’s callbacks to the hook’s', async () => {
  const { responses, wrapper, log, callbacks } = start();
  responses.push(verified(true), new Error('offline'));
  const { result } = await renderHook(
    () => useGetIsEmailVerifiedLazyQuery({ ...callbacks, fetchPolicy: 'network-only' }),
    { wrapper },
  );
  const run = async (...args: Parameters<(typeof result.current)[0]>) => await act(() => result.current[0](...args));
  expect(log).toEqual([]);
  expect((await run()).data).toEqual(verified(true));
  // The call's `onError` replaces the hook's, so 'offline' is in the result but not in the log.
  expect((await run({ onError: () => log.push('own') })).error?.message).toBe('offline');
  expect(log).toEqual([verified(true), 'own']);
});

test('a mutation rejects only where nobody handles its failure', async () => {
  const { responses, wrapper, log, callbacks } = start();
  // The failures are identical, so only the presence of `onError` sets the two calls apart.
  responses.push(new Error('refused'), new Error('refused'));
  const { result } = await renderHook(() => useDeleteLinkMutation(), { wrapper });
  const remove = async (options = {}) => await act(() => result.current[0]({ variables: { id: 1 }, ...options }));
  await expect(remove()).rejects.toThrow('refused');
  expect((await remove(callbacks)).error?.message).toBe('refused');
  expect(log).toEqual(['refused']);
});
