import { applyMove, moveToGap, nearestGap, rowsOf, stepMove, type Direction } from './dragRules';

type Item = { id: string; members?: Item[] };
const nesting = { keyOf: (item: Item) => item.id, membersOf: (item: Item) => item.members };

const items: Item[] = [
  { id: 'a' },
  { id: 'G', members: [{ id: 'm' }, { id: 'n' }] },
  { id: 'b' },
  { id: 'E', members: [] },
];
const rows = rowsOf(items, nesting);
const rowOf = (key: string) => rows.findIndex((row) => row.key === key);

function write(list: readonly Item[]): string {
  return list.map(({ id, members }) => (members ? `${id}(${write(members)})` : id)).join(' ');
}

function after(move: ReturnType<typeof moveToGap<Item>>): string | null {
  return move && write(applyMove(items, move, nesting, (collection, members) => ({ ...collection, members })));
}

/** a | G | m | n | end of G | b | E | end of E: the gap before each row, and one after the last. */
test.each([
  ['to the end of the list', 'a', 8, 'G(m n) b E() a'],
  ['over the next collection', 'a', 5, 'G(m n) a b E()'],
  ['first into a collection', 'a', 2, 'G(a m n) b E()'],
  ['last into a collection', 'b', 4, 'a G(m n b) E()'],
  ['into an empty collection', 'm', 7, 'a G(n) b E(m)'],
  ['to another place in its collection', 'm', 4, 'a G(n m) b E()'],
  ['out of its collection, right after it', 'n', 5, 'a G(m) n b E()'],
  ['out of its collection, to the top', 'm', 0, 'm a G(n) b E()'],
  ['a whole collection', 'G', 8, 'a b E() G(m n)'],
  ['a collection into another one: refused', 'G', 7, null],
  ['a collection into itself: refused', 'G', 3, null],
  ['where it stands', 'b', 6, null],
])('a drop %s', (_, key, gap, expected) => {
  expect(after(moveToGap(rows, rowOf(key), gap))).toBe(expected);
});

test.each<[string, Direction, string | null]>([
  ['a', 'up', null],
  ['a', 'down', 'G(a m n) b E()'],
  ['n', 'down', 'a G(m) n b E()'],
  ['b', 'up', 'a G(m n b) E()'],
  ['E', 'up', 'a G(m n) E() b'],
  ['G', 'up', 'G(m n) a b E()'],
])('one step of %s %s', (key, direction, expected) => {
  expect(after(stepMove(rows, rowOf(key), direction))).toBe(expected);
});

test('a drop lands in the nearest gap, and a collection only between the items of the list', () => {
  const topOf = (gap: number) => gap * 50;
  expect(nearestGap(rows, rowOf('a'), 170, topOf)).toBe(3);
  expect(nearestGap(rows, rowOf('E'), 170, topOf)).toBe(5);
  expect(nearestGap(rows, rowOf('a'), 9999, topOf)).toBe(8);
});
