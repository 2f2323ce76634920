import * as StoreReview from 'expo-store-review';

/** The platform's own prompt, which it shows as often as it sees fit. */
export const storeReview = {
  isAvailable: (): Promise<boolean> => StoreReview.isAvailableAsync(),
  request: (): Promise<void> => StoreReview.requestReview(),
};
