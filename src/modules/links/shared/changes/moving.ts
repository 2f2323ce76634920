import type { ApolloCache } from '@apollo/client';
import { readLinkOrder } from '../cache/linkCache';
import { placeOfDrop, type Drop, type Rearrangement } from '../cache/linkOrder';
import { tellNotMoved } from './linkFailures';
import { rearranging } from './rearranging';

/**
 * The steps of a change that takes a link to a position, on the page or in a collection. The user chose it among the
 * links on the screen, with changes that may yet be refused: `positionToSend` is the same place among the saved ones.
 */
export function moving(cache: ApolloCache, drop: Drop, moveTo: (position: number) => Rearrangement) {
  const positionIn = placeOfDrop(readLinkOrder(cache, { pending: true }), drop);
  return {
    positionToSend: () => positionIn(readLinkOrder(cache)),
    steps: { ...rearranging(cache, (order) => moveTo(positionIn(order))(order)), onFailed: tellNotMoved },
  };
}
