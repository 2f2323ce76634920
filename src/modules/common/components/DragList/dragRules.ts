/** Where an item stands: in which collection (null is the list itself), and as which of its members. */
export type Place = { parent: string | null; index: number };

/** An item on its way. `to.index` counts without the item itself. */
export type Move<Item> = { id: string; item: Item; from: Place; to: Place };

export type Nesting<Item> = {
  keyOf: (item: Item) => string;
  /** The members of a collection, also an empty one; nothing for an item that can't hold any. */
  membersOf?: (item: Item) => readonly Item[] | null | undefined;
};

/**
 * The list as it is drawn, one row under the other. Every collection ends in a row of its own,
 * so that "last in the collection" and "right after it" are two places.
 */
export type DragRow<Item> = {
  kind: 'item' | 'collection' | 'member' | 'collectionEnd';
  key: string;
  item: Item;
  place: Place;
  /** Rows that travel along, this one included. */
  span: number;
  /** Members of the collection that this row opens or closes. */
  memberCount: number;
};

export function rowsOf<Item>(items: readonly Item[], { keyOf, membersOf }: Nesting<Item>): DragRow<Item>[] {
  return items.flatMap((item, index) => {
    const key = keyOf(item);
    const place = { parent: null, index };
    const members = membersOf?.(item);
    if (!members) return [{ kind: 'item', key, item, place, span: 1, memberCount: 0 }];

    const memberCount = members.length;
    const rows: DragRow<Item>[] = members.map((member, memberIndex) => ({
      kind: 'member',
      key: keyOf(member),
      item: member,
      place: { parent: key, index: memberIndex },
      span: 1,
      memberCount: 0,
    }));
    return [
      { kind: 'collection', key, item, place, span: memberCount + 2, memberCount },
      ...rows,
      {
        kind: 'collectionEnd',
        key: `${key}:end`,
        item,
        place: { parent: key, index: memberCount },
        span: 1,
        memberCount,
      },
    ];
  });
}

/** A gap is the space before the row of the same number; the last gap follows the last row. */
export function placeOfGap<Item>(rows: readonly DragRow<Item>[], gap: number): Place {
  return rows[gap]?.place ?? { parent: null, index: rows.filter((row) => row.place.parent === null).length };
}

/** Whether the row may land there: collections don't hold collections. */
export function isOpenTo<Item>(rows: readonly DragRow<Item>[], lifted: number, gap: number): boolean {
  return rows[lifted]?.kind !== 'collection' || placeOfGap(rows, gap).parent === null;
}

/** The move that a drop into the gap makes; nothing where the item stands already. */
export function moveToGap<Item>(rows: readonly DragRow<Item>[], lifted: number, gap: number): Move<Item> | null {
  const row = rows[lifted];
  if (!row || row.kind === 'collectionEnd' || !isOpenTo(rows, lifted, gap)) return null;
  if (gap >= lifted && gap <= lifted + row.span) return null;

  const from = row.place;
  const gapPlace = placeOfGap(rows, gap);
  const passesItself = gapPlace.parent === from.parent && gapPlace.index > from.index;
  const to = passesItself ? { ...gapPlace, index: gapPlace.index - 1 } : gapPlace;
  return { id: row.key, item: row.item, from, to };
}

/** The gap nearest to a height, among those open to the lifted row. `topOf(rows.length)` is the end of the list. */
export function nearestGap<Item>(
  rows: readonly DragRow<Item>[],
  lifted: number,
  height: number,
  topOf: (gap: number) => number,
): number {
  let nearest = lifted;
  for (let gap = 0; gap <= rows.length; gap += 1) {
    const isNearer = Math.abs(topOf(gap) - height) < Math.abs(topOf(nearest) - height);
    if (isNearer && isOpenTo(rows, lifted, gap)) nearest = gap;
  }
  return nearest;
}

export type Direction = 'up' | 'down';

/** The next place in a direction, for whoever moves rows without dragging: into a collection, through it and out again. */
export function stepMove<Item>(
  rows: readonly DragRow<Item>[],
  lifted: number,
  direction: Direction,
): Move<Item> | null {
  const step = direction === 'up' ? -1 : 1;
  for (let gap = lifted + step; gap >= 0 && gap <= rows.length; gap += step) {
    const move = moveToGap(rows, lifted, gap);
    if (move) return move;
  }
  return null;
}

/** The items after a move. `withMembers` puts new members into a collection. */
export function applyMove<Item>(
  items: readonly Item[],
  { item, from, to }: Move<Item>,
  { keyOf, membersOf }: Nesting<Item>,
  withMembers: (collection: Item, members: Item[]) => Item = (collection) => collection,
): Item[] {
  const change = (list: readonly Item[], { parent, index }: Place, edit: (members: Item[], index: number) => void) => {
    if (parent === null) {
      const changed = [...list];
      edit(changed, index);
      return changed;
    }
    return list.map((collection) => {
      if (keyOf(collection) !== parent) return collection;
      const members = [...(membersOf?.(collection) ?? [])];
      edit(members, index);
      return withMembers(collection, members);
    });
  };
  const without = change(items, from, (members, index) => members.splice(index, 1));
  return change(without, to, (members, index) => members.splice(index, 0, item));
}
