import type { ErrorLike, NetworkStatus } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback, useMemo, useState } from 'react';
import { LinkStatus } from '../../../api/generated/enumerations';
import { useGetLinksQuery } from '../../../api/generated/operations';
import { CrashReporting } from '../../../core/monitoring/CrashReporting';
import { UserStore } from '../../../core/user/UserStore';
import { linkQueue } from './changes/linkQueue';
import type { Link, LinkList } from './Link';
import { updateLinkAppSettingsStore } from './linkApps/updateLinkAppSettingsStore';
import { firstPageOf, readLinkList } from './linkCache';
import { isPrioritised, isRedirecting } from './linkRules';
import { LinkStore } from './LinkStore';
import { shownLinks } from './shownLinks';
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
  const { cache } = useApolloClient();
  const isAccountAvailable = UserStore((state) => state.isAccountAvailable);
  const [errorLoadingLinks, setErrorLoadingLinks] = useState<ErrorLike>();

  const query = useGetLinksQuery({
    variables: firstPageOf(status),
    skip: !isAccountAvailable,
    notifyOnNetworkStatusChange: true,
    onCompleted: () => {
      setErrorLoadingLinks(undefined);
      passOn(readLinkList(cache));
    },
    onError: (error) => {
      setErrorLoadingLinks(error);
      CrashReporting.captureError(error, { tags: { error_code: CrashReporting.ErrorCodes.LinksListLoadFailure } });
    },
  });
  const { refetch: load, fetchMore } = query;
  const list = isAccountAvailable ? query.data?.getLinks : undefined;
  const items = list?.items ?? noLinks;
  const links = useMemo(() => shownLinks(items, status), [items, status]);

  const refetch = useCallback(async () => {
    await linkQueue(() => load());
  }, [load]);
  const handleFetchMore = useCallback(
    async (numberOfLinks = firstPageOf(status).numberOfLinks) => {
      // Counted when its turn has come: the changes before it may have taken links away.
      await linkQueue(() => fetchMore({ variables: { numberOfLinks, skip: readLinkList(cache)?.items.length } }));
    },
    [cache, fetchMore, status],
  );

  return {
    links,
    isLoadingLinks: query.loading,
    refetch,
    handleFetchMore,
    fetchLinksNetworkStatus: query.networkStatus,
    isLastPage: items.length >= (list?.totalCount ?? 0),
    activeExpressLinkId: links.find((link) => isRedirecting(link))?.id,
    activePriorityLinkId: links.find(isPrioritised)?.id,
    errorLoadingLinks,
    refetchGetNotificationsForLinksQuery: useLinkNotifications(links, query.loading),
  };
}

/** Gives every loaded page to those who need the links outside the list, as the service has confirmed them. */
function passOn(list: LinkList | undefined): void {
  if (!list) return;
  LinkStore.getState().setLinks(list.items);
  void updateLinkAppSettingsStore(list.items);
}
