/*
 * In browsers, hands user ids and languages to `recordLocally` instead of Braze.
 */
import { recordLocally } from './localService.web';

export const engagement = {
  identify: (userId: string): void => recordLocally('engagement', { userId }),
  setLanguage: (language: string): void => recordLocally('engagement', { language }),
};
