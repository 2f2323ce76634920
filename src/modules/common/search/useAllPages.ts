import { useEffect, useEffectEvent, useRef, useState } from 'react';

type Pages = {
  /** Where the next page starts. It tells the pages apart, so `onNextPage` needn't be stable. */
  endCursor: string | null | undefined;
  /** Undefined after the last page. */
  onNextPage: (() => Promise<unknown>) | undefined;
  isNeeded?: boolean;
};

/**
 * Loads all further pages, one after another, while they are needed. A failure stops this until a retry. Returns the state
 * for a `SectionFrame` below the list.
 */
export function useAllPages({ endCursor, onNextPage, isNeeded = true }: Pages) {
  const pending = useRef(new Set<typeof endCursor>());
  const [failed, setFailed] = useState<{ cursor: typeof endCursor }>();
  // A refresh starts the list again, and comes back to the page that failed.
  if (failed && failed.cursor !== endCursor) setFailed(undefined);
  const hasFailed = onNextPage !== undefined && failed !== undefined && failed.cursor === endCursor;
  const isLoading = isNeeded && !hasFailed && onNextPage !== undefined;

  const load = useEffectEvent(async (cursor: typeof endCursor) => {
    // A page may stop being needed and be needed again before it arrives.
    if (pending.current.has(cursor)) return;
    pending.current.add(cursor);
    try {
      await onNextPage?.();
    } catch {
      setFailed({ cursor });
    } finally {
      pending.current.delete(cursor);
    }
  });
  useEffect(() => {
    if (isLoading) void load(endCursor);
  }, [isLoading, endCursor]);

  return { isLoading, hasFailed, onRetry: () => setFailed(undefined) };
}
