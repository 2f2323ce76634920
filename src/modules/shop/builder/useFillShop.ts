import { useRef } from 'react';
import type { ProductFragment } from '@/api/generated/types';
import { EventTracking } from '@/eventTracking/EventTracking';
import { withLoadingOverlay } from '@/modules/common';
import type { ShopProduct } from '@/navigation/routes/shopParameters';
import { useGroupChanges } from '../groups/useGroupChanges';
import { useCreateProducts } from '../products/useCreateProducts';

type NewCollection = { title: string; active: boolean };

/**
 * Returns a function that adds catalogue products to the shop, in a collection if one is given. It reports its failures, and
 * resolves to whether the shop has been filled. If not, it can be called again, and goes on where it has failed.
 */
export function useFillShop() {
  const { createEach } = useCreateProducts();
  const { create } = useGroupChanges('collection');
  const added = useRef<readonly ProductFragment[]>([]);

  return (products: readonly ShopProduct[], collection?: NewCollection): Promise<boolean> =>
    withLoadingOverlay(async () => {
      if (added.current.length === 0) {
        added.current = await createEach(
          products.map(({ catalogInstanceId }) => ({ active: true, catalogInstanceId, addedStandalone: !collection })),
        );
        if (added.current.length === 0) return false;
        if (collection) {
          EventTracking.trackEvent('ShopProductAddFlowCompleted', {
            numberProductsAdded: added.current.length,
            productId: added.current.map(({ id }) => id),
            productSource: 'Other',
          });
        }
      }
      if (!collection) return true;
      const accountProductIds = added.current.flatMap(({ accountProductId }) => accountProductId ?? []);
      return (await create({ ...collection, accountProductIds, ugcContent: [] })) !== undefined;
    });
}
