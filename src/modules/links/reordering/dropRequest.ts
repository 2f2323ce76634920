import type { Move } from '@/modules/common';
import type { Link, LinkMember } from '../shared/Link';

/** The row key for `DragList` and `ListFrame`. */
export const keyOfLink = ({ id }: { id: number }): string => `${id}`;

export type DropRequest =
  | { kind: 'reorderLinks'; variables: { id: number; source: number; destination: number } }
  | { kind: 'reorderChildLink'; variables: { input: { childId: number; position: number } } }
  | { kind: 'removeChildLink'; variables: { input: { childId: number; position: number } } }
  | { kind: 'setChildLink'; variables: { input: { parentId: number; childId: number; position: number } } };

/** Translates a drop in the list into the mutation that saves it. Null if the link didn't move. */
export function dropRequest(links: readonly Link[], { item, from, to }: Move<LinkMember>): DropRequest | null {
  const childId = item.id;
  if (from.parent === to.parent && from.index === to.index) return null;
  if (to.parent === null) {
    const destination = toPagePosition(links, childId, to.index);
    if (from.parent !== null) {
      return { kind: 'removeChildLink', variables: { input: { childId, position: destination } } };
    }
    return { kind: 'reorderLinks', variables: { id: childId, source: item.position, destination } };
  }
  const input = { childId, position: to.index };
  if (from.parent === to.parent) return { kind: 'reorderChildLink', variables: { input } };
  return { kind: 'setChildLink', variables: { input: { ...input, parentId: Number(to.parent) } } };
}

/**
 * Converts a row index to a position on the service, which also counts links that have no row. The dropped link goes
 * directly below the row above it.
 */
function toPagePosition(links: readonly Link[], id: number, index: number): number {
  const above = links.filter((link) => link.id !== id)[index - 1];
  if (!above) return 0;
  const isMovingDown = links.some((link) => link.id === id && link.position < above.position);
  return isMovingDown ? above.position : above.position + 1;
}
