import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { useTranslation } from '@/i18n/useTranslation';
import type { UseLinksResult } from '../shared/loading/useLinks';

/**
 * How a list of links loads, fails and goes on, as its frame takes it. The page and the archive share one cached list:
 * whichever shows after the other `needsReload`, and hides its links until it has them anew.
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

  // A list without rows has no end to reach. Yet links can follow pages of kinds that the app can't show.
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
    // Another failure shows as this one did.
    onRetry: isSearching ? search : () => void refetch().catch(() => undefined),
    onNextPage: isLastPage ? undefined : handleFetchMore,
  };
}
