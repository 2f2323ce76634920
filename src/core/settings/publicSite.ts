/** The same in every environment. */
export const publicSite = 'https://corvessa.com';
export const helpCentre = `${publicSite}/help`;
export const shortLinkHost = 'go.corvessa.com';

/** The app's store listings, unless the remote config overrides them. */
export const storePages = {
  ios: 'https://apps.apple.com/app/corvessa',
  android: 'https://play.google.com/store/apps/details?id=com.corvessa.admin',
};

/** Links in e-mails redirect through this host; deep linking unwraps them. */
export const clickTrackingHost = 'click.corvessa.com';
