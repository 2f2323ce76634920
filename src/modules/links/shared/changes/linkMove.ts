import type { ApolloCache } from '@apollo/client';
import { readLink, readLinkOrder, rearrangeActiveLinks } from '../cache/linkCache';
import { placementOf, placeOfDrop, type Drop, type Rearrangement } from '../cache/linkOrder';
import { showMoveError } from './errorToasts';

/**
 * What all changes share that move a link, on the page or into a collection. The user chose the position among the links
 * on screen, whose own changes may yet fail: `positionToSend` is the same place among the confirmed ones.
 */
export function linkMove(cache: ApolloCache, drop: Drop, moveTo: (position: number) => Rearrangement) {
  const positionIn = placeOfDrop(readLinkOrder(cache, { optimistic: true }), drop);
  const move = (target: ApolloCache) => rearrangeActiveLinks(target, (order) => moveTo(positionIn(order))(order));
  let sentPosition: number | undefined;
  return {
    options: { optimisticUpdate: move, update: move, onFailed: showMoveError },
    positionToSend: () => (sentPosition = positionIn(readLinkOrder(cache))),
    /** The link, if the confirmed list has it where it was sent. */
    readMovedLink() {
      const placement = placementOf(readLinkOrder(cache), drop.id);
      const isMoved = placement?.parent === (drop.parentId ?? null) && placement.position === sentPosition;
      return isMoved ? readLink(cache, drop.id) : undefined;
    },
  };
}
