// The build reads this file too, so it imports nothing.

/** The same in every environment. It identifies the site, as in deep links; to open a page of it, use `sitePage`. */
export const publicSite = 'https://corvessa.com';
export const shortLinkHost = 'go.corvessa.com';

/** Links in e-mails redirect through this host; deep linking unwraps them. */
export const clickTrackingHost = 'click.corvessa.com';
