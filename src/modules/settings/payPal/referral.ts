import { bytesToHex } from '@noble/hashes/utils.js';
import { Environment } from '@/core/settings/Environment';
import { randomBytes } from '@/platform/random';

/** How the page may show its own window. */
const windowFeatures = {
  directories: 'yes',
  titlebar: 'yes',
  toolbar: 'yes',
  location: 'yes',
  status: 'yes',
  menubar: 'yes',
  scrollbars: 'yes',
  resizable: 'yes',
};

/** Comes back with the answer, so that the app can tell it from one that it never asked for. */
export const createState = (): string => bytesToHex(randomBytes(16));

export function referralUrl(baseUrl: string, state: string): string {
  const query = new URLSearchParams({
    redirect_uri: Environment.PAYPAL_RETURN_URL ?? '',
    state,
    flowEntry: 'static',
    ...windowFeatures,
  });
  return `${baseUrl}/get-referral-url?${query}`;
}
