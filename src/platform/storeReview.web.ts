import { recordLocally } from './localService';

export const storeReview = {
  isAvailable: async (): Promise<boolean> => true,
  request: async (): Promise<void> => recordLocally('store-review', { kind: 'request' }),
};
