/** An item's position: the key of its collection (null at the top level) and its index there. */
export type Place = { parent: string | null; index: number };

/** `to.index` is the index after the item has been removed from `from`. */
export type Move<Item> = { id: string; item: Item; from: Place; to: Place };

export type Nesting<Item> = {
  keyOf: (item: Item) => string;
  /** A collection's members, which may be an empty array. Nullish for an item that is no collection. */
  membersOf?: (item: Item) => readonly Item[] | null | undefined;
};

/**
 * A row of the flattened list. Every collection ends in an extra row,
 * so that "last in the collection" and "right after it" are two places.
 */
export type DragRow<Item> = {
  kind: 'item' | 'collection' | 'foldedCollection' | 'member' | 'collectionEnd';
  key: string;
  item: Item;
  place: Place;
};

/** `folded` is the key of the lifted item: a collection is dragged as a single row. */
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

/** Describes each member's place in its collection, by the member's key. */
export function describeMembers<Item>(
  rows: readonly DragRow<Item>[],
  describe: (collection: Item, position: number, total: number) => string,
): ReadonlyMap<string, string> {
  const positions = new Map<string, string>();
  let members: string[] = [];
  for (const { kind, key, item } of rows) {
    if (kind === 'member') members.push(key);
    if (kind !== 'collectionEnd') continue;
    for (const [index, member] of members.entries()) positions.set(member, describe(item, index + 1, members.length));
    members = [];
  }
  return positions;
}

/**
 * Keeps the identity of rows that are unchanged at the same index, so that only the others re-render. A row whose
 * index changed must be a new object, or FlashList would not pass it the new index.
 */
export function createRowMemo<Item>(): (rows: readonly DragRow<Item>[]) => DragRow<Item>[] {
  let previous: DragRow<Item>[] = [];
  return (rows) => {
    previous = rows.map((row, index) => {
      const known = previous[index];
      return known && isSameRow(known, row) ? known : row;
    });
    return previous;
  };
}

const isSameRow = (one: DragRow<unknown>, other: DragRow<unknown>): boolean =>
  one.kind === other.kind &&
  one.item === other.item &&
  one.place.parent === other.place.parent &&
  one.place.index === other.place.index;

/** A gap is the space before the row with the same index; the last gap follows the last row. */
function placeOfGap<Item>(rows: readonly DragRow<Item>[], gap: number): Place {
  return rows[gap]?.place ?? { parent: null, index: rows.filter((row) => row.place.parent === null).length };
}

/** Collections can't be nested. */
function canDropAt<Item>(rows: readonly DragRow<Item>[], lifted: number, gap: number): boolean {
  const isInCollection = gap < rows.length && rows[gap]?.place.parent !== null;
  return !isInCollection || rows[lifted]?.kind !== 'foldedCollection';
}

/** Null if the drop is not allowed or changes nothing. */
export function moveToGap<Item>(rows: readonly DragRow<Item>[], lifted: number, gap: number): Move<Item> | null {
  const row = rows[lifted];
  if (!row || gap === lifted || gap === lifted + 1 || !canDropAt(rows, lifted, gap)) return null;
  const from = row.place;
  const place = placeOfGap(rows, gap);
  const passesItself = place.parent === from.parent && place.index > from.index;
  const to = passesItself ? { ...place, index: place.index - 1 } : place;
  return { id: row.key, item: row.item, from, to };
}

/**
 * The gap nearest to the top edge of the lifted row, among the allowed ones. `topOf` measures as if that row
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
    if (isNearer && gap !== lifted + 1 && canDropAt(rows, lifted, gap)) nearest = gap;
  }
  return nearest;
}

export type Direction = 'up' | 'down';

/** The next gap in a direction, for keyboards and screen readers: into a collection, through it and out again. */
export function nextGap<Item>(rows: readonly DragRow<Item>[], lifted: number, direction: Direction): number | null {
  const step = direction === 'up' ? -1 : 1;
  for (let gap = lifted + step; gap >= 0 && gap <= rows.length; gap += step) {
    if (moveToGap(rows, lifted, gap)) return gap;
  }
  return null;
}

/**
 * The items after a move. A flat list needs no more; in others, `withMembers` returns a copy of a collection with the given
 * members.
 */
export function applyMove<Item>(
  items: readonly Item[],
  { item, from, to }: Move<Item>,
  { keyOf, membersOf }: Nesting<Item> = { keyOf: String },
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

/** The optimistic rows after a drop. `rowAfter` is the key of the row below the gap. */
export function rowsAfterDrop<Item>(
  rows: readonly DragRow<Item>[],
  { id, to }: Move<Item>,
  rowAfter: string | undefined,
): DragRow<Item>[] {
  const isMoved = (row: DragRow<Item>) => row.key === id || row.place.parent === id;
  const moved = rows.filter(isMoved).map((row): DragRow<Item> => {
    if (row.key !== id) return row;
    const kind = row.kind === 'collection' ? row.kind : to.parent === null ? 'item' : 'member';
    return { ...row, kind, place: to };
  });
  const others = rows.filter((row) => !isMoved(row));
  const index = rowAfter === undefined ? others.length : others.findIndex((row) => row.key === rowAfter);
  return others.toSpliced(index, 0, ...moved);
}
