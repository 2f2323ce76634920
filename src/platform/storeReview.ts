import * as StoreReview from 'expo-store-review';

/** The native rating prompt. The system decides whether a request actually shows it. */
export const storeReview = {
  isAvailable: (): Promise<boolean> => StoreReview.isAvailableAsync(),
  request: (): Promise<void> => StoreReview.requestReview(),
};
