import type { ProductFragment } from '@/api/generated/types';
import { selectedAccountUuid } from '@/core/user/selectedAccount';
import { EventTracking } from '@/eventTracking/EventTracking';
import { withLoadingOverlay } from '@/modules/common';
import { watchAccount } from '@/services/graphql/watchAccount';
import { toShopProducts } from '../products/shopProduct';
import { useCreateProducts } from '../products/useCreateProducts';
import { useProductChanges } from '../products/useProductChanges';
import type { AddMode } from '../shared/AddMode';
import type { ShopProduct } from '../shared/ShopProduct';
import { fromPicked } from './newProducts';
import { showAddedProducts } from './showAddedProducts';
import { urlToCatalogTracking } from './urlToCatalogTracking';
import { useAddProductsToCollectionOrPosts } from './useAddProductsToCollectionOrPosts';

type PickedProducts = {
  products: readonly ShopProduct[];
  addMode: AddMode;
  /** They were picked from the creator's own products. */
  fromMyProducts: boolean;
  /** The URL that they were found by, or an empty string. */
  url: string;
};

/** Returns the function that ends an add flow: it adds the picked products to the flow's target and confirms them. */
export function useAddPickedProducts() {
  const { createTogether } = useCreateProducts();
  const { setStandalone } = useProductChanges();
  const addToGroup = useAddProductsToCollectionOrPosts();

  async function addOwn({ products, addMode }: PickedProducts): Promise<readonly ProductFragment[]> {
    await addToGroup(products, addMode);
    return addMode.type === 'myShop' ? setStandalone(products.map(idOf), true) : [];
  }

  /** The products of all sources. Those that already are the creator's own move to the target. */
  async function addFound({ products, addMode, url }: PickedProducts): Promise<readonly ProductFragment[]> {
    const accountUuid = selectedAccountUuid();
    const hasAccountChanged = watchAccount();
    const isStandalone = addMode.type === 'myShop';
    const own = products.filter(idOf);
    const others = products.filter((product) => !idOf(product));
    // The user is told once, whatever fails.
    const batch = {};
    const [moved, created] = await Promise.all([
      setStandalone(own.map(idOf), isStandalone, batch),
      createTogether(
        others.map((product) => fromPicked(product, isStandalone)),
        batch,
      ),
    ]);
    // Some may have been saved before the switch.
    if (hasAccountChanged()) return [];
    const added = [...moved, ...created];
    const sources = [...moved.map(({ id }) => own.find((product) => idOf(product) === id)), ...others];
    const addedProducts = toShopProducts(added);
    addedProducts.forEach(({ accountProductId, catalogInstanceId }, index) =>
      urlToCatalogTracking(
        accountUuid,
        url,
        accountProductId,
        sources[index]?.productAddType ?? 'CUSTOM_PRODUCT',
        catalogInstanceId,
      ),
    );
    await addToGroup(addedProducts, addMode, batch);
    return added;
  }

  return async (picked: PickedProducts): Promise<void> => {
    const { addMode, fromMyProducts } = picked;
    const added = await withLoadingOverlay(() => (fromMyProducts ? addOwn(picked) : addFound(picked)));
    if (addMode.type === 'collection' || added.length === 0) return;
    if (!fromMyProducts) {
      EventTracking.trackEvent('ShopProductAddFlowCompleted', {
        numberProductsAdded: added.length,
        productId: added.map(({ id }) => id),
        addButtonChoice: 'Product Listing',
      });
    }
    showAddedProducts(added);
  };
}

const idOf = ({ accountProductId }: ShopProduct): string => accountProductId;
