import { useEffect, useRef } from 'react';
import { useLoadingOverlayStore } from '@/modules/common';
import type { LinkMember } from '@/modules/links/shared/Link';
import { getStreamingData, savedOptionsOf } from './musicOptions';
import { useSaveMusicOptions } from './useSaveMusicOptions';

/**
 * Tries once to store the default list of a link that has none. The save is optimistic, so a second screen that shows
 * the link meanwhile doesn't repeat it.
 */
export function useStoreDefaultList(link: LinkMember | undefined, isMatchDataReady: boolean) {
  const saveOptions = useSaveMusicOptions();
  // A URL change runs under the overlay, and may end with a link type that has another mutation.
  const isChanging = useLoadingOverlayStore((state) => state.isVisible);
  const hasTried = useRef(false);

  useEffect(() => {
    if (!link?.url || !isMatchDataReady || isChanging || hasTried.current) return;
    const options = getStreamingData(link);
    if (options.length === 0 || savedOptionsOf(link).length > 0) return;
    hasTried.current = true;
    void saveOptions(link, options);
  }, [link, isChanging, isMatchDataReady, saveOptions]);
}
