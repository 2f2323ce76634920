import { buildSettings } from '@/platform/settings';

const local = buildSettings.LOCAL_SERVICE;

/** Other companies' services that need no kit. The local service stands in for them. */
export const outsideServices = {
  productAnalytics: local ? `${local}/sink/amplitude` : 'https://api2.amplitude.com/2/httpapi',
  /** Each answers with the address that it was asked from. */
  publicAddress: local ? [`${local}/ip`, `${local}/ip/second`] : ['https://api.ipify.org', 'https://icanhazip.com'],
};
