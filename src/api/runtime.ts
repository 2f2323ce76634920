import type { DefaultContext, ErrorLike, NetworkStatus, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useLazyQuery, useMutation, useQuery, useSuspenseQuery } from '@apollo/client/react';
import { Kind, parse, type DefinitionNode, type DocumentNode } from 'graphql';
import { useCallback, useEffect, useRef } from 'react';

// Each factory below is typed by its first signature; the client's own types can't follow variables that are still open.

type Definitions = readonly DefinitionNode[];

/** Bundled as text, a seventh of the size of the parsed form; documents that share a fragment share its definition. */
export function definitionOf(text: string): () => Definitions {
  let parsed: Definitions | undefined;
  return () => (parsed ??= parse(text, { noLocation: true }).definitions);
}

/** Parsed when a screen first binds it: all of them at once would hold up the start on a phone. */
export function documentOf<Data, Variables>(parts: (() => Definitions)[]): TypedDocumentNode<Data, Variables> {
  const document: DocumentNode = { kind: Kind.DOCUMENT, definitions: [] };
  const own = { configurable: true, enumerable: true };
  return Object.defineProperty(document, 'definitions', {
    ...own,
    get() {
      const definitions = parts.flatMap((part) => part());
      // An ordinary field from now on, as those expect who copy a document and change the copy.
      Object.defineProperty(document, 'definitions', { ...own, writable: true, value: definitions });
      return definitions;
    },
  });
}

type Callbacks<Data> = {
  onCompleted?: (data: Data) => void;
  onError?: (error: ErrorLike) => void;
};

type WithVariables<Options> = Options & { variables?: OperationVariables };

type Nothing = Record<never, never>;

/** The options can be left out only where every variable can. */
type Arguments<Options, Variables> = Nothing extends Variables
  ? [options?: Options & { variables?: Variables }]
  : [options: Options & { variables: Variables }];

/** What is left to give when some variables were given before; those can be given anew. */
type Remaining<Variables, Given> = Omit<Variables, keyof Given> & Partial<Variables>;

type Pair = [send: unknown, state: unknown];

type Answer<Data> = { data?: Data | null; error?: ErrorLike };

type QueryState<Data, Variables> = {
  data: Data | undefined;
  previousData?: Data;
  error?: ErrorLike;
  loading: boolean;
  /** Whether the query was sent or answered from the cache, that is, not skipped. */
  called: boolean;
  networkStatus: NetworkStatus;
  refetch: (variables?: Partial<Variables>) => Promise<Answer<Data>>;
  fetchMore: (options: { variables?: Partial<Variables>; context?: DefaultContext }) => Promise<Answer<Data>>;
};

export type QueryOptions<Data> = Omit<useQuery.Base.Options<Data>, 'variables'> & Callbacks<Data>;

/** A query that is sent when the screen first shows, and whose state follows the cache. */
export function watchedQuery<Data, Variables>(
  document: TypedDocumentNode<Data, Variables>,
): (...args: Arguments<QueryOptions<Data>, Variables>) => QueryState<Data, Variables>;
export function watchedQuery(document: DocumentNode) {
  return function useWatchedQuery({ onCompleted, onError, ...options }: WithVariables<QueryOptions<unknown>> = {}) {
    const result = useQuery(document, options);
    const { data, error, loading, networkStatus, variables } = result;
    const latest = useLatest({ data, onCompleted, onError });
    const settled = !loading && !options.skip;
    useEffect(() => {
      if (!settled) return;
      if (error) latest.current.onError?.(error);
      else if (latest.current.data !== undefined) latest.current.onCompleted?.(latest.current.data);
      // Not when the data changes: a change of the cache completes no load.
    }, [settled, error, networkStatus, variables, latest]);
    return { ...result, called: !options.skip };
  };
}

type RunOptions<Data> = Callbacks<Data> & { context?: DefaultContext };
export type LazyQueryOptions<Data> = useLazyQuery.Options<Data> & RunOptions<Data>;

/** A query that is sent when its run function is called. The run never rejects: it answers with the failure. */
export function deferredQuery<Data, Variables>(
  document: TypedDocumentNode<Data, Variables>,
): <Given extends Partial<Variables> = Nothing>(
  options?: LazyQueryOptions<Data> & { variables?: Given },
) => [
  run: (...args: Arguments<RunOptions<Data>, Remaining<Variables, Given>>) => Promise<Answer<Data>>,
  state: QueryState<Data, Variables>,
];
export function deferredQuery(document: DocumentNode) {
  return function useDeferredQuery({
    onCompleted,
    onError,
    variables,
    context,
    ...options
  }: WithVariables<LazyQueryOptions<unknown>> = {}): Pair {
    const [execute, state] = useLazyQuery(document, options);
    const latest = useLatest({ onCompleted, onError, variables, context });
    const run = useCallback(
      async (own: WithVariables<RunOptions<unknown>> = {}): Promise<Answer<unknown>> => {
        const given = { ...latest.current, ...own };
        // Retained, so that a caller that has left the screen or runs it again still gets this answer.
        const answer = await execute({
          variables: { ...latest.current.variables, ...own.variables },
          context: given.context,
        })
          .retain()
          .catch((error: ErrorLike) => ({ data: undefined, error }));
        if (answer.error) given.onError?.(answer.error);
        else given.onCompleted?.(answer.data);
        return answer;
      },
      [execute, latest],
    );
    return [run, state];
  };
}

export type SuspenseQueryOptions = Omit<useSuspenseQuery.Base.Options, 'variables'>;

/** A query that holds the screen until its first answer. */
export function suspendingQuery<Data, Variables>(
  document: TypedDocumentNode<Data, Variables>,
): (...args: Arguments<SuspenseQueryOptions, Variables>) => Omit<QueryState<Data, Variables>, 'loading' | 'called'>;
export function suspendingQuery(document: DocumentNode) {
  return function useSuspendingQuery(options: WithVariables<SuspenseQueryOptions> = {}) {
    return useSuspenseQuery(document, options);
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

/** A mutation that is sent when its mutate function is called. It rejects only where no failure callback was given. */
export function mutation<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
): <Given extends Partial<Variables> = Nothing>(
  options?: MutationOptions<Data, Variables> & { variables?: Given },
) => [
  mutate: (...args: Arguments<MutationOptions<Data, Variables>, Remaining<Variables, Given>>) => Promise<Answer<Data>>,
  state: MutationState<Data>,
];
export function mutation(document: DocumentNode) {
  return function useMutationCall(options: useMutation.Options = {}): Pair {
    const [execute, state] = useMutation(document, options);
    const latest = useLatest(options);
    const mutate = useCallback(
      (own: useMutation.Options = {}): Promise<Answer<unknown>> => {
        const handled = own.onError ?? latest.current.onError;
        const answer = execute(own);
        return handled ? answer.catch((error: ErrorLike) => ({ error })) : answer;
      },
      [execute, latest],
    );
    return [mutate, state];
  };
}

function useLatest<Value>(value: Value) {
  const latest = useRef(value);
  useEffect(() => {
    latest.current = value;
  });
  return latest;
}
