/*
 * Turns a list of options into the context that the link's mutation expects, choosing the config
 * by link type.
 */
import { useCallback } from 'react';
import { useSetLinkContext } from '@/modules/links/shared/changes/useSetLinkContext';
import type { LinkMember } from '@/modules/links/shared/Link';
import { musicConfigOf, musicContextOf, type MusicOption } from './musicOptions';

/** Saves a music link's whole list of streaming services. */
export function useSaveMusicOptions() {
  const { setLinkContext } = useSetLinkContext();
  // Copying three fields keeps extras such as `isActive` out of the input. The callback is
  // memoized because effects depend on it.
  return useCallback(
    (link: LinkMember, list: readonly MusicOption[], { disableOptimisticResponse = false } = {}) =>
      setLinkContext({
        id: link.id,
        config: musicConfigOf(link.type),
        context: {
          embedOption: musicContextOf(link)?.embedOption,
          options: list.map(({ type, visible, url }) => ({ type, visible, url })),
        },
        disableOptimisticResponse,
      }),
    [setLinkContext],
  );
}
