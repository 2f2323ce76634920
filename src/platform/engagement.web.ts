import { recordLocally } from './localService';

export const engagement = {
  identify: (userId: string): void => recordLocally('engagement', { userId }),
  setLanguage: (language: string): void => recordLocally('engagement', { language }),
};
