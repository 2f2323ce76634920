import { isValueOf } from '@/api/enumeration';
import { getUrlDomain, parseUrlForDisplay } from './addresses/linkAddresses';
import * as information from './addresses/linkInformation';
import { LinkType } from './constants';
import { kebabToTitleCase } from './kinds/kebabToTitleCase';
import * as rules from './rules/linkRules';

const providerNames = new Map([
  ['youtube', 'YouTube'],
  ['tiktok', 'TikTok'],
  ['go-fund-me', 'GoFundMe'],
]);

/** What any feature may want to know about a link or an address. */
export const LinkUtils = {
  ...information,
  ...rules,
  parseUrlForDisplay,
  getUrlDomain,

  /** Some link apps were kinds of their own before there were link apps, and are still created as such. */
  getLegacyLinkType(linkTypeId: string): LinkType | null {
    const type = linkTypeId.replace('-', '_').toUpperCase();
    return isValueOf(LinkType, type) ? type : null;
  },

  getProviderFromLinkTypeId: (linkTypeId: string): string =>
    providerNames.get(linkTypeId) ?? kebabToTitleCase(linkTypeId),

  /** Keeps the first of those with the same id. */
  dedupeLinks<Item extends { id: number }>(links: readonly Item[]): Item[] {
    const seen = new Set<number>();
    return links.filter(({ id }) => !seen.has(id) && seen.add(id));
  },
};
