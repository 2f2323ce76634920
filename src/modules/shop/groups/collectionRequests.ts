/*
 * Puts the general group operations into the service's mutations for collections. An operation
 * describes its request and hands it to the `send` it was given, which does the sending and
 * decides about order and optimistic updates. Requests also carry a `responseFrom`, which mostly
 * goes through `withCollection` and `read` to rebuild a lost response from confirmed cache data.
 * Only creating and deleting change the storefront's list, so only they have an `update`.
 */
import type { ApolloCache } from '@apollo/client';
import {
  AddCommerceCollectionDocument,
  AddCommerceStoreProductsToCollectionDocument,
  CollectionFragmentDoc,
  DeleteCommerceCollectionDocument,
  DeleteCommerceStoreProductFromCollectionDocument,
  EditCommerceCollectionDocument,
  ReorderCommerceProductInCollectionDocument,
} from '@/api/generated/operations';
import type { CollectionFragment } from '@/api/generated/types';
import { addToStorefront, removeFromStorefront } from '../storefront/storefrontCache';
import type { GroupRequests } from './groupRequests';

/**
 * `readFragment` gives null if the record, or a field of the fragment, isn't cached; callers get
 * undefined instead. Leaving out the options, or passing undefined, reads without optimistic
 * layers.
 */
const read = (cache: ApolloCache, id: string, { optimistic } = { optimistic: false }): CollectionFragment | undefined =>
  cache.readFragment({
    fragment: CollectionFragmentDoc,
    fragmentName: 'Collection',
    id: `CommerceCollection:${id}`,
    optimistic,
  }) ?? undefined;

/**
 * Without a confirmed record there is no response to rebuild, so the result is undefined rather
 * than a response around nothing.
 */
const withCollection =
  <Data>(toResponse: (collection: CollectionFragment) => Data) =>
  (cache: ApolloCache, id: string): Data | undefined => {
    const collection = read(cache, id);
    return collection && toResponse(collection);
  };

export const collectionRequests: GroupRequests = {
  typename: 'CommerceCollection',
  read,
  // The storefront's items are narrowed to collections by type name. An uncached storefront gives
  // an empty list too, so a caller that must tell the two apart has to check the storefront
  // itself.
  list: (storefront) => (storefront?.items ?? []).filter((item) => item.__typename === 'CommerceCollection'),
  takesSeveral: false,

  // `ugcContent` is part of the input but isn't picked up here, so a collection is created without
  // it.
  async create(send, { accountUuid, title, active, accountProductIds }) {
    const { data } = await send({
      name: 'useCreateCollection',
      mutation: AddCommerceCollectionDocument,
      variables: { input: { accountUuid, title, active, type: 'COLLECTION', accountProductIds } },
      update: (cache, { addCommerceCollection: collection }) =>
        collection && addToStorefront(cache, accountUuid, collection),
      responseFrom: withCollection((addCommerceCollection) => ({ addCommerceCollection })),
    });
    return data?.addCommerceCollection ?? undefined;
  },

  // `fields` runs when the variables are asked for, not when the edit is requested, so the values
  // can include what was confirmed in between.
  edit: (send, { accountUuid, id }, fields) =>
    send({
      name: 'useEditCommerceCollectionMutation',
      mutation: EditCommerceCollectionDocument,
      variables: () => ({ input: { accountUuid, collectionId: id, ...fields() } }),
      responseFrom: withCollection((editCommerceCollection) => ({ editCommerceCollection })),
    }),

  remove: (send, { accountUuid, id }) =>
    send({
      name: 'useDeleteCollection',
      mutation: DeleteCommerceCollectionDocument,
      variables: { input: { accountUuid, collectionId: id } },
      // The response names only the deleted id, so the list has to be changed by hand.
      // `responseFrom` can use the id alone, since the record may be gone by then.
      update: (cache) => removeFromStorefront(cache, accountUuid, { __typename: 'CommerceCollection', id }),
      responseFrom: () => ({ deleteCommerceCollection: id }),
    }),

  move: (send, { accountUuid, id }, move) =>
    send({
      name: 'useReorderCommerceProductInCollection',
      mutation: ReorderCommerceProductInCollectionDocument,
      // Positions are worked out as late as possible, because this mutation names the product only
      // by index: a move from 3 to 0 sends `fromIndex` 3 and `toIndex` 0. If the product is gone,
      // there are no variables.
      variables() {
        const found = move();
        return found && { input: { accountUuid, collectionId: id, fromIndex: found.from, toIndex: found.to } };
      },
      responseFrom: withCollection((collection) => ({ reorderCommerceProductInCollection: collection })),
    }),

  // Only the first id is used. Callers must split several collections into one request each, as
  // `takesSeveral: false` tells them; the same goes for the products in `removeProducts`.
  addProducts: (send, { accountUuid, ids: [collectionId = ''] }, products) =>
    send({
      name: 'useAddProductToCollection',
      mutation: AddCommerceStoreProductsToCollectionDocument,
      variables: { input: { accountUuid, collectionId, ids: products } },
      responseFrom: withCollection((collection) => ({ addCommerceStoreProductsToCollection: collection })),
    }),

  removeProducts: (send, { accountUuid, id: collectionId }, [id = '']) =>
    send({
      name: 'useDeleteCommerceStoreProductFromCollectionMutation',
      mutation: DeleteCommerceStoreProductFromCollectionDocument,
      variables: { input: { accountUuid, collectionId, id } },
      responseFrom: withCollection((collection) => ({ deleteCommerceStoreProductFromCollection: collection })),
    }),
};
