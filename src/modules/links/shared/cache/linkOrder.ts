import type { Placement } from './placement';

/** Which link stands where: all that it takes to move, remove and add links, in any list of them. */
export type LinkOrder = {
  /** How many links there are on the page itself, loaded or not. */
  totalCount: number;
  items: readonly PlacedLink[];
};

export type PlacedLink = { id: number; members: readonly number[] };

export type Rearrangement = (order: LinkOrder) => LinkOrder;

const standingAlone = (id: number): PlacedLink => ({ id, members: [] });

/** Members of collections don't count. */
const withItems = ({ items, totalCount }: LinkOrder, changed: readonly PlacedLink[]): LinkOrder => ({
  items: changed,
  totalCount: Math.max(0, totalCount + changed.length - items.length),
});

/** Takes a link away, wherever it stands. The members of a collection go with it, or take its place. */
export const withoutLink =
  (id: number, { keepsMembers = false } = {}): Rearrangement =>
  (order) => {
    const heirs = (collection: PlacedLink) => (keepsMembers ? collection.members.map(standingAlone) : []);
    const others = order.items.flatMap((link) => (link.id === id ? heirs(link) : [link]));
    return withItems(
      order,
      others.map((link) =>
        link.members.includes(id) ? { ...link, members: link.members.filter((member) => member !== id) } : link,
      ),
    );
  };

/** Puts a link onto the page itself, from wherever it was. `position` counts without it, and may not be loaded. */
export const withLinkAt =
  (id: number, position: number): Rearrangement =>
  (order) => {
    const link = order.items.find((known) => known.id === id) ?? standingAlone(id);
    const others = withoutLink(id)(order);
    const isOutOfSight = position > others.items.length && others.items.length < others.totalCount;
    if (isOutOfSight) return { ...others, totalCount: others.totalCount + 1 };
    return withItems(others, others.items.toSpliced(position, 0, link));
  };

/** Puts a link into a collection, from wherever it was. One that isn't loaded yet takes it out of sight. */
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

/** The order in the service's response. Links that it doesn't mention stay where they are. */
export const inOrderOf =
  (links: readonly { id: number; position: number }[]): Rearrangement =>
  (order) => {
    const told = new Map(links.map(({ id, position }) => [id, position]));
    const places = new Map(order.items.map(({ id }, index) => [id, told.get(id) ?? index]));
    const placeOf = ({ id }: PlacedLink) => places.get(id) ?? 0;
    return { ...order, items: [...order.items].sort((link, other) => placeOf(link) - placeOf(other)) };
  };

/** Undefined until the link's page has loaded. */
export function placementOf({ items }: LinkOrder, id: number): Placement | undefined {
  for (const [index, link] of items.entries()) {
    if (link.id === id) return { parent: null, position: index };
    if (link.members.includes(id)) return { parent: link.id, position: link.members.indexOf(id) };
  }
  return undefined;
}

/** A position on the page, or in the collection `parentId`, counted without the link that goes there. */
export type Drop = { id: number; parentId?: number; position: number };

/** Finds the place of a drop again in another order: right below the nearest link above it that is still there. */
export function placeOfDrop(seen: LinkOrder, { id, parentId, position }: Drop): (order: LinkOrder) => number {
  const neighbours = ({ items }: LinkOrder) => {
    const all = parentId === undefined ? items.map((link) => link.id) : membersOf(items, parentId);
    return all.filter((other) => other !== id);
  };
  const above = neighbours(seen).slice(0, position).reverse();
  return (order) => {
    if (above.length < position) return position; // beyond the loaded links
    const others = neighbours(order);
    const nearest = above.find((other) => others.includes(other));
    return nearest === undefined ? 0 : others.indexOf(nearest) + 1;
  };
}

const membersOf = (items: readonly PlacedLink[], parentId: number) =>
  items.find(({ id }) => id === parentId)?.members ?? [];
