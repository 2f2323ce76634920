import { CommerceConciergeShopState } from '@/api/generated/enumerations';

/** Whether the service is still importing products into the creator's shop. */
export const isImportingProducts = (state: CommerceConciergeShopState | null): boolean =>
  state === CommerceConciergeShopState.Type_1 || state === CommerceConciergeShopState.Type_2;

type Offer = 'monetized' | 'nonMonetized';

/** Which form of the offer to switch to affiliate links the account's groups ask for, if any. */
export function switchLinksOffer(userGroups: readonly (string | null)[]): Offer | undefined {
  if (userGroups.includes('NON_AFFILIATE_LINK_MONETIZATION')) return 'nonMonetized';
  return userGroups.includes('AFFILIATE_LINK_MONETIZATION') ? 'monetized' : undefined;
}
