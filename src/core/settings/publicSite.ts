import { externalPage } from './externalPage';

/** The same in every environment. It identifies the site, as in deep links; to open a page of it, use `sitePage`. */
export const publicSite = 'https://corvessa.com';
export const shortLinkHost = 'go.corvessa.com';

export const sitePage = (path: string): string => externalPage(`${publicSite}/${path}`);
export const helpCentre = sitePage('help');

/** The app's store listings, unless the remote config overrides them. */
export const storePages = {
  ios: externalPage('https://apps.apple.com/app/corvessa'),
  android: externalPage('https://play.google.com/store/apps/details?id=com.corvessa.admin'),
};

/** Links in e-mails redirect through this host; deep linking unwraps them. */
export const clickTrackingHost = 'click.corvessa.com';
