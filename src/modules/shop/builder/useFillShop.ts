import { EventTracking } from '@/eventTracking/EventTracking';
import { withLoadingOverlay } from '@/modules/common';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { navigateTo } from '@/navigation/routes/navigateTo';
import type { ShopProduct } from '@/navigation/routes/shopParameters';
import { useGroupChanges } from '../groups/useGroupChanges';
import { useCreateProducts } from '../products/useCreateProducts';

type NewCollection = { title: string; active: boolean };

/** Returns a function that adds catalogue products to the shop, in a collection if one is given. It may outlive its screen. */
export function useFillShop() {
  const { createEach } = useCreateProducts();
  const { create } = useGroupChanges('collection');

  return (products: readonly ShopProduct[], collection?: NewCollection): Promise<void> =>
    withLoadingOverlay(async () => {
      let isFirst = true;
      const created = await createEach(
        products.map(({ catalogInstanceId }) => ({
          active: true,
          catalogInstanceId,
          addedStandalone: !collection,
        })),
        () => {
          if (isFirst)
            navigateTo(HomeTabRoutes.Shop, { setOnboardingCompleted: true, displayProductsAddedToast: true });
          isFirst = false;
        },
      );
      if (!collection || created.length === 0) return;
      EventTracking.trackEvent('ShopProductAddFlowCompleted', {
        numberProductsAdded: created.length,
        productId: created.map(({ id }) => id),
        productSource: 'Other',
      });
      const accountProductIds = created.flatMap(({ accountProductId }) => accountProductId ?? []);
      await create({ ...collection, accountProductIds, ugcContent: [] });
    });
}
