import { useCallback, useMemo } from 'react';
import { useSetLinkContext } from '@/modules/links/shared/changes/useSetLinkContext';
import { useLink } from '@/modules/links/shared/loading/useLink';
import { appendMatchData, getStreamingData, musicConfigOf, musicContextOf, type MusicOption } from './musicOptions';
import { useAutomaticSaves } from './useAutomaticSaves';
import { useMatches } from './useMatches';

/** A music link's streaming services in display order. `status` and `refetch` are those of the link. */
export function useMusicStreamingServices(linkId: number) {
  const { link, status, refetch } = useLink(linkId);
  const { setLinkContext } = useSetLinkContext();
  const { matches, isMatchDataReady } = useMatches(link);
  const listData = useMemo(() => appendMatchData(getStreamingData(link), link, matches), [link, matches]);

  const updateListData = useCallback(
    (list: readonly MusicOption[], disableOptimisticResponse = false) => {
      if (!link?.type) return;
      const options = list.map(({ type, visible, url }) => ({ type, visible, url }));
      void setLinkContext({
        id: link.id,
        config: musicConfigOf(link.type),
        context: { embedOption: musicContextOf(link)?.embedOption, options },
        disableOptimisticResponse,
      });
    },
    [link, setLinkContext],
  );
  useAutomaticSaves(link, isMatchDataReady, updateListData);

  return { listData, isMatchDataReady, updateListData, status, refetch };
}
