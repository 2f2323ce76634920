import type { ApolloCache, Reference } from '@apollo/client';
import { GetCommerceStoreItemsForAccountDocument, ProductFragmentDoc } from '@/api/generated/operations';
import type {
  CollectionFragment,
  GetCommerceStoreItemsForAccountQuery,
  PostFragment,
  ProductFragment,
} from '@/api/generated/types';
import { dropPosition } from '@/core/dropPosition';
import { isRecord } from '@/core/isRecord';
import { arrayMove } from './arrayMove';

// Lists are changed as references: with hundreds of items, assembling and rewriting their records would take too long.
// A list that isn't cached is left alone, so that a partial one never looks complete.

/** A collection or a post: what contains products. */
export type ProductGroup = CollectionFragment | PostFragment;
export type Storefront = NonNullable<GetCommerceStoreItemsForAccountQuery['getCommerceStoreItemsForAccount']>;
type Identity = Pick<ProductGroup | ProductFragment, '__typename' | 'id'>;

export const containsProduct = ({ storeProducts }: ProductGroup, accountProductId: string): boolean =>
  storeProducts?.some((product) => product.accountProductId === accountProductId) ?? false;

type References = readonly Reference[];
type Change = (references: References) => References;
/** Collections and standalone products share one order. */
type ListName = 'items' | 'posts' | 'storeProducts';

const cacheId = ({ __typename, id }: Identity): string => `${__typename}:${id}`;
const toReference = (record: Identity): Reference => ({ __ref: cacheId(record) });

const isReferenceList = (value: unknown): value is References => Array.isArray(value);

/** Adds what the list lacks at its top. */
const withFirst =
  (added: References): Change =>
  (references) => [...added.filter(({ __ref }) => !references.some((known) => known.__ref === __ref)), ...references];

function changeList(cache: ApolloCache, accountUuid: string, name: ListName, change: Change): void {
  const field = name === 'storeProducts' ? 'getCommerceStoreProductsForAccount' : 'getCommerceStoreItemsForAccount';
  const changeLists = (lists: unknown): unknown =>
    isRecord(lists) && isReferenceList(lists[name]) ? { ...lists, [name]: change(lists[name]) } : lists;
  cache.modify({
    fields: {
      [field]: (stored, { storeFieldName }) => (storeFieldName.includes(accountUuid) ? changeLists(stored) : stored),
    },
  });
}

/** Undefined unless it is cached. */
export const readStorefront = (
  cache: ApolloCache,
  accountUuid: string,
  { optimistic = false } = {},
): Storefront | undefined =>
  cache.readQuery({ query: GetCommerceStoreItemsForAccountDocument, variables: { accountUuid }, optimistic })
    ?.getCommerceStoreItemsForAccount ?? undefined;

/** Puts a new collection or post, whose record the response has cached, at the top. */
export const addToStorefront = (cache: ApolloCache, accountUuid: string, group: ProductGroup): void =>
  changeList(
    cache,
    accountUuid,
    group.__typename === 'CommerceStorefrontPost' ? 'posts' : 'items',
    withFirst([toReference(group)]),
  );

type AddedProducts = { accountUuid: string; products: readonly ProductFragment[] };

export const ShopCache = {
  /** Puts new products, whose records the response has cached, at the top. All of them are standalone, or none is. */
  addProductsToCache(cache: ApolloCache, { accountUuid, products }: AddedProducts): void {
    const addFirst = withFirst(products.map(toReference));
    if (products[0]?.addedStandalone) changeList(cache, accountUuid, 'items', addFirst);
    changeList(cache, accountUuid, 'storeProducts', addFirst);
  },
};

/**
 * Finds the indexes of a move, for a list that may have changed since the drop. Undefined if what was dropped is no longer
 * there.
 */
export type ListMove = (ids: readonly unknown[]) => { from: number; to: number } | undefined;

/** `seen` are the ids when `id` was dropped at the index `to`. */
export function listMove(seen: readonly unknown[], id: string, to: number): ListMove {
  const positionIn = dropPosition(seen, id, to);
  return (ids) => (ids.includes(id) ? { from: ids.indexOf(id), to: positionIn(ids) } : undefined);
}

const moveIn = (references: References, idOf: (reference: Reference) => unknown, move: ListMove): References => {
  const found = move(references.map(idOf));
  return found ? arrayMove(references, found.from, found.to) : references;
};

const itemIdOf = ({ __ref }: Reference) => __ref.slice(__ref.indexOf(':') + 1);

/** The ids of the storefront's items. */
export function readItemOrder(cache: ApolloCache, accountUuid: string, { optimistic } = { optimistic: false }) {
  let ids: readonly string[] = [];
  cache.modify({
    optimistic,
    broadcast: false,
    fields: {
      getCommerceStoreItemsForAccount(stored: unknown, { storeFieldName }) {
        const items = isRecord(stored) && storeFieldName.includes(accountUuid) ? stored.items : undefined;
        if (isReferenceList(items)) ids = items.map(itemIdOf);
        return stored;
      },
    },
  });
  return ids;
}

