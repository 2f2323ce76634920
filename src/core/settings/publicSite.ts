/** The service's public pages, the same for everyone. */
export const publicSite = 'https://corvessa.com';
export const helpCentre = `${publicSite}/help`;
export const shortLinkHost = 'go.corvessa.com';
