import { buildSettings } from '@/platform/settings';
import { helpCentre, publicSite } from './publicSite';

/** The local service serves a placeholder for each external page, so that a local build never opens a real site. */
const page = (name: string, url: string): string =>
  buildSettings.LOCAL_SERVICE ? `${buildSettings.LOCAL_SERVICE}/pages/${name}` : url;

/** External pages that the app links to. */
export const appLinks = {
  /** Replaces the app's own scheme in deep links; ends in a slash. */
  CORVESSA_HOME: `${publicSite}/`,
  CORVESSA_MARKETPLACE: page('marketplace', `${publicSite}/marketplace`),
  STATUS: page('status', 'https://status.corvessa.com'),
  TAVREL_URL: page('planner', 'https://app.tavrel.com/register-corvessa-app'),
  TAVREL_TERMS_OF_USE: page('planner-terms', 'https://tavrel.com/tavrel-privacy-and-terms-of-use/#terms-of-use'),
  TAVREL_PRIVACY_POLICY: page('planner-privacy', 'https://tavrel.com/tavrel-privacy-and-terms-of-use/#privacy-policy'),
  CORVESSA_BETA: page('shop-application', `${publicSite}/shops/apply`),
  CORVESSAP_AFFILIATE_LINKS_HOW_TO: page('affiliate-help', `${helpCentre}/promote-affiliate-links`),
} as const;
