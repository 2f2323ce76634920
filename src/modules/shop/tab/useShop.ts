import { combineLoads } from '@/modules/common';
import { useProducts } from '../products/useProducts';
import { useShopSettings } from '../shared/useShopSettings';
import { useStoreItems } from '../storefront/useStoreItems';

/** What the Shop tab depends on. */
export function useShop() {
  const { items, posts, load } = useStoreItems();
  const { standaloneProducts, load: productsLoad } = useProducts();
  const settings = useShopSettings();
  const hasStore = [items, posts, standaloneProducts].some((list) => list?.length);
  const hasLoaded = [load, productsLoad, settings.load].every(({ isLoading, hasFailed }) => !isLoading && !hasFailed);
  return {
    // The settings decide what an empty shop offers, and whether its products are still being imported.
    load: hasStore || load.isLoading || load.hasFailed ? load : combineLoads(productsLoad, settings.load),
    hasStore,
    /** Posts count as visible, drafts too. */
    isNothingVisible: !posts?.length && Boolean(items?.length) && !items?.some(({ active }) => active),
    termsNeedAccept: settings.termsNeedAccept,
    isUnopened: hasLoaded && !hasStore && settings.termsNeedAccept,
  };
}
