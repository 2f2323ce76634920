import { useEffect, useRef } from 'react';
import { useLoadingOverlayStore } from '@/modules/common';
import { useLinkFromCache } from '@/modules/links/shared/cache/useLinkFromCache';
import type { LinkMember } from '@/modules/links/shared/Link';
import { getStreamingData, savedOptionsOf, type MusicOption } from './musicOptions';

type Save = (options: readonly MusicOption[], disableOptimisticResponse: boolean) => void;

/**
 * Stores the default list once for a link that has none, and clears the creator's own URLs when the link's URL has
 * changed, since they lead to the old music.
 */
export function useAutomaticSaves(link: LinkMember | undefined, isMatchDataReady: boolean, save: Save) {
  const { getLinkFromCache } = useLinkFromCache();
  // A URL change takes several requests under the overlay: it may be refused, or end with another link type.
  const isChanging = useLoadingOverlayStore((state) => state.isVisible);
  const knownUrl = useRef<string>(undefined);
  const hasSaved = useRef(false);

  useEffect(() => {
    const confirmed = link && getLinkFromCache(link.id);
    if (!link || !confirmed?.url) return;
    knownUrl.current ??= confirmed.url;
    const isSettled = !isChanging && link.url === confirmed.url && link.type === confirmed.type;
    const options = getStreamingData(link);
    if (!isSettled || options.length === 0) return;

    const saved = savedOptionsOf(link);
    if (knownUrl.current !== confirmed.url) {
      knownUrl.current = confirmed.url;
      if (saved.length === options.length && saved.every(({ url }) => !url)) return;
      const cleared = options.map((option) => ({ ...option, url: '' }));
      hasSaved.current = true;
      save(cleared, true);
    } else if (saved.length === 0 && isMatchDataReady && !hasSaved.current) {
      hasSaved.current = true;
      save(options, true);
    }
  }, [link, isChanging, isMatchDataReady, getLinkFromCache, save]);
}
