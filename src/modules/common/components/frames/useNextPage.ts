import { useCallback, useMemo, useRef, useState } from 'react';
import { useWaiting } from './useWaiting';

/** Scroll events right after a failure belong to the same swipe and must not retry. */
const PAUSE_AFTER_FAILURE = 1000;

/**
 * FlashList calls `onEndReached` once per `data` array, so a failed page would never be retried while the user stays
 * near the end. `rows` becomes a new copy of `data` whenever it should fire again.
 */
export function useNextPage<Item>(data: readonly Item[], load?: () => unknown) {
  const failedAt = useRef<number>(undefined);
  const [attempt, setAttempt] = useState(0);
  const [failedData, setFailedData] = useState<typeof data>();
  const rows = useMemo(() => (attempt === 0 ? data : [...data]), [data, attempt]);

  const waiting = useWaiting(async () => {
    try {
      await load?.();
    } catch (error) {
      failedAt.current = Date.now();
      setFailedData(data);
      throw error;
    }
  });

  const resetEndReached = useCallback(() => {
    failedAt.current = undefined;
    setAttempt((count) => count + 1);
  }, []);

  const onScroll = useCallback(() => {
    if (failedAt.current !== undefined && Date.now() - failedAt.current > PAUSE_AFTER_FAILURE) resetEndReached();
  }, [resetEndReached]);

  return {
    ...waiting,
    /** Until another attempt, or until the rows have changed. */
    hasFailed: !waiting.isWaiting && failedData === data,
    rows,
    resetEndReached,
    onScroll,
  };
}
