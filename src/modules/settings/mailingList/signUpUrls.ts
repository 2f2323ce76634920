import { isWebUrl } from '@/core/urls';

/** A web URL, which may lack its scheme. */
export function isTermsUrl(text: string): boolean {
  // "mailto:me@example.com" and "me@example.com", but not "example.com:8080" or "example.com/@me".
  const isOther = /^([^./?#]*:|[^/?#]*@)/.test(text);
  return isWebUrl(isOther ? text : `https://${text}`);
}

/**
 * Whether a secret URL may be called: only on this host, and only over https. The host has no scheme, except for that of
 * the local service.
 */
export function isWebhookOf(host: string | undefined, text: string): boolean {
  if (!host) return false;
  // Compared as text, so that no other reading of the URL can lead to another host.
  return text.startsWith(`${host.includes('://') ? host : `https://${host}`}/`);
}

/** The spreadsheet's key in its URL, or empty text. */
export const extractSpreadsheetKey = (text: string): string =>
  /\/spreadsheets\/d\/([a-zA-Z0-9-_]+)/.exec(text)?.[1] ?? '';
