import { useMemo } from 'react';
import { useProductsInGroup } from '../groups/useProductGroup';
import { useProducts } from '../products/useProducts';
import type { AddMode } from '../shared/AddMode';
import type { ShopProduct } from '../shared/ShopProduct';

type Identity = 'accountProductId' | 'catalogInstanceId';

/**
 * Returns whether the target of an add flow already has a product. The creator's own products are told apart by their
 * `accountProductId`, and those of the catalogue by their `catalogInstanceId`.
 */
export function useIsAlreadyAdded(addMode: AddMode | undefined, identity: Identity) {
  const { products, standaloneProducts } = useProducts();
  const group = addMode?.type === 'collection' ? addMode : undefined;
  const inGroup = useProductsInGroup(group?.isPost ? 'post' : 'collection', group?.collectionId, group?.editorKey);
  const target = group ? inGroup : addMode?.type === 'myProducts' ? products : standaloneProducts;
  const isAdding = addMode !== undefined;
  return useMemo(() => {
    const known = new Set(target?.map((product) => product[identity]));
    return (product: ShopProduct): boolean => isAdding && Boolean(product[identity]) && known.has(product[identity]);
  }, [target, identity, isAdding]);
}
