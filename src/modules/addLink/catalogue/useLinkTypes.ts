/*
 * Queries the link types of the selected account and converts them to categories that components
 * can show. Until the response has categories, the core links take their place; an error is both
 * shown and reported.
 */
import { useMemo } from 'react';
import { useGetLinkTypesQuery } from '@/api/generated/operations';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { useUserStore } from '@/core/user/UserStore';
import { defaultErrorHandler } from '@/services/http/errorToasts';
import { toCategory } from './categories';
import { CORE_LINKS } from './coreLinks';

/** What the selected account can add without a URL, by category. */
export function useLinkTypes() {
  const uuid = useUserStore((state) => state.user?.selectedAccount?.uuid);
  const { data, loading, refetch } = useGetLinkTypesQuery({
    variables: { uuid, withRecommended: false },
    onError: (error) => {
      defaultErrorHandler();
      CrashReporting.captureError(error);
    },
  });
  const categories = data?.getLinkTypes?.categories;
  // An empty list from the service stays empty, since ?? replaces just null and undefined. The
  // memo keeps the array's identity between renders, so the search records built from it aren't
  // rebuilt each time.
  const categorisedLinksTypes = useMemo(() => categories?.map(toCategory) ?? CORE_LINKS, [categories]);
  return { categorisedLinksTypes, loading, refetch };
}
