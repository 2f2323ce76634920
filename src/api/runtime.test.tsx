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

/** A client whose service answers with whatever is queued, failures included. */
function start() {
  const answers: (object | Error)[] = [];
  const link = new ApolloLink(
    () =>
      new Observable((observer) => {
        const answer = answers.shift() ?? new Error('unexpected request');
        const timer = setTimeout(() => {
          if (answer instanceof Error) return observer.error(answer);
          observer.next({ data: answer });
          observer.complete();
        });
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
  return { answers, client, wrapper, log, callbacks };
}

const verified = (isEmailVerified: boolean): GetIsEmailVerifiedQuery => ({
  currentUser: { __typename: 'User', isEmailVerified },
});

test('a watched query tells of each load that ends, not of changes in the cache', async () => {
  const { answers, client, wrapper, log, callbacks } = start();
  answers.push(verified(false), verified(true), new Error('offline'));
  const { result, rerender } = await renderHook(
    ({ skip }: { skip: boolean }) =>
      useGetIsEmailVerifiedQuery({ ...callbacks, skip, notifyOnNetworkStatusChange: true }),
    { wrapper, initialProps: { skip: true } },
  );
  expect([result.current.called, log]).toEqual([false, []]);

  await rerender({ skip: false });
  await waitFor(() => expect(log).toEqual([verified(false)]));
  await act(() => client.writeQuery({ query: GetIsEmailVerifiedDocument, data: verified(true) }));
  await waitFor(() => expect(result.current.data).toEqual(verified(true)));
  expect(log).toHaveLength(1);

  await act(() => result.current.refetch());
  await act(() => result.current.refetch().catch(() => undefined));
  expect(log.slice(1)).toEqual([verified(true), 'offline']);
});

test('a watched query follows its variables, and tells once of each answer, also of one from the cache', async () => {
  const { answers, wrapper, log, callbacks } = start();
  const [free, taken] = [{ isPathAvailable: true }, { isPathAvailable: false }];
  answers.push(free, taken);
  const { rerender } = await renderHook(
    (path: string) => useIsPathAvailableQuery({ ...callbacks, variables: { path } }),
    { wrapper, initialProps: 'clay' },
  );
  await waitFor(() => expect(log).toEqual([free]));
  await rerender('clay');
  await rerender('kiln');
  await waitFor(() => expect(log).toEqual([free, taken]));
  await rerender('clay');
  await waitFor(() => expect(log).toEqual([free, taken, free]));
});

test('a deferred query answers its caller, failures included, and calls the callbacks of the call before its own', async () => {
  const { answers, wrapper, log, callbacks } = start();
  answers.push(verified(true), new Error('offline'));
  const { result } = await renderHook(
    () => useGetIsEmailVerifiedLazyQuery({ ...callbacks, fetchPolicy: 'network-only' }),
    { wrapper },
  );
  const run = async (...args: Parameters<(typeof result.current)[0]>) => await act(() => result.current[0](...args));
  expect(log).toEqual([]);
  expect((await run()).data).toEqual(verified(true));
  expect((await run({ onError: () => log.push('own') })).error?.message).toBe('offline');
  expect(log).toEqual([verified(true), 'own']);
});

test('a mutation rejects only where nobody handles its failure', async () => {
  const { answers, wrapper, log, callbacks } = start();
  answers.push(new Error('refused'), new Error('refused'));
  const { result } = await renderHook(() => useDeleteLinkMutation(), { wrapper });
  const remove = async (options = {}) => await act(() => result.current[0]({ variables: { id: 1 }, ...options }));
  await expect(remove()).rejects.toThrow('refused');
  expect((await remove(callbacks)).error?.message).toBe('refused');
  expect(log).toEqual(['refused']);
});
