import { useCallback, useMemo, useRef, useState } from 'react';
import { useWaiting } from './useWaiting';

/** The scrolling that led to a failure is no wish to try again. */
const PAUSE_AFTER_FAILURE = 1000;

/**
 * A list tells of its end once for the same rows, so a user who stays near it would never get a page that failed.
 * `rows` are the same ones as another array whenever it should tell again.
 */
export function useNextPage<Item>(data: readonly Item[], load?: () => unknown) {
  const failedAt = useRef<number>(undefined);
  const [attempt, setAttempt] = useState(0);
  const rows = useMemo(() => (attempt === 0 ? data : [...data]), [data, attempt]);

  const waiting = useWaiting(async () => {
    try {
      await load?.();
    } catch (error) {
      failedAt.current = Date.now();
      throw error;
    }
  });

  const watchEndAnew = useCallback(() => {
    failedAt.current = undefined;
    setAttempt((count) => count + 1);
  }, []);

  const onScroll = useCallback(() => {
    if (failedAt.current !== undefined && Date.now() - failedAt.current > PAUSE_AFTER_FAILURE) watchEndAnew();
  }, [watchEndAnew]);

  return { ...waiting, rows, watchEndAnew, onScroll };
}
