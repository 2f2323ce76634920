/*
 * Always reports a review as available, and only records the request.
 */
import { recordLocally } from './localService.web';

export const storeReview = {
  isAvailable: async (): Promise<boolean> => true,
  request: async (): Promise<void> => recordLocally('store-review', { kind: 'request' }),
};
