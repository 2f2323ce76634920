import { buildSettings } from '@/platform/settings';
import { helpCentre, publicSite } from './publicSite';

/** The local service has pages that stand for those of other companies, so that trying the app opens nothing outside. */
const page = (name: string, address: string): string =>
  buildSettings.LOCAL_SERVICE ? `${buildSettings.LOCAL_SERVICE}/pages/${name}` : address;

/** Outside pages to which the app leads. */
export const appLinks = {
  /** What links of the app's own scheme stand for; ends in a slash. */
  CORVESSA_HOME: `${publicSite}/`,
  CORVESSA_MARKETPLACE: page('marketplace', `${publicSite}/marketplace`),
  STATUS: page('status', 'https://status.corvessa.com'),
  TAVREL_URL: page('planner', 'https://app.tavrel.com/register-corvessa-app'),
  TAVREL_TERMS_OF_USE: page('planner-terms', 'https://tavrel.com/tavrel-privacy-and-terms-of-use/#terms-of-use'),
  TAVREL_PRIVACY_POLICY: page('planner-privacy', 'https://tavrel.com/tavrel-privacy-and-terms-of-use/#privacy-policy'),
  CORVESSA_BETA: page('shop-application', `${publicSite}/shops/apply`),
  CORVESSAP_AFFILIATE_LINKS_HOW_TO: page('affiliate-help', `${helpCentre}/promote-affiliate-links`),
} as const;
