import type { StorefrontItem } from '../list/itemKinds';
import { CommerceSettingsFlags, useShopSettings } from '../shared/useShopSettings';

export const isAmazon = (vendor: string | null | undefined): boolean => vendor?.toLowerCase() === 'amazon';

export const isAmazonProduct = (item: StorefrontItem): boolean =>
  item.__typename === 'CommerceStoreProduct' && isAmazon(item.vendor);

/** Until Amazon has approved the creator, the shop's page leaves its products out. False until the settings have loaded. */
export function useAreAmazonProductsHidden(): boolean {
  const { load, flags } = useShopSettings();
  return !load.isLoading && !load.hasFailed && !flags.get(CommerceSettingsFlags.AmazonOnboardingEnrollment);
}
