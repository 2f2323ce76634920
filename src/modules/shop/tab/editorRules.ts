import { CommerceConciergeShopState } from '@/api/generated/enumerations';

/** Whether the service is still importing products into the creator's shop. */
export const isImportingProducts = (state: CommerceConciergeShopState | null): boolean =>
  state === CommerceConciergeShopState.Type_1 || state === CommerceConciergeShopState.Type_2;
