/*
 * Checks which part of a route's params reaches a screen-view event, and that records nested in it
 * shrink to their ids.
 */
import { analyticsValuesOf } from './analyticsValues';

const product = { id: 'p1', details: { title: 'Mug', commissionEarned: 120 } };
/**
 * This has an `id` itself yet must pass whole, because reduction starts at the fields. `filters`
 * and `addMode` survive because neither has a key named exactly `id`.
 */
const list = {
  id: 'kitchen',
  title: 'Kitchen',
  filters: { vendors: ['v1'], maxPrice: 50 },
  addMode: { type: 'collection', isPost: false, collectionId: 'c1' },
};

test.each([
  ['none of the other params', { inputProduct: product }, undefined],
  ['ids, titles and filters unchanged', { analyticsValues: list }, list],
  ['a record as its id', { analyticsValues: { product, isEditing: true } }, { product: { id: 'p1' }, isEditing: true }],
  [
    'the records of a connection as their ids',
    { analyticsValues: { storeProducts: { edges: [{ node: product }] } } },
    { storeProducts: { edges: [{ node: { id: 'p1' } }] } },
  ],
])('a screen view carries %s', (_case, params, expected) => {
  expect(analyticsValuesOf(params)).toEqual(expected);
});
