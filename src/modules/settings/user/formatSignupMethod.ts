import { toTitleCase } from '@/core/toTitleCase';

/** Those whose identifier doesn't read like their name. */
const names: Readonly<Record<string, string>> = { 'google-oauth2': 'Google', sms: 'SMS' };

/** What the user signed up with, as it is called in a text. */
export const formatSignupMethod = (method: string | null | undefined): string =>
  method ? (names[method] ?? toTitleCase(method)) : '';
