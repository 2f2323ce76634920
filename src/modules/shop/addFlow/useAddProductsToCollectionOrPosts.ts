import { useCallback } from 'react';
import { useGroupChanges } from '../groups/useGroupChanges';
import type { AddMode } from '../shared/AddMode';
import type { ShopProduct } from '../shared/ShopProduct';
import { addToNewGroup } from '../stores/NewGroupStore';

/** Returns a function that adds saved products to the collection or post of an add flow, if it has one. */
export function useAddProductsToCollectionOrPosts() {
  const { addProducts: addToCollections } = useGroupChanges('collection');
  const { addProducts: addToPosts } = useGroupChanges('post');
  return useCallback(
    async (products: readonly ShopProduct[], addMode: AddMode, batch?: object): Promise<void> => {
      if (addMode.type !== 'collection' || products.length === 0) return;
      const { isPost, collectionId, editorKey } = addMode;
      if (collectionId) {
        const ids = products.map(({ accountProductId }) => accountProductId);
        await (isPost ? addToPosts : addToCollections)([collectionId], ids, batch);
      } else addToNewGroup(editorKey, products);
    },
    [addToCollections, addToPosts],
  );
}
