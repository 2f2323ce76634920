import { dropPosition } from '@/core/dropPosition';
import type { Placement } from './placement';

/** The list's structure as ids only, which is all that moving, removing and adding links needs. */
export type LinkOrder = {
  /** The number of top-level links, loaded or not. */
  totalCount: number;
  items: readonly OrderedLink[];
};

export type OrderedLink = { id: number; members: readonly number[] };

export type Rearrangement = (order: LinkOrder) => LinkOrder;

const withoutMembers = (id: number): OrderedLink => ({ id, members: [] });

/** Replaces the items and adjusts `totalCount`, which counts top-level links only. */
const withItems = ({ items, totalCount }: LinkOrder, changed: readonly OrderedLink[]): LinkOrder => ({
  items: changed,
  totalCount: Math.max(0, totalCount + changed.length - items.length),
});

/** Removes a top-level link or a member. With `keepsMembers`, a collection's members take its place. */
export const withoutLink =
  (id: number, { keepsMembers = false } = {}): Rearrangement =>
  (order) => {
    const keptMembers = (collection: OrderedLink) => (keepsMembers ? collection.members.map(withoutMembers) : []);
    const others = order.items.flatMap((link) => (link.id === id ? keptMembers(link) : [link]));
    return withItems(
      order,
      others.map((link) =>
        link.members.includes(id) ? { ...link, members: link.members.filter((member) => member !== id) } : link,
      ),
    );
  };

/**
 * Moves or inserts a link at the top level. `position` is counted without the link, and may be beyond the loaded pages.
 */
export const withLinkAt =
  (id: number, position: number): Rearrangement =>
  (order) => {
    const link = order.items.find((known) => known.id === id) ?? withoutMembers(id);
    const others = withoutLink(id)(order);
    const isBeyondLoaded = position > others.items.length && others.items.length < others.totalCount;
    if (isBeyondLoaded) return { ...others, totalCount: others.totalCount + 1 };
    return withItems(others, others.items.toSpliced(position, 0, link));
  };

/** Moves or inserts a link into a collection. If the collection isn't loaded, the link only leaves the list. */
export const withLinkInCollection =
  (parentId: number, id: number, position: number): Rearrangement =>
  (order) => {
    const others = withoutLink(id)(order);
    return {
      ...others,
      items: others.items.map((link) =>
        link.id === parentId ? { ...link, members: link.members.toSpliced(position, 0, id) } : link,
      ),
    };
  };

export const withMemberAt =
  (id: number, position: number): Rearrangement =>
  (order) => {
    const parent = order.items.find(({ members }) => members.includes(id));
    return parent ? withLinkInCollection(parent.id, id, position)(order) : order;
  };

/** Sorts by the positions in a response. Links that it doesn't include keep their index. */
export const inOrderOf =
  (links: readonly { id: number; position: number }[]): Rearrangement =>
  (order) => {
    const responsePositions = new Map(links.map(({ id, position }) => [id, position]));
    const positions = new Map(order.items.map(({ id }, index) => [id, responsePositions.get(id) ?? index]));
    const positionOf = ({ id }: OrderedLink) => positions.get(id) ?? 0;
    return { ...order, items: [...order.items].sort((link, other) => positionOf(link) - positionOf(other)) };
  };

/** Undefined until the link's page has loaded. */
export function placementOf({ items }: LinkOrder, id: number): Placement | undefined {
  for (const [index, link] of items.entries()) {
    if (link.id === id) return { parent: null, position: index };
    if (link.members.includes(id)) return { parent: link.id, position: link.members.indexOf(id) };
  }
  return undefined;
}

/** A top-level position, or one in the collection `parentId`, counted without the dropped link. */
export type Drop = { id: number; parentId?: number; position: number };

/** Recomputes a drop's position for another order. */
export function resolveDropPosition(seen: LinkOrder, { id, parentId, position }: Drop): (order: LinkOrder) => number {
  const neighbours = ({ items }: LinkOrder) =>
    parentId === undefined ? items.map((link) => link.id) : membersOf(items, parentId);
  const positionIn = dropPosition(neighbours(seen), id, position);
  return (order) => positionIn(neighbours(order));
}

const membersOf = (items: readonly OrderedLink[], parentId: number) =>
  items.find(({ id }) => id === parentId)?.members ?? [];
