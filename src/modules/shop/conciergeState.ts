import { CommerceConciergeShopState as State } from '@/api/generated/enumerations';

/** What the service's numbered states mean for a shop that it fills with products for the creator. */
export const ConciergeState = { importing: State.Type_1, ready: State.Type_3 } as const;

/** Whether the service is still importing products into the creator's shop. */
export const isImportingProducts = (state: State | null): boolean =>
  state === ConciergeState.importing || state === State.Type_2;
