import { useWaiting } from './useWaiting';

type Query = { data: unknown; error?: unknown; refetch: () => Promise<unknown> };

/** How far a request has come. At most one flag is true, and the content shows when neither is. */
export type LoadState = {
  isLoading: boolean;
  hasFailed: boolean;
  onRetry: () => void;
};

export type RefreshableLoad = LoadState & {
  /** For pull-to-refresh. Rejects if it fails. */
  refresh: () => Promise<unknown>;
};

/**
 * The state of the query that a screen is about, for `QueryScreen` or a `SectionFrame`. If the screen also changes the
 * record, pass its queue's `refresh`: a plain refetch could overwrite a newer value.
 */
export function useLoadState(
  { data, error, refetch }: Query,
  refresh: () => Promise<unknown> = refetch,
): RefreshableLoad {
  const { isWaiting, run: onRetry } = useWaiting(refetch);
  const hasFailed = !data && Boolean(error) && !isWaiting;
  return { isLoading: !data && !hasFailed, hasFailed, onRetry, refresh };
}
