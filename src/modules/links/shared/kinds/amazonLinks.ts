import { AmazonAffiliateType, LinkType } from '../constants';

/** The store's top-level domains, by country. */
const DOMAIN_SUFFIXES = [
  'com',
  'ca',
  'co.jp',
  'jp',
  'co.uk',
  'com.au',
  'com.br',
  'com.mx',
  'in',
  'it',
  'de',
  'fr',
  'es',
  'nl',
  'ae',
  'sg',
  'com.tr',
  'sa',
  'cn',
];

const urlPattern = (path: string) => new RegExp(`amazon.(?:${DOMAIN_SUFFIXES.join('|')})/${path}`);

/** The product pattern matches every URL of the store, so it comes last. */
const pages = [
  { pattern: urlPattern('shop/'), type: LinkType.AmazonShop },
  { pattern: urlPattern('handmade/'), type: LinkType.AmazonHandmade },
  { pattern: urlPattern(''), type: LinkType.AmazonProduct },
];

/** The link type of a store URL; null for any other URL. */
export const getAmazonType = (url: string): LinkType | null =>
  pages.find(({ pattern }) => pattern.test(url))?.type ?? null;

export function getAmazonAffiliateTypeFromLinkType(type: LinkType | null | undefined): AmazonAffiliateType | null {
  if (type === LinkType.AmazonShop) return AmazonAffiliateType.Influencer;
  return type === LinkType.AmazonHandmade ? AmazonAffiliateType.Handmade : null;
}
