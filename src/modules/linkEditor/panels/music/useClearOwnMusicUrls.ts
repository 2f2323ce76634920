import { useLinkFromCache } from '@/modules/links/shared/cache/useLinkFromCache';
import { getStreamingData, savedOptionsOf } from './musicOptions';
import { useSaveMusicOptions } from './useSaveMusicOptions';

/** For a link whose URL has changed: the creator's own URLs on other platforms still lead to the old music. */
export function useClearOwnMusicUrls() {
  const { getLinkFromCache } = useLinkFromCache();
  const saveOptions = useSaveMusicOptions();

  return async (id: number) => {
    const link = getLinkFromCache(id);
    const cleared = getStreamingData(link).map((option) => ({ ...option, url: '' }));
    if (!link?.url || cleared.length === 0) return;
    const saved = savedOptionsOf(link);
    const isStored = saved.length === cleared.length && saved.every(({ url }) => !url);
    if (!isStored) await saveOptions(link, cleared, { disableOptimisticResponse: true });
  };
}
