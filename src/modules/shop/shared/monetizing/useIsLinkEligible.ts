import { useWarehouseNativeConfig } from '@/core/flags/useConfig';
import { parseUrl } from '@/core/urls';

/** Without a leading "www.". Null for an invalid URL. */
export const domainOf = (url: string): string | null => parseUrl(url)?.hostname.replace(/^www\./, '') || null;

/** Returns a function that says whether links to a URL can earn commission. */
export function useIsLinkEligible(): (url: string) => boolean {
  const { domains = {} } = useWarehouseNativeConfig('monetizable_domains_list');
  return (url) => Object.hasOwn(domains, domainOf(url) ?? '');
}
