/*
 * Checks the functions that rearrange a list of link ids, with each order written as a short
 * string. `orderOf` parses such a string and `textOf` prints the result back, so a case reads as
 * text before and text after. The first table runs rearrangements; the second carries the position
 * of a drop over to an order that has changed since.
 */
import {
  inOrderOf,
  resolveDropPosition,
  withLinkAt,
  withLinkInCollection,
  withMemberAt,
  withoutLink,
  type Drop,
  type LinkOrder,
  type Rearrangement,
} from './linkOrder';

/** Notation: one letter per link, with members in parentheses: "AB(xy)C". */
const idOf = (letter: string) => letter.charCodeAt(0);
/**
 * The ids are character codes, such as 65 for A and 120 for x, which lets `textOf` turn them back
 * into letters.
 */
const [A, B, C, N, x, y] = ['A', 'B', 'C', 'N', 'x', 'y'].map(idOf) as [number, number, number, number, number, number];

function orderOf(text: string): LinkOrder {
  // "AB(xy)C" gives three matches: A, B with "xy", and C. Without parentheses the second group is
  // undefined, and its default '' splits into an empty array.
  const items = [...text.matchAll(/(\w)(?:\((\w*)\))?/g)].map(([, letter = '', members = '']) => ({
    id: idOf(letter),
    members: members.split('').map(idOf),
  }));
  // Five more links aren't loaded yet.
  return { items, totalCount: items.length + 5 };
}

const textOf = ({ items }: LinkOrder) =>
  items
    .map(({ id, members }) => String.fromCharCode(id) + (members.length ? `(${String.fromCharCode(...members)})` : ''))
    .join('');

test.each<[change: string, rearrange: Rearrangement, before: string, after: string]>([
  ['a link is removed', withoutLink(A), 'AB(xy)C', 'B(xy)C'],
  ['a collection is removed with its members', withoutLink(B), 'AB(xy)C', 'AC'],
  ['a collection is removed, its members stay', withoutLink(B, { keepsMembers: true }), 'AB(xy)C', 'AxyC'],
  ['a member is removed', withoutLink(x), 'AB(xy)C', 'AB(y)C'],
  ['a link moves down', withLinkAt(A, 2), 'AB(xy)C', 'B(xy)CA'],
  ['a collection moves with its members', withLinkAt(B, 0), 'AB(xy)C', 'B(xy)AC'],
  ['a link is added', withLinkAt(N, 0), 'AB(xy)C', 'NAB(xy)C'],
  ['a member leaves its collection', withLinkAt(y, 1), 'AB(xy)C', 'AyB(x)C'],
  ['a link joins a collection', withLinkInCollection(B, A, 1), 'AB(xy)C', 'B(xAy)C'],
  ['a member changes its collection', withLinkInCollection(C, x, 0), 'AB(xy)C(z)', 'AB(y)C(xz)'],
  ['a link joins a collection that isn’t loaded', withLinkInCollection(N, A, 0), 'AB(xy)C', 'B(xy)C'],
  ['a member moves', withMemberAt(x, 1), 'AB(xy)C', 'AB(yx)C'],
  ['a member of an unloaded collection moves', withMemberAt(N, 1), 'AB(xy)C', 'AB(xy)C'],
  [
    'the response has positions for only some links',
    inOrderOf([
      { id: C, position: 0 },
      { id: A, position: 2 },
    ]),
    'AB(xy)C',
    'CB(xy)A',
  ],
])('%s', (_, rearrange, before, after) => {
  const changed = rearrange(orderOf(before));
  // `orderOf(after)` adds the five unloaded links again, so the count must follow the top level:
  // "AB(xy)C" has 8, and "AxyC" has 9 once the members have moved up.
  expect([textOf(changed), changed.totalCount]).toEqual([after, orderOf(after).totalCount]);
  // Must be idempotent: an optimistic update is replayed on the confirmed list, which may already include it.
  expect(textOf(rearrange(changed))).toBe(after);
});

// `seen` is the order in which the link was dropped, `saved` the one that needs the position. In
// the second case A lies right below B. Without A, "NABC" has B at index 1, so the result is 2.
test.each<[meanwhile: string, seen: string, drop: Drop, saved: string, position: number]>([
  ['nothing happened', 'ABC', { id: A, position: 1 }, 'ABC', 1],
  ['a link was added above it', 'ABC', { id: A, position: 1 }, 'NABC', 2],
  ['a link above it left', 'NABC', { id: A, position: 2 }, 'ABC', 1],
  ['the link right above it left', 'ABC', { id: A, position: 1 }, 'AC', 0],
  ['the link right above it left, below others', 'ANBC', { id: A, position: 2 }, 'ANC', 1],
  ['a link was added at the top', 'ABC', { id: C, position: 0 }, 'NABC', 0],
  ['a member came back', 'AB(y)', { id: A, parentId: B, position: 1 }, 'AB(xy)', 2],
])('a drop’s position is recomputed when %s', (_, seen, drop, saved, position) => {
  expect(resolveDropPosition(orderOf(seen), drop)(orderOf(saved))).toBe(position);
});
