import type { ApolloCache } from '@apollo/client';
import { readLink, readLinkOrder, rearrangeActiveLinks } from '../cache/linkCache';
import { placementOf, resolveDropPosition, type Drop, type Rearrangement } from '../cache/linkOrder';
import { unlistedPlacementOf, UnlistedLinkStore } from '../cache/UnlistedLinkStore';
import { showMoveError } from './errorToasts';

/**
 * The shared part of every change that moves a link. The user chose the position in the optimistic list, whose pending
 * changes may still fail, so `positionToSend` recomputes it for the confirmed list.
 */
export function linkMove(cache: ApolloCache, drop: Drop, moveTo: (position: number) => Rearrangement) {
  const positionIn = resolveDropPosition(readLinkOrder(cache, { optimistic: true }), drop);
  const move = (target: ApolloCache) => rearrangeActiveLinks(target, (order) => moveTo(positionIn(order))(order));
  const parent = drop.parentId ?? null;
  let sentPosition = drop.position;
  const onSaved = () => {
    if (!unlistedPlacementOf(drop.id)) return;
    UnlistedLinkStore.getState().setPlacement(drop.id, { parent, position: sentPosition });
  };
  return {
    options: { linkId: drop.id, optimisticUpdate: move, update: move, onSaved, onFailed: showMoveError },
    positionToSend: () => (sentPosition = positionIn(readLinkOrder(cache))),
    /** Returns the link if the confirmed list has it at the position that was sent. */
    readMovedLink() {
      const placement = placementOf(readLinkOrder(cache), drop.id) ?? unlistedPlacementOf(drop.id);
      const isMoved = placement?.parent === parent && placement.position === sentPosition;
      return isMoved ? readLink(cache, drop.id) : undefined;
    },
  };
}
