import type { Move } from '../../common/components/DragList/dragRules';
import type { Link, LinkMember } from './Link';

/** What the list that is dragged in knows its rows by. */
export const keyOfLink = ({ id }: { id: number }): string => `${id}`;

export type DropRequest =
  | { kind: 'reorderLinks'; variables: { id: number; source: number; destination: number } }
  | { kind: 'reorderChildLink'; variables: { input: { childId: number; position: number } } }
  | { kind: 'removeChildLink'; variables: { input: { childId: number; position: number } } }
  | { kind: 'setChildLink'; variables: { input: { parentId: number; childId: number; position: number } } };

/**
 * What a drop asks of the service. `links` are those of the page, `shown` those among them that have a row: the service
 * counts all. Members of a collection all have one.
 */
export function dropRequest(
  links: readonly Link[],
  shown: readonly Link[],
  { item, from, to }: Move<LinkMember>,
): DropRequest | null {
  const { id } = item;
  if (to.parent !== null) {
    const input = { childId: id, position: to.index };
    if (from.parent !== to.parent) {
      return { kind: 'setChildLink', variables: { input: { ...input, parentId: Number(to.parent) } } };
    }
    return from.index === to.index ? null : { kind: 'reorderChildLink', variables: { input } };
  }

  const destination = placeOnPage(links, shown, id, to.index);
  if (from.parent !== null) {
    return { kind: 'removeChildLink', variables: { input: { childId: id, position: destination } } };
  }
  const source = links.findIndex((link) => link.id === id);
  return from.index === to.index ? null : { kind: 'reorderLinks', variables: { id, source, destination } };
}

/** Right below the row under which the link was dropped, however many links without a row follow that one. */
function placeOnPage(links: readonly Link[], shown: readonly Link[], id: number, index: number): number {
  const above = shown.filter((link) => link.id !== id)[index - 1];
  const others = links.filter((link) => link.id !== id);
  return above ? others.findIndex((link) => link.id === above.id) + 1 : 0;
}
