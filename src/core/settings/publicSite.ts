/** The service's public pages, the same for everyone. */
export const publicSite = 'https://corvessa.com';
export const helpCentre = `${publicSite}/help`;
export const shortLinkHost = 'go.corvessa.com';

/** The app's own pages in the stores, unless the flag service names others. */
export const storePages = {
  ios: 'https://apps.apple.com/app/corvessa',
  android: 'https://play.google.com/store/apps/details?id=com.corvessa.admin',
};

/** Links in mails lead over it and are unwrapped before the app follows them. */
export const clickTrackingHost = 'click.corvessa.com';
