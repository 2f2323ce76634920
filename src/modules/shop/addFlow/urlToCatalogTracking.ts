import { EventTracking } from '@/eventTracking/EventTracking';
import type { ProductAddType } from '../shared/ShopProduct';

/** Says for an added product how a URL has led to it. */
export const urlToCatalogTracking = (
  accountUuid: string,
  inputUrl: string,
  accountProductId: string,
  productCreationMethod: ProductAddType,
  marketplaceInstanceId: string | null,
): void =>
  EventTracking.trackEvent('CommerceProductFromUrlChoice', {
    accountUuid,
    inputUrl,
    accountProductId,
    productCreationMethod,
    marketplaceInstanceId,
  });
