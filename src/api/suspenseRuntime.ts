/*
 * Turns a generated document into a suspense hook. The component suspends until its first data is
 * there, so the returned state is typed without `loading` and `called`.
 */
import type { TypedDocumentNode } from '@apollo/client';
import { useSuspenseQuery } from '@apollo/client/react';
import type { DocumentNode } from 'graphql';
import type { Arguments, QueryState, WithVariables } from './runtime';

/**
 * `Arguments` adds `variables` back, required wherever the operation requires them.
 */
export type SuspenseQueryOptions = Omit<useSuspenseQuery.Base.Options, 'variables'>;

/** Creates `use…SuspenseQuery`. */
export function createSuspenseQueryHook<Data, Variables>(
  document: TypedDocumentNode<Data, Variables>,
): (...args: Arguments<SuspenseQueryOptions, Variables>) => Omit<QueryState<Data, Variables>, 'loading' | 'called'>;
export function createSuspenseQueryHook(document: DocumentNode) {
  return function useGeneratedSuspenseQuery(options: WithVariables<SuspenseQueryOptions> = {}) {
    return useSuspenseQuery(document, options);
  };
}
