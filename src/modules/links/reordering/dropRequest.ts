import type { Move } from '@/modules/common';
import type { Link, LinkMember } from '../shared/Link';

/** What the list that is dragged in knows its rows by. */
export const keyOfLink = ({ id }: { id: number }): string => `${id}`;

export type DropRequest =
  | { kind: 'reorderLinks'; variables: { id: number; source: number; destination: number } }
  | { kind: 'reorderChildLink'; variables: { input: { childId: number; position: number } } }
  | { kind: 'removeChildLink'; variables: { input: { childId: number; position: number } } }
  | { kind: 'setChildLink'; variables: { input: { parentId: number; childId: number; position: number } } };

/** What a drop among the shown links asks of the service. */
export function dropRequest(links: readonly Link[], { item, from, to }: Move<LinkMember>): DropRequest | null {
  const childId = item.id;
  if (from.parent === to.parent && from.index === to.index) return null;
  if (to.parent === null) {
    const destination = placeOnPage(links, childId, to.index);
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
 * The service also counts links that have no row here, and so do the links' positions. The dropped one comes right
 * below the row above it.
 */
function placeOnPage(links: readonly Link[], id: number, index: number): number {
  const above = links.filter((link) => link.id !== id)[index - 1];
  if (!above) return 0;
  const stoodAbove = links.some((link) => link.id === id && link.position < above.position);
  return stoodAbove ? above.position : above.position + 1;
}
