/*
 * Serves the links of one status from a cached list that all statuses share. An effect loads the
 * first page when an account is known but has no cached list; refetching and paging run through
 * `load`, which tracks what is running. Loaded links come back through `useCachedLinkList`, not
 * through the promises, which only signal success or failure.
 */
import { NetworkStatus, type ErrorLike } from '@apollo/client';
import { toErrorLike } from '@apollo/client/errors';
import { useApolloClient } from '@apollo/client/react';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { LinkStatus } from '@/api/generated/enumerations';
import { useUserStore } from '@/core/user/UserStore';
import { useRereadOnReturn } from '@/services/graphql/useRereadOnReturn';
import { shownLinks } from '../cache/shownLinks';
import { useCachedLinkList } from '../cache/useCachedLinkList';
import type { Link } from '../Link';
import { linkQueue } from './linkQueue';
import { ensureLinksLoaded, loadFirstPage, loadNextPage } from './loadLinks';
import { reportLoadFailure } from './reportLoadFailure';
import { useLinkNotifications } from './useLinkNotifications';

/**
 * One shared array, so that the memo on `links` and those depending on it don't recompute on every
 * render without a list.
 */
const noLinks: Link[] = [];

export type UseLinksResult = {
  links: Link[];
  isLoadingLinks: boolean;
  /** Loads the first page again. Rejects when that fails. */
  refetch: () => Promise<void>;
  /** Loads the next page. Rejects when that fails. */
  handleFetchMore: (numberOfLinks?: number) => Promise<void>;
  fetchLinksNetworkStatus: NetworkStatus;
  /**
   * Compares cached links, hidden ones included, with the total. Also true without a list, as 0 >=
   * 0.
   */
  isLastPage: boolean;
  errorLoadingLinks: ErrorLike | undefined;
  refetchGetNotificationsForLinksQuery: () => Promise<void>;
};

/** The account's active or archived links, paginated. */
export function useLinks({ status = LinkStatus.Active }: { status?: LinkStatus } = {}): UseLinksResult {
  const client = useApolloClient();
  const account = useUserStore((state) => state.user?.selectedAccount?.uuid);
  const [failure, setFailure] = useState<{ account: typeof account; error: ErrorLike }>();
  const [loads, setLoads] = useState<readonly NetworkStatus[]>([]);

  // Closes over the account its load began for, so a late failure after a switch doesn't match the
  // new account and stays hidden.
  const fail = useCallback(
    (error: unknown) => {
      setFailure({ account, error: toErrorLike(error) });
      reportLoadFailure(error);
    },
    [account],
  );

  const cached = useCachedLinkList();
  const list = account === undefined ? undefined : cached;
  const needsFirstPage = account !== undefined && !list;
  useRereadOnReturn(linkQueue, list !== undefined);
  // `fail` changes with the account, so a switch reruns this even if `needsFirstPage` stays true.
  // The cleanup drops the old error, also once a list arrives.
  useEffect(() => {
    if (!needsFirstPage) return;
    ensureLinksLoaded(client, status).catch(fail);
    return () => setFailure(undefined);
  }, [client, fail, needsFirstPage, status]);

  const items = list?.items ?? noLinks;
  const links = useMemo(() => shownLinks(items, status), [items, status]);

  // `loads` has one entry per running load: when one of two overlapping loads settles, one entry
  // is left and `isLoadingLinks` stays true.
  const load = useCallback(async (kind: NetworkStatus, loading: Promise<void>) => {
    setLoads((running) => [...running, kind]);
    await loading.finally(() => setLoads((running) => running.slice(1)));
  }, []);

  const refetch = useCallback(async () => {
    try {
      await load(NetworkStatus.refetch, loadFirstPage(client, status));
      setFailure(undefined);
    } catch (error) {
      fail(error);
      throw error;
    }
  }, [client, fail, load, status]);

  const handleFetchMore = useCallback(
    (numberOfLinks?: number) => load(NetworkStatus.fetchMore, loadNextPage(client, status, numberOfLinks)),
    [client, load, status],
  );

  const errorLoadingLinks = failure?.account === account ? failure?.error : undefined;
  // After a failed first load the page is still needed, but the error ends the loading state.
  const isLoadingFirstPage = needsFirstPage && !errorLoadingLinks;
  const isLoadingLinks = isLoadingFirstPage || loads.length > 0;
  const idleStatus = errorLoadingLinks ? NetworkStatus.error : NetworkStatus.ready;
  // `useLinkNotifications` is a hook called while this object is built, so no return may come
  // before it.
  return {
    links,
    isLoadingLinks,
    refetch,
    handleFetchMore,
    fetchLinksNetworkStatus: loads[0] ?? (isLoadingFirstPage ? NetworkStatus.loading : idleStatus),
    isLastPage: items.length >= (list?.totalCount ?? 0),
    errorLoadingLinks,
    refetchGetNotificationsForLinksQuery: useLinkNotifications(links, isLoadingLinks),
  };
}
