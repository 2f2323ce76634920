import { parseUrl } from '@/core/urls';

/** The retailer's name, or else the name of the site that sells the product. Empty if neither is known. */
export const getVendor = (name: string | null | undefined, url: string | null | undefined): string =>
  name || (getDomainFromUrl(url) ?? '');

/** "https://www.mugs.example/blue" is "Mugs". */
function getDomainFromUrl(url: string | null | undefined): string | null {
  const label = /(?:www\d*\.)?([^.\s]+)/.exec(parseUrl(url)?.hostname ?? '')?.[1];
  return label ? label.charAt(0).toUpperCase() + label.slice(1).toLowerCase() : null;
}
