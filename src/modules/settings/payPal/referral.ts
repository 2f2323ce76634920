import { Environment } from '@/core/settings/Environment';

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

export function referralUrl(baseUrl: string, state: string): string {
  const query = new URLSearchParams({
    redirect_uri: Environment.PAYPAL_RETURN_URL ?? '',
    state,
    flowEntry: 'static',
    ...windowFeatures,
  });
  return `${baseUrl}/get-referral-url?${query}`;
}
