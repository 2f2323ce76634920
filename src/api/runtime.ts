import type { DefaultContext, ErrorLike, NetworkStatus, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useLazyQuery, useMutation, useQuery } from '@apollo/client/react';
import { Kind, parse, type DefinitionNode, type DocumentNode } from 'graphql';
import { useCallback, useEffect } from 'react';
import { useLatest } from '@/core/useLatest';

// Each hook factory is typed by its overload, because Apollo's types don't resolve for generic variables.

type Definitions = readonly DefinitionNode[];

/** Definitions are bundled as text, a seventh of the size of their AST, and parsed once for all documents that use them. */
export function lazyDefinition(text: string): () => Definitions {
  let parsed: Definitions | undefined;
  return () => (parsed ??= parse(text, { noLocation: true }).definitions);
}

/** Parses on first use, because parsing all documents at once would delay start-up on a phone. */
export function lazyDocument<Data, Variables>(parts: (() => Definitions)[]): TypedDocumentNode<Data, Variables> {
  const document: DocumentNode = { kind: Kind.DOCUMENT, definitions: [] };
  const descriptor = { configurable: true, enumerable: true };
  return Object.defineProperty(document, 'definitions', {
    ...descriptor,
    get() {
      const definitions = parts.flatMap((part) => part());
      // Replace the getter with a writable property, for code that clones a document and edits the clone.
      Object.defineProperty(document, 'definitions', { ...descriptor, writable: true, value: definitions });
      return definitions;
    },
  });
}

type Callbacks<Data> = {
  onCompleted?: (data: Data) => void;
  onError?: (error: ErrorLike) => void;
};

export type WithVariables<Options> = Options & { variables?: OperationVariables };

type NoVariables = Record<never, never>;

/** The options can be left out only where every variable can. */
export type Arguments<Options, Variables> = NoVariables extends Variables
  ? [options?: Options & { variables?: Variables }]
  : [options: Options & { variables: Variables }];

/** Variables that were passed to the hook become optional for the call. */
type Remaining<Variables, Preset> = Omit<Variables, keyof Preset> & Partial<Variables>;

type HookTuple = [send: unknown, state: unknown];

type Result<Data> = { data?: Data | null; error?: ErrorLike };

export type QueryState<Data, Variables> = {
  data: Data | undefined;
  previousData?: Data;
  error?: ErrorLike;
  loading: boolean;
  /** False while the query is skipped. */
  called: boolean;
  networkStatus: NetworkStatus;
  refetch: (variables?: Partial<Variables>) => Promise<Result<Data>>;
  fetchMore: (options: { variables?: Partial<Variables>; context?: DefaultContext }) => Promise<Result<Data>>;
};

export type QueryOptions<Data> = Omit<useQuery.Base.Options<Data>, 'variables'> & Callbacks<Data>;

/** Creates `use…Query`: Apollo's `useQuery` with `onCompleted` and `onError` callbacks. */
export function createQueryHook<Data, Variables>(
  document: TypedDocumentNode<Data, Variables>,
): (...args: Arguments<QueryOptions<Data>, Variables>) => QueryState<Data, Variables>;
export function createQueryHook(document: DocumentNode) {
  return function useGeneratedQuery({ onCompleted, onError, ...options }: WithVariables<QueryOptions<unknown>> = {}) {
    const result = useQuery(document, options);
    const { data, error, loading, networkStatus, variables } = result;
    const latest = useLatest({ data, onCompleted, onError });
    const settled = !loading && !options.skip;
    useEffect(() => {
      if (!settled) return;
      if (error) latest.current.onError?.(error);
      else if (latest.current.data !== undefined) latest.current.onCompleted?.(latest.current.data);
      // `data` is not a dependency: a cache update must not call `onCompleted`.
    }, [settled, error, networkStatus, variables, latest]);
    return { ...result, called: !options.skip };
  };
}

type ExecuteOptions<Data> = Callbacks<Data> & { context?: DefaultContext };
export type LazyQueryOptions<Data> = useLazyQuery.Options<Data> & ExecuteOptions<Data>;

/** Creates `use…LazyQuery`. Its execute function never rejects: it resolves with the error. */
export function createLazyQueryHook<Data, Variables>(
  document: TypedDocumentNode<Data, Variables>,
): <Preset extends Partial<Variables> = NoVariables>(
  options?: LazyQueryOptions<Data> & { variables?: Preset },
) => [
  execute: (...args: Arguments<ExecuteOptions<Data>, Remaining<Variables, Preset>>) => Promise<Result<Data>>,
  state: QueryState<Data, Variables>,
];
export function createLazyQueryHook(document: DocumentNode) {
  return function useGeneratedLazyQuery({
    onCompleted,
    onError,
    variables,
    context,
    ...options
  }: WithVariables<LazyQueryOptions<unknown>> = {}): HookTuple {
    const [execute, state] = useLazyQuery(document, options);
    const latest = useLatest({ onCompleted, onError, variables, context });
    const run = useCallback(
      async (callOptions: WithVariables<ExecuteOptions<unknown>> = {}): Promise<Result<unknown>> => {
        const merged = { ...latest.current, ...callOptions };
        // Without `retain`, Apollo aborts the request on unmount or on the next call.
        const result = await execute({
          variables: { ...latest.current.variables, ...callOptions.variables },
          context: merged.context,
        })
          .retain()
          .catch((error: ErrorLike) => ({ data: undefined, error }));
        if (result.error) merged.onError?.(result.error);
        else merged.onCompleted?.(result.data);
        return result;
      },
      [execute, latest],
    );
    return [run, state];
  };
}

export type MutationOptions<Data, Variables extends OperationVariables> = Omit<
  useMutation.Options<Data, Variables>,
  'variables'
>;

type MutationState<Data> = {
  data?: Data | null;
  error?: ErrorLike;
  loading: boolean;
  called: boolean;
  reset: () => void;
};

/** Creates `use…Mutation`. Its mutate function rejects only if there is no `onError`. */
export function createMutationHook<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
): <Preset extends Partial<Variables> = NoVariables>(
  options?: MutationOptions<Data, Variables> & { variables?: Preset },
) => [
  mutate: (...args: Arguments<MutationOptions<Data, Variables>, Remaining<Variables, Preset>>) => Promise<Result<Data>>,
  state: MutationState<Data>,
];
export function createMutationHook(document: DocumentNode) {
  return function useGeneratedMutation(options: useMutation.Options = {}): HookTuple {
    const [execute, state] = useMutation(document, options);
    const latest = useLatest(options);
    const mutate = useCallback(
      (callOptions: useMutation.Options = {}): Promise<Result<unknown>> => {
        const onError = callOptions.onError ?? latest.current.onError;
        const result = execute(callOptions);
        return onError ? result.catch((error: ErrorLike) => ({ error })) : result;
      },
      [execute, latest],
    );
    return [mutate, state];
  };
}
