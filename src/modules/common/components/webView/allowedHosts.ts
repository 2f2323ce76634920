import { parseAddress } from '@/core/addresses';
import { Environment } from '@/core/settings/Environment';
import { publicSite } from '@/core/settings/publicSite';

/** The service's own sites. In a preview, links to them do nothing; all others open in the browser. */
export const serviceHosts: readonly string[] = [publicSite, Environment.PROFILE_ENDPOINT].flatMap(
  (site) => parseAddress(site)?.host ?? [],
);