export const moveInStorefront = (cache: ApolloCache, accountUuid: string, move: ListMove): void =>
  changeList(cache, accountUuid, 'items', (references) => moveIn(references, itemIdOf, move));

/** Applies the service's order. Items that it doesn't know keep their places at the end. */
export const sortStorefront = (cache: ApolloCache, accountUuid: string, order: readonly Identity[]): void =>
  changeList(cache, accountUuid, 'items', (references) => {
    const places = new Map(order.map((record, index) => [cacheId(record), index]));
    const placeOf = ({ __ref }: Reference) => places.get(__ref) ?? references.length;
    return [...references].sort((first, second) => placeOf(first) - placeOf(second));
  });

const without =
  (ids: readonly string[]): Change =>
  (references) =>
    references.filter(({ __ref }) => !ids.includes(__ref));

export function removeFromStorefront(cache: ApolloCache, accountUuid: string, group: Identity): void {
  changeList(cache, accountUuid, 'items', without([cacheId(group)]));
  changeList(cache, accountUuid, 'posts', without([cacheId(group)]));
}

function findRecords(cache: ApolloCache, matches: (record: Record<string, unknown>) => boolean): string[] {
  const records = cache.extract(true);
  if (!isRecord(records)) return [];
  return Object.entries(records).flatMap(([id, record]) => (isRecord(record) && matches(record) ? [id] : []));
}

/** Each collection and post that contains a product has a record of its own for it. */
const recordsOfProduct = (cache: ApolloCache, accountProductId: string): string[] =>
  findRecords(
    cache,
    (record) => record.__typename === 'CommerceStoreProduct' && record.accountProductId === accountProductId,
  );

/** Removes a deleted product from every list, collection and post. */
export function removeProduct(cache: ApolloCache, accountUuid: string, accountProductId: string): void {
  const withoutProduct = without(recordsOfProduct(cache, accountProductId));
  changeList(cache, accountUuid, 'items', withoutProduct);
  changeList(cache, accountUuid, 'storeProducts', withoutProduct);
  for (const id of findRecords(cache, (record) => isReferenceList(record.storeProducts))) {
    cache.modify({
      id,
      fields: { storeProducts: (stored) => (isReferenceList(stored) ? withoutProduct(stored) : stored) },
    });
  }
}

/** Not optimistic: only what the service has confirmed. */
export const readProduct = (cache: ApolloCache, accountProductId: string): ProductFragment | undefined =>
  cache.readFragment({
    fragment: ProductFragmentDoc,
    fragmentName: 'Product',
    id: `CommerceStoreProduct:${accountProductId}`,
  }) ?? undefined;

const valuesAsModifiers = (changes: object) =>
  Object.fromEntries(Object.entries(changes).map(([name, value]) => [name, () => value as unknown]));

/** Changes a product wherever it shows. Only standalone products are items of the storefront. */
export function changeProduct(
  cache: ApolloCache,
  accountUuid: string,
  accountProductId: string,
  changes: Partial<ProductFragment>,
): void {
  const fields = valuesAsModifiers(changes);
  recordsOfProduct(cache, accountProductId).forEach((id) => cache.modify({ id, fields }));
  const { addedStandalone } = changes;
  if (typeof addedStandalone !== 'boolean') return;

  const own = toReference({ __typename: 'CommerceStoreProduct', id: accountProductId });
  changeList(cache, accountUuid, 'items', addedStandalone ? withFirst([own]) : without([own.__ref]));
}

export type GroupChanges = { title?: string; active?: boolean };

export const changeGroup = (cache: ApolloCache, group: Identity, changes: GroupChanges): void =>
  void cache.modify({ id: cacheId(group), fields: valuesAsModifiers(changes) });

type ProductIdOf = (reference: Reference) => unknown;

function changeProductsIn(
  cache: ApolloCache,
  group: Identity,
  change: (references: References, productIdOf: ProductIdOf) => References,
): void {
  cache.modify({
    id: cacheId(group),
    fields: {
      storeProducts: (stored, { readField }) =>
        change(isReferenceList(stored) ? stored : [], (reference) => readField('accountProductId', reference)),
    },
  });
}

export const moveInGroup = (cache: ApolloCache, group: Identity, move: ListMove): void =>
  changeProductsIn(cache, group, (references, productIdOf) => moveIn(references, productIdOf, move));

export const removeFromGroup = (cache: ApolloCache, group: Identity, accountProductIds: readonly string[]): void =>
  changeProductsIn(cache, group, (references, productIdOf) =>
    references.filter((reference) => !accountProductIds.some((id) => id === productIdOf(reference))),
  );

/** Until the response brings the group's own records, it lists those of the creator's products. */
export const addToGroup = (cache: ApolloCache, group: Identity, accountProductIds: readonly string[]): void =>
  changeProductsIn(cache, group, (references, productIdOf) => {
    const known = new Set(references.map(productIdOf));
    const added = accountProductIds.filter((id) => !known.has(id));
    return [...references, ...added.map((id) => toReference({ __typename: 'CommerceStoreProduct', id }))];
  });
