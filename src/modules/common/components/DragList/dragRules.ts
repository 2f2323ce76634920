/** Where an item stands: in which collection (null is the list itself), and as which of its members. */
export type Place = { parent: string | null; index: number };

/** An item on its way. `to.index` counts without the item itself. */
export type Move<Item> = { id: string; item: Item; from: Place; to: Place };

export type Nesting<Item> = {
  keyOf: (item: Item) => string;
  /** The members of a collection, also of an empty one; nothing for an item that can't hold any. */
  membersOf?: (item: Item) => readonly Item[] | null | undefined;
};

/**
 * The list as it is drawn, one row under the other. Every collection ends in a row of its own,
 * so that "last in the collection" and "right after it" are two places.
 */
export type DragRow<Item> = {
  kind: 'item' | 'collection' | 'foldedCollection' | 'member' | 'collectionEnd';
  key: string;
  item: Item;
  place: Place;
};

/** A collection on its way is folded: its members travel inside it. */
export function rowsOf<Item>(
  items: readonly Item[],
  { keyOf, membersOf }: Nesting<Item>,
  folded?: string | null,
): DragRow<Item>[] {
  return items.flatMap((item, index): DragRow<Item>[] => {
    const key = keyOf(item);
    const place = { parent: null, index };
    const members = membersOf?.(item);
    if (!members) return [{ kind: 'item', key, item, place }];
    if (key === folded) return [{ kind: 'foldedCollection', key, item, place }];
    return [
      { kind: 'collection', key, item, place },
      ...members.map((member, memberIndex): DragRow<Item> => {
        return { kind: 'member', key: keyOf(member), item: member, place: { parent: key, index: memberIndex } };
      }),
      { kind: 'collectionEnd', key: `${key}:end`, item, place: { parent: key, index: members.length } },
    ];
  });
}

/**
 * Rows that say the same as before at the same index stay the same objects, so that a list draws only those that
 * changed. It tells a row of a new index only when that is another object.
 */
export function createRowReuse<Item>(): (rows: readonly DragRow<Item>[]) => DragRow<Item>[] {
  let former: DragRow<Item>[] = [];
  return (rows) => {
    former = rows.map((row, index) => {
      const known = former[index];
      return known && saysTheSame(known, row) ? known : row;
    });
    return former;
  };
}

const saysTheSame = (one: DragRow<unknown>, other: DragRow<unknown>): boolean =>
  one.kind === other.kind &&
  one.item === other.item &&
  one.place.parent === other.place.parent &&
  one.place.index === other.place.index;

/** A gap is the space before the row of the same number; the last gap follows the last row. */
function placeOfGap<Item>(rows: readonly DragRow<Item>[], gap: number): Place {
  return rows[gap]?.place ?? { parent: null, index: rows.filter((row) => row.place.parent === null).length };
}

/** Collections don't hold collections. */
function isOpenTo<Item>(rows: readonly DragRow<Item>[], lifted: number, gap: number): boolean {
  const isInCollection = gap < rows.length && rows[gap]?.place.parent !== null;
  return !isInCollection || rows[lifted]?.kind !== 'foldedCollection';
}

/** The move that a drop into the gap makes; nothing where the item stands already. */
export function moveToGap<Item>(rows: readonly DragRow<Item>[], lifted: number, gap: number): Move<Item> | null {
  const row = rows[lifted];
  if (!row || gap === lifted || gap === lifted + 1 || !isOpenTo(rows, lifted, gap)) return null;
  const from = row.place;
  const place = placeOfGap(rows, gap);
  const passesItself = place.parent === from.parent && place.index > from.index;
  const to = passesItself ? { ...place, index: place.index - 1 } : place;
  return { id: row.key, item: row.item, from, to };
}

/**
 * The gap nearest to the top edge of the lifted row, among those open to it. `topOf` measures as if that row
 * had left the list already; `topOf(rows.length)` is the list's end.
 */
export function nearestGap<Item>(
  rows: readonly DragRow<Item>[],
  lifted: number,
  top: number,
  topOf: (gap: number) => number,
): number {
  let nearest = lifted;
  for (let gap = 0; gap <= rows.length; gap += 1) {
    const isNearer = Math.abs(topOf(gap) - top) < Math.abs(topOf(nearest) - top);
    if (isNearer && gap !== lifted + 1 && isOpenTo(rows, lifted, gap)) nearest = gap;
  }
  return nearest;
}

export type Direction = 'up' | 'down';

/** The next gap in a direction, for whoever moves rows without dragging: into a collection, through it and out again. */
export function nextGap<Item>(rows: readonly DragRow<Item>[], lifted: number, direction: Direction): number | null {
  const step = direction === 'up' ? -1 : 1;
  for (let gap = lifted + step; gap >= 0 && gap <= rows.length; gap += step) {
    if (moveToGap(rows, lifted, gap)) return gap;
  }
  return null;
}

/** The items after a move. `withMembers` puts other members into a collection. */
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

/** The rows right after a drop, before the list's owner has heard of it. */
export function rowsAfterDrop<Item>(
  rows: readonly DragRow<Item>[],
  { id, to }: Move<Item>,
  rowAfter: string | undefined,
): DragRow<Item>[] {
  const travels = (row: DragRow<Item>) => row.key === id || row.place.parent === id;
  const moved = rows.filter(travels).map((row): DragRow<Item> => {
    if (row.key !== id) return row;
    const kind = row.kind === 'collection' ? row.kind : to.parent === null ? 'item' : 'member';
    return { ...row, kind, place: to };
  });
  const others = rows.filter((row) => !travels(row));
  const index = rowAfter === undefined ? others.length : others.findIndex((row) => row.key === rowAfter);
  return others.toSpliced(index, 0, ...moved);
}
