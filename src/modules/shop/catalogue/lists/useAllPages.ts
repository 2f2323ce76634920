import { useEffect, useState } from 'react';

/**
 * Loads all further pages, one after another, while they are needed. A failure stops this until a retry. Returns the state
 * for a `SectionFrame` below the list.
 * @param onNextPage Another function for each page, and undefined after the last.
 */
export function useAllPages(onNextPage: (() => Promise<unknown>) | undefined, isNeeded = true) {
  const [failedPage, setFailedPage] = useState<typeof onNextPage>();
  const hasFailed = onNextPage !== undefined && onNextPage === failedPage;
  useEffect(() => {
    if (isNeeded && !hasFailed) onNextPage?.().catch(() => setFailedPage(() => onNextPage));
  }, [onNextPage, isNeeded, hasFailed]);
  return {
    isLoading: isNeeded && !hasFailed && onNextPage !== undefined,
    hasFailed,
    onRetry: () => setFailedPage(undefined),
  };
}
