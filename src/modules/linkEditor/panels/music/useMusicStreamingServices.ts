/*
 * Merges the link's saved options with the looked-up matches into one list for display, and sends
 * edits back as a whole list.
 */
import { useMemo } from 'react';
import { useLink } from '@/modules/links/shared/loading/useLink';
import { appendMatchData, getStreamingData, type MusicOption } from './musicOptions';
import { useMatches } from './useMatches';
import { useSaveMusicOptions } from './useSaveMusicOptions';
import { useStoreDefaultList } from './useStoreDefaultList';

/** A music link's streaming services in display order. `status` and `refetch` are those of the link. */
export function useMusicStreamingServices(linkId: number) {
  const { link, status, refetch } = useLink(linkId);
  const saveOptions = useSaveMusicOptions();
  const { matches, isMatchDataReady } = useMatches(link);
  // Empty while the link has no URL. Until matches arrive, only visible platforms with the
  // creator's own URL are active.
  const listData = useMemo(() => appendMatchData(getStreamingData(link), link, matches), [link, matches]);
  useStoreDefaultList(link, isMatchDataReady);

  function updateListData(list: readonly MusicOption[]) {
    if (link) void saveOptions(link, list);
  }

  return { listData, isMatchDataReady, updateListData, status, refetch };
}
