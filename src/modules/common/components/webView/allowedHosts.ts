import { Environment } from '@/core/settings/Environment';
import { publicSite } from '@/core/settings/publicSite';
import { parseUrl } from '@/core/urls';

/** The service's own sites. In a preview, links to them do nothing; all others open in the browser. */
export const serviceHosts: readonly string[] = [publicSite, Environment.PROFILE_ENDPOINT].flatMap(
  (site) => parseUrl(site)?.host ?? [],
);
