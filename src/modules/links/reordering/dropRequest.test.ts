/*
 * Checks which mutation and which variables a drop turns into, for moves on the page, within a
 * collection, and between the two. The page has four rows at positions 0, 1, 3 and 4, so a row
 * index and a position differ from the third row on.
 */
import type { Place } from '@/modules/common';
import type { Link } from '../shared/Link';
import { dropRequest, type DropRequest } from './dropRequest';

/** Position 2 is a link of an unsupported type, which has no row. */
const POSITIONS = [0, 1, 3, 4];
const links = POSITIONS.map((position) => ({ id: 10 + position, position })) as Link[];

/**
 * The index counts rows: `onPage(2)` is the link with id 13 at position 3.
 */
const onPage = (index: number): Place => ({ parent: null, index });
const inside = (parent: number, index: number): Place => ({ parent: `${parent}`, index });

const reorder = (id: number, source: number, destination: number): DropRequest => ({
  kind: 'reorderLinks',
  variables: { id, source, destination },
});
const takeOut = (position: number): DropRequest => ({
  kind: 'removeChildLink',
  variables: { input: { childId: 7, position } },
});

// Link 10 dropped at row 2 lands below 13. It moves down, so it takes over position 3. Link 14
// dropped at row 2 lands below 11 and moves up, so it gets 1 + 1 = 2. Link 7 comes from a
// collection and shifts nothing on the page, so below 13 it gets 3 + 1 = 4.
test.each<[drop: string, id: number, from: Place, to: Place, request: DropRequest | null]>([
  ['to the top', 13, onPage(2), onPage(0), reorder(13, 3, 0)],
  ['below the next one', 10, onPage(0), onPage(1), reorder(10, 0, 1)],
  ['past a link without a row', 10, onPage(0), onPage(2), reorder(10, 0, 3)],
  ['up past a link without a row', 14, onPage(3), onPage(2), reorder(14, 4, 2)],
  ['to the end', 11, onPage(1), onPage(3), reorder(11, 1, 4)],
  ['at its old position', 13, onPage(2), onPage(2), null],
  [
    'within a collection',
    7,
    inside(13, 0),
    inside(13, 2),
    { kind: 'reorderChildLink', variables: { input: { childId: 7, position: 2 } } },
  ],
  ['at its old position in a collection', 7, inside(13, 1), inside(13, 1), null],
  [
    'into a collection',
    10,
    onPage(0),
    inside(13, 0),
    { kind: 'setChildLink', variables: { input: { parentId: 13, childId: 10, position: 0 } } },
  ],
  [
    'into another collection',
    7,
    inside(13, 0),
    inside(14, 0),
    { kind: 'setChildLink', variables: { input: { parentId: 14, childId: 7, position: 0 } } },
  ],
  ['out of a collection to the top', 7, inside(13, 0), onPage(0), takeOut(0)],
  ['out of a collection past a link without a row', 7, inside(13, 0), onPage(3), takeOut(4)],
])('%s', (_, id, from, to, request) => {
  const item = links.find((link) => link.id === id) ?? ({ id, position: 0 } as Link);
  expect(dropRequest(links, { id: `${id}`, item, from, to })).toEqual(request);
});
