import { NetworkStatus, type ErrorLike } from '@apollo/client';
import { toErrorLike } from '@apollo/client/errors';
import { useApolloClient } from '@apollo/client/react';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { LinkStatus } from '@/api/generated/enumerations';
import { useGetLinksQuery } from '@/api/generated/operations';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { useUserStore } from '@/core/user/UserStore';
import { firstPageOf } from '../cache/linkCache';
import { shownLinks } from '../cache/shownLinks';
import { useCachedLinkList } from '../cache/useCachedLinkList';
import type { Link } from '../Link';
import { isPrioritised, isRedirecting } from '../rules/linkRules';
import { loadFirstPage, loadNextPage, passOnLinks } from './loadLinks';
import { useLinkNotifications } from './useLinkNotifications';

const noLinks: Link[] = [];

export type UseLinksResult = {
  links: Link[];
  isLoadingLinks: boolean;
  /** Loads the first page again. Rejects when that fails. */
  refetch: () => Promise<void>;
  /** Loads the next page. Rejects when that fails. */
  handleFetchMore: (numberOfLinks?: number) => Promise<void>;
  fetchLinksNetworkStatus: NetworkStatus;
  isLastPage: boolean;
  /** The link to which all visitors are sent on. */
  activeExpressLinkId: number | undefined;
  /** The link that is highlighted. */
  activePriorityLinkId: number | undefined;
  errorLoadingLinks: ErrorLike | undefined;
  refetchGetNotificationsForLinksQuery: () => Promise<void>;
};

/** The account's links, page by page: those of the page itself, or the archived ones. */
export function useLinks({ status = LinkStatus.Active }: { status?: LinkStatus } = {}): UseLinksResult {
  const client = useApolloClient();
  const isAccountAvailable = useUserStore((state) => state.isAccountAvailable);
  const [keptError, setKeptError] = useState<ErrorLike>();
  const [loads, setLoads] = useState<readonly NetworkStatus[]>([]);

  const fail = useCallback((error: ErrorLike) => {
    setKeptError(error);
    CrashReporting.captureError(error, { tags: { error_code: CrashReporting.ErrorCodes.LinksListLoadFailure } });
  }, []);

  const cached = useCachedLinkList();
  const list = isAccountAvailable ? cached : undefined;
  const hasList = list !== undefined;
  const firstLoad = useGetLinksQuery({
    variables: firstPageOf(status),
    skip: !isAccountAvailable || hasList,
    notifyOnNetworkStatusChange: true,
    onError: fail,
  });
  useEffect(() => {
    if (!hasList) return;
    setKeptError(undefined);
    passOnLinks(client.cache);
  }, [client, hasList]);

  const items = list?.items ?? noLinks;
  const links = useMemo(() => shownLinks(items, status), [items, status]);

  const load = useCallback(async (kind: NetworkStatus, loading: Promise<void>) => {
    setLoads((running) => [...running, kind]);
    await loading.finally(() => setLoads((running) => running.slice(1)));
  }, []);

  const refetch = useCallback(async () => {
    try {
      await load(NetworkStatus.refetch, loadFirstPage(client, status));
      setKeptError(undefined);
    } catch (error) {
      fail(toErrorLike(error));
      throw error;
    }
  }, [client, fail, load, status]);

  const handleFetchMore = useCallback(
    (numberOfLinks?: number) => load(NetworkStatus.fetchMore, loadNextPage(client, status, numberOfLinks)),
    [client, load, status],
  );

  // It is kept only after a drawing, in which the list would seem to be empty.
  const errorLoadingLinks = keptError ?? (hasList ? undefined : firstLoad.error);
  const isLoadingLinks = firstLoad.loading || loads.length > 0;
  return {
    links,
    isLoadingLinks,
    refetch,
    handleFetchMore,
    fetchLinksNetworkStatus: loads[0] ?? (errorLoadingLinks ? NetworkStatus.error : firstLoad.networkStatus),
    isLastPage: items.length >= (list?.totalCount ?? 0),
    activeExpressLinkId: links.find((link) => isRedirecting(link))?.id,
    activePriorityLinkId: links.find(isPrioritised)?.id,
    errorLoadingLinks,
    refetchGetNotificationsForLinksQuery: useLinkNotifications(links, isLoadingLinks),
  };
}
