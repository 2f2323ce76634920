import { buildSettings } from '@/platform/settings';

const local = buildSettings.LOCAL_SERVICE;

/** Third-party services that are called without an SDK. The local service fakes them. */
export const externalServices = {
  productAnalytics: local ? `${local}/sink/amplitude` : 'https://api2.amplitude.com/2/httpapi',
  /** Each responds with the caller's IP address. */
  ipLookups: local ? [`${local}/ip`, `${local}/ip/second`] : ['https://api.ipify.org', 'https://icanhazip.com'],
};
