import { useFragment } from '@apollo/client/react';
import { useMemo } from 'react';
import { ProductFragmentDoc } from '@/api/generated/operations';
import type { ShopProduct } from '@/navigation/routes/shopParameters';
import { useShopProductStore } from '../stores/ShopProductStore';
import { mapProductFragmentToShopProduct } from './shopProduct';

/** One of the creator's products as it stands in the cache, or else what another screen has put into the store. */
export function useShopProduct(id: string): ShopProduct | undefined {
  const { complete, data } = useFragment({
    fragment: ProductFragmentDoc,
    fragmentName: 'Product',
    from: `CommerceStoreProduct:${id}`,
  });
  const stored = useShopProductStore(({ productsMap }) => productsMap.get(id));
  const cached = useMemo(() => (complete ? mapProductFragmentToShopProduct(data) : undefined), [complete, data]);
  return cached ?? stored;
}
