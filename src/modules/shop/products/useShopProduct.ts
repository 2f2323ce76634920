import { useFragment } from '@apollo/client/react';
import { useMemo } from 'react';
import { ProductFragmentDoc } from '@/api/generated/operations';
import type { ShopProduct } from '../shared/ShopProduct';
import { useShopProductStore } from '../stores/ShopProductStore';
import { mapProductFragmentToShopProduct } from './shopProduct';

/** A product by its id: while it is being added with the user's edits, otherwise as it is in the cache. */
export function useShopProduct(id: string): ShopProduct | undefined {
  const { complete, data } = useFragment({
    fragment: ProductFragmentDoc,
    fragmentName: 'Product',
    from: `CommerceStoreProduct:${id}`,
  });
  const edited = useShopProductStore(({ productsMap }) => productsMap.get(id));
  const cached = useMemo(() => (complete ? mapProductFragmentToShopProduct(data) : undefined), [complete, data]);
  return edited ?? cached;
}
