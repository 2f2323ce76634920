import { StackActions, useNavigation } from '@react-navigation/native';
import { useIsMounted, withLoadingOverlay } from '@/modules/common';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { fromPicked } from '../../addFlow/newProducts';
import { toShopProducts } from '../../products/shopProduct';
import { useCreateProducts } from '../../products/useCreateProducts';
import type { ShopProduct } from '../../shared/ShopProduct';

/** Adds the products of a template to the creator's own, and opens a new collection of them in place of this screen. */
export function useAddProductAndAddToNewCollection() {
  const navigation = useNavigation();
  const isMounted = useIsMounted();
  const { createEach } = useCreateProducts();

  return async (products: readonly ShopProduct[], collectionTitle: string): Promise<void> => {
    const newProducts = products.map((product) => ({ ...fromPicked(product, false), active: true }));
    const created = await withLoadingOverlay(() => createEach(newProducts));
    // The account may have been switched meanwhile, which closes the screen.
    if (!isMounted.current || created.length === 0) return;
    const contents = { products: toShopProducts(created), media: [] };
    navigation.dispatch(StackActions.replace(RootRoutes.ShopCollection, { collectionTitle, contents }));
  };
}
