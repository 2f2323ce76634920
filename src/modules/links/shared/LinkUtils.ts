import { isValueOf } from '@/api/enumeration';
import { LinkType } from './constants';
import { kebabToTitleCase } from './kinds/kebabToTitleCase';
import { dedupeLinks } from './rules/dedupeLinks';
import * as rules from './rules/linkRules';
import * as linkInfo from './urls/linkInfo';
import { getUrlDomain, parseUrlForDisplay } from './urls/linkUrls';

const providerNames = new Map([
  ['youtube', 'YouTube'],
  ['tiktok', 'TikTok'],
  ['go-fund-me', 'GoFundMe'],
]);

/** Link and URL helpers for all features. Code of the first screen imports their files: this brings in the uploader. */
export const LinkUtils = {
  ...linkInfo,
  ...rules,
  parseUrlForDisplay,
  getUrlDomain,
  dedupeLinks,

  /** Some link apps predate the link app system and are still created with a link type of their own. */
  getLegacyLinkType(linkTypeId: string): LinkType | null {
    const type = linkTypeId.replace('-', '_').toUpperCase();
    return isValueOf(LinkType, type) ? type : null;
  },

  getProviderFromLinkTypeId: (linkTypeId: string): string =>
    providerNames.get(linkTypeId) ?? kebabToTitleCase(linkTypeId),
};
