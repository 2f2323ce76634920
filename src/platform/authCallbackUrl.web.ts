/**
 * The root of the current origin, whatever the identity domain is.
 */
export const authCallbackUrl = (_identityDomain: string): string => `${window.location.origin}/`;
