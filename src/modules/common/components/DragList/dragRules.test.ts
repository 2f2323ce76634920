/*
 * Checks the drag rules on one small list, without rendering anything. `lift` flattens the list
 * with the dragged item folded, and `drop` turns a gap into a move, applies it and writes the
 * outcome as text, or gives null when nothing moves. The step tests pass the gap from `nextGap` to
 * the same `drop`.
 */
import { applyMove, createRowMemo, moveToGap, nearestGap, nextGap, rowsOf, type Direction } from './dragRules';

type Item = { id: string; members?: Item[] };
const nesting = { keyOf: (item: Item) => item.id, membersOf: (item: Item) => item.members };
const withMembers = (collection: Item, members: Item[]) => ({ ...collection, members });

const items: Item[] = [
  { id: 'a' },
  { id: 'G', members: [{ id: 'm' }, { id: 'n' }] },
  { id: 'b' },
  { id: 'E', members: [] },
];

/** The rows while the item is dragged, and the index of its row. */
function lift(id: string) {
  // Folding matters only for a collection: lifting G leaves five rows instead of eight, so its gap
  // 5 is the list's end.
  const rows = rowsOf(items, nesting, id);
  return { rows, lifted: rows.findIndex((row) => row.key === id) };
}

/**
 * An empty members array is still truthy, so E is written as `E()` and not as a plain item.
 */
const write = (list: readonly Item[]): string =>
  list.map(({ id, members }) => (members ? `${id}(${write(members)})` : id)).join(' ');

function drop(id: string, gap: number | null): string | null {
  const { rows, lifted } = lift(id);
  const move = gap === null ? null : moveToGap(rows, lifted, gap);
  return move && write(applyMove(items, move, nesting, withMembers));
}

// Gaps before: a 0, G 1, m 2, n 3, end of G 4, b 5, E 6, end of E 7; the last one is 8. A lifted collection is one row.
test.each([
  ['at the end of the list', 'a', 8, 'G(m n) b E() a'],
  ['after the next collection', 'a', 5, 'G(m n) a b E()'],
  ['first in a collection', 'a', 2, 'G(a m n) b E()'],
  ['last in a collection', 'b', 4, 'a G(m n b) E()'],
  ['in an empty collection', 'm', 7, 'a G(n) b E(m)'],
  ['at another place of its collection', 'm', 4, 'a G(n m) b E()'],
  ['right after the collection that it leaves', 'n', 5, 'a G(m) n b E()'],
  ['at the top, out of its collection', 'm', 0, 'm a G(n) b E()'],
  ['with all its members', 'G', 5, 'a b E() G(m n)'],
  ['never in another collection, if it is one', 'G', 4, null],
  ['where it stands', 'b', 6, null],
])('an item lands %s', (_, id, gap, expected) => {
  // For `m` at gap 4, the end row gives index 2 in G; removing `m` from index 0 first makes that
  // 1, hence `G(n m)`.
  expect(drop(id, gap)).toBe(expected);
});

test.each<[string, Direction, string | null]>([
  ['a', 'up', null],
  ['a', 'down', 'G(a m n) b E()'],
  ['n', 'down', 'a G(m) n b E()'],
  ['b', 'up', 'a G(m n b) E()'],
  ['E', 'up', 'a G(m n) E() b'],
  ['G', 'down', 'a b G(m n) E()'],
])('one step of %s %s', (id, direction, expected) => {
  const { rows, lifted } = lift(id);
  expect(drop(id, nextGap(rows, lifted, direction))).toBe(expected);
});

test.each([
  ['a row gives way once half of it is covered', 'a', 30, 2],
  ['and not before', 'a', 20, 0],
  ['a collection stays between the items of the list', 'E', 120, 1],
  ['far below the list is its end', 'a', 9999, 8],
])('%s', (_, id, top, expected) => {
  const { rows, lifted } = lift(id);
  // Rows are 50 high, and gaps below the lifted row move up by one. With `a` lifted, gap 2 is at
  // 50, so a top of 30 is nearer to it than to 0.
  const topWithoutLifted = (gap: number) => (gap > lifted ? gap - 1 : gap) * 50;
  expect(nearestGap(rows, lifted, top, topWithoutLifted)).toBe(expected);
});

test('rows re-render when a collection above them folds, or they would shift by their old index', () => {
  const memoize = createRowMemo<Item>();
  const before = memoize(rowsOf(items, nesting));
  // `includes` compares identity: `b` moves from index 5 to 2, so it becomes a new object although
  // its place is unchanged.
  const kept = memoize(lift('G').rows).filter((row) => before.includes(row));
  expect(kept.map(({ key }) => key)).toEqual(['a']);
});
