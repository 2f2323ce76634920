import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { useTranslation } from '@/i18n/useTranslation';
import type { UseLinksResult } from '../shared/loading/useLinks';

/**
 * Maps `useLinks` to the loading, error and pagination props of `ListFrame`. The active links and the archive share one
 * cached list, so whichever is shown after the other passes `needsReload` and shows a loader until it has refetched.
 */
export function useLinkListFrame(list: UseLinksResult, needsReload: boolean) {
  const { t } = useTranslation();
  const { links, isLoadingLinks, isLastPage, errorLoadingLinks, refetch, handleFetchMore } = list;
  const [isReloading, setIsReloading] = useState(needsReload);
  const [hasSearchFailed, setHasSearchFailed] = useState(false);

  const reload = useEffectEvent(() =>
    refetch()
      .catch((error: unknown) => CrashReporting.captureError(error))
      .finally(() => setIsReloading(false)),
  );
  useEffect(() => {
    if (needsReload) void reload();
  }, [needsReload]);

  // An empty list never triggers `onNextPage`. But the loaded pages may hold only unsupported link types, so keep
  // loading until there is a row.
  const isSearching = links.length === 0 && !isLastPage && !isReloading && !errorLoadingLinks;
  const search = useCallback(() => {
    setHasSearchFailed(false);
    handleFetchMore().catch(() => setHasSearchFailed(true));
  }, [handleFetchMore]);
  useEffect(() => {
    if (isSearching) search();
  }, [isSearching, links, search]);

  const hasFailed = errorLoadingLinks !== undefined || (isSearching && hasSearchFailed);
  return {
    isLoading: isReloading || (isLoadingLinks && (links.length === 0 || hasFailed)),
    loaderType: 'loadingCorva' as const,
    hasFailed,
    errorText: t('LinksList:error.subTitle'),
    // A failed retry already shows through `errorLoadingLinks`.
    onRetry: isSearching ? search : () => void refetch().catch(() => undefined),
    onNextPage: isLastPage ? undefined : handleFetchMore,
  };
}
