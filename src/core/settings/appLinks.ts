import { externalPage, helpCentre, sitePage } from './externalPage';
import { publicSite } from './publicSite';

/** External pages that the app links to. */
export const appLinks = {
  /** Replaces the app's own scheme in deep links; ends in a slash. */
  CORVESSA_HOME: `${publicSite}/`,
  CORVESSA_MARKETPLACE: sitePage('marketplace'),
  HELP_CENTRE: helpCentre,
  CONTACT: `${helpCentre}/contact`,
  STATUS: externalPage('https://status.corvessa.com'),
  TAVREL_URL: externalPage('https://app.tavrel.com/register-corvessa-app'),
  TAVREL_TERMS_OF_USE: externalPage('https://tavrel.com/tavrel-privacy-and-terms-of-use/#terms-of-use'),
  TAVREL_PRIVACY_POLICY: externalPage('https://tavrel.com/tavrel-privacy-and-terms-of-use/#privacy-policy'),
  /** Where a creator objects to a decision of the moderation. */
  APPEALS: sitePage('s/about/trust-center/appeals/'),
  CORVESSA_BETA: sitePage('shops/apply'),
  CORVESSAP_AFFILIATE_LINKS_HOW_TO: `${helpCentre}/promote-affiliate-links`,
} as const;

/** The app's store listings, unless the remote config overrides them. */
export const storePages = {
  ios: externalPage('https://apps.apple.com/app/corvessa'),
  android: externalPage('https://play.google.com/store/apps/details?id=com.corvessa.admin'),
};
