import type { Lookup } from '@/i18n/translate';

const MAX_LENGTH = 120;

/** "unknown" if the check failed. */
export type Availability = 'free' | 'taken' | 'unknown';

/** The message of the first format rule that the path breaks. */
export function getFormatMessage(t: Lookup['t'], path: string): string | undefined {
  if (path === '') return t('ShareLinkScreens:validation.requiredMessage');
  if (path.length > MAX_LENGTH) return t('ShareLinkScreens:validation.tooLongMessage', { length: MAX_LENGTH });
  return /^[\w-]+$/.test(path) ? undefined : t('ShareLinkScreens:validation.helpMessage');
}

export function getAvailabilityMessage(t: Lookup['t'], availability: Availability): string | undefined {
  if (availability === 'free') return undefined;
  return t(`ShareLinkScreens:validation.${availability === 'taken' ? 'unavailableMessage' : 'errorMessage'}`);
}
