import { useRef } from 'react';
import type { ProductFragment } from '@/api/generated/types';
import { EventTracking } from '@/eventTracking/EventTracking';
import { withLoadingOverlay } from '@/modules/common';
import { useGroupChanges } from '../groups/useGroupChanges';
import { useCreateProducts } from '../products/useCreateProducts';
import { useProductChanges } from '../products/useProductChanges';
import type { ShopProduct } from '../shared/ShopProduct';

type NewCollection = { title: string; active: boolean };
export type FillShop = (products: readonly ShopProduct[], collection?: NewCollection) => Promise<boolean>;

/**
 * Returns a function that adds catalogue products to the shop, in a collection if one is given. It reports its failures, and
 * resolves to whether the shop has been filled. Called again, it adds only what isn't there yet.
 */
export function useFillShop(): FillShop {
  const { createEach } = useCreateProducts();
  const { setStandalone } = useProductChanges();
  const { create } = useGroupChanges('collection');
  /** By their ids in the catalogue. */
  const added = useRef<ReadonlyMap<string | null, ProductFragment>>(new Map());

  return (products, collection) =>
    withLoadingOverlay(async () => {
      const earlier = products.filter(({ catalogInstanceId }) => added.current.has(catalogInstanceId ?? null));
      const created = await createEach(
        products
          .filter((product) => !earlier.includes(product))
          .map(({ catalogInstanceId }) => ({ active: true, catalogInstanceId, addedStandalone: !collection })),
      );
      added.current = new Map([
        ...added.current,
        ...created.map((product) => [product.catalogInstanceId, product] as const),
      ]);
      const all = products.flatMap(({ catalogInstanceId }) => added.current.get(catalogInstanceId ?? null) ?? []);
      if (all.length === 0) return false;

      if (!collection) {
        // These were meant for a collection that couldn't be created.
        const ids = all
          .filter((product) => !created.includes(product))
          .flatMap(({ accountProductId }) => accountProductId ?? []);
        return (await setStandalone(ids, true)).length === ids.length;
      }
      if (created.length > 0) {
        EventTracking.trackEvent('ShopProductAddFlowCompleted', {
          numberProductsAdded: all.length,
          productId: all.map(({ id }) => id),
          productSource: 'Other',
        });
      }
      const accountProductIds = all.flatMap(({ accountProductId }) => accountProductId ?? []);
      return (await create({ ...collection, accountProductIds, ugcContent: [] })) !== undefined;
    });
}
