import type { ErrorLike } from '@apollo/client';
import { toErrorLike } from '@apollo/client/errors';
import { useApolloClient, useFragment } from '@apollo/client/react';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useUserStore } from '@/core/user/UserStore';
import { useRereadOnReturn } from '@/services/graphql/useRereadOnReturn';
import { isListed, linkCacheId, linkFragment } from '../cache/linkCache';
import { findPlacement, type Placement } from '../cache/placement';
import { isSameList } from '../cache/shownLinks';
import { useUnlistedLinkStore } from '../cache/UnlistedLinkStore';
import { useCachedLinkList } from '../cache/useCachedLinkList';
import type { Link } from '../Link';
import { useIsDeletedOnWeb } from './deletedLinks';
import { linkQueue } from './linkQueue';
import { lookUpLink } from './lookUpLink';
import { reportLoadFailure } from './reportLoadFailure';

type LinkState =
  | { status: 'found'; link: Link & Placement }
  | { status: 'loading' | 'notFound'; link?: undefined }
  | { status: 'failed'; link?: undefined; error: ErrorLike };

export type UseLinkResult = LinkState & {
  /** For pull to refresh. Rejects if it fails; a link that is already shown stays. */
  refresh: () => Promise<void>;
  /** For a retry: the same, but it never rejects, because `status` shows the failure. */
  refetch: () => Promise<void>;
};

/**
 * Returns one link with its optimistic updates, and loads it if needed: top-level or in a collection, active or
 * archived. A link that is deleted or archived here while shown keeps its last value, so a closing screen doesn't flash
 * "not found".
 */
export function useLink(id: number): UseLinkResult {
  const account = useUserStore((state) => state.user?.selectedAccount?.uuid);
  const key = `${account}/${id}`;
  const { lookup, lookUp } = useLookup(id, key);

  const items = useCachedLinkList()?.items;
  const listed = useMemo(() => findPlacement(items ?? [], id), [items, id]);
  const unlisted = useUnlistedLinkStore((state) => state.placements.get(id));
  const lookedUp = lookup?.placement && (unlisted ?? lookup.placement);
  // At an account switch the cache is cleared a moment after `key` changes, so the last values go with the list too.
  const cacheKey = `${key}/${items !== undefined}`;
  const { parent, position } = useLastDefined(listed ?? lookedUp, cacheKey) ?? {};

  const fragment = useFragment({ ...linkFragment, from: linkCacheId(id) });
  const record = fragment.complete ? fragment.data : undefined;
  const current = useMemo(
    () => (record && parent !== undefined && position !== undefined ? { ...record, parent, position } : undefined),
    [record, parent, position],
  );
  const link = useLastDefined(current, cacheKey);
  const isDeletedOnWeb = useIsDeletedOnWeb(id);
  useRereadOnReturn(linkQueue, link !== undefined);

  // A refresh cuts the list back to its first page. Moves and `LinkStore` need the link in it, so its page is reloaded.
  // It may also have been deleted on the web, even as the last one.
  const isEmptied = items?.length === 0 && !unlisted;
  const isCutOff = record !== undefined && (isEmptied || isSameList(record.status, items?.[0]?.status));
  const isShown = link !== undefined;
  const needsLookup = account !== undefined && !listed && (!isShown || isCutOff);
  useEffect(() => {
    if (needsLookup) lookUp({ isSilent: isShown }).catch(() => undefined);
  }, [needsLookup, isShown, lookUp]);

  const refresh = useCallback(() => lookUp({ refresh: true }), [lookUp]);
  const refetch = useCallback(() => refresh().catch(() => undefined), [refresh]);
  const reload = { refresh, refetch };

  const isGone = lookup?.isMissing || (isDeletedOnWeb && !record);
  if (isGone && !listed) return { status: 'notFound', ...reload };
  if (link) return { status: 'found', link, ...reload };
  if (lookup?.error) return { status: 'failed', error: lookup.error, ...reload };
  return { status: 'loading', ...reload };
}

type Lookup = { key: string; placement?: Placement; isMissing?: boolean; error?: ErrorLike };

/** The result of the last lookup. A silent lookup only fills the cache. */
function useLookup(id: number, key: string) {
  const client = useApolloClient();
  const [lookup, setLookup] = useState<Lookup>();
  const mountedKey = useRef<string>(undefined);
  useEffect(() => {
    mountedKey.current = key;
    return () => {
      mountedKey.current = undefined;
    };
  }, [key]);

  const lookUp = useCallback(
    async ({ refresh = false, isSilent = false }) => {
      // A link that is missing only because of a pending deletion or archiving needn't be loaded again.
      if (isSilent && isListed(client.cache, id)) return;
      const isCancelled = () => mountedKey.current !== key;
      if (!isSilent) setLookup(undefined);
      try {
        const placement = await lookUpLink(client, id, { refresh, isCancelled });
        if (!isCancelled() && !isSilent) setLookup({ key, placement, isMissing: !placement });
      } catch (error) {
        reportLoadFailure(error);
        if (!isCancelled() && !isSilent) setLookup({ key, error: toErrorLike(error) });
        throw error;
      }
    },
    [client, id, key],
  );

  return { lookup: lookup?.key === key ? lookup : undefined, lookUp };
}

/** Returns the value or, while it is undefined, the last defined value for the same key. */
function useLastDefined<Value>(value: Value | undefined, key: string): Value | undefined {
  const [last, setLast] = useState({ key, value });
  if (last.key !== key || (value !== undefined && value !== last.value)) setLast({ key, value });
  return value ?? (last.key === key ? last.value : undefined);
}
