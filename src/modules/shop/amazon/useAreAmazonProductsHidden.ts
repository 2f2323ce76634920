import type { StorefrontItem } from '../list/itemKinds';
import type { ShopProduct } from '../shared/ShopProduct';
import { CommerceSettingsFlags, useShopSettings } from '../shared/useShopSettings';

const isAmazon = (vendor: string | null | undefined): boolean => vendor?.toLowerCase() === 'amazon';

export const isAmazonProduct = (item: StorefrontItem): boolean =>
  item.__typename === 'CommerceStoreProduct' && isAmazon(item.vendor);

/** Until Amazon has approved the creator, the shop's page leaves its products out. False until the settings have loaded. */
export function useAreAmazonProductsHidden(): boolean {
  const { load, flags } = useShopSettings();
  return !load.isLoading && !load.hasFailed && !flags.get(CommerceSettingsFlags.AmazonOnboardingEnrollment);
}

/** Whether any of these products is hidden that way. */
export function useHasHiddenProducts(products: readonly ShopProduct[]): boolean {
  const areAmazonProductsHidden = useAreAmazonProductsHidden();
  return areAmazonProductsHidden && products.some(({ details }) => isAmazon(details.vendor));
}
