import { AmazonAffiliateType, LinkType } from '../constants';

/** The endings of the shop's addresses, one for each country. */
const ENDINGS = [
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

const pageAt = (path: string) => new RegExp(`amazon.(?:${ENDINGS.join('|')})/${path}`);

/** Every page is also a product's, so that comes last. */
const pages = [
  { address: pageAt('shop/'), type: LinkType.AmazonShop },
  { address: pageAt('handmade/'), type: LinkType.AmazonHandmade },
  { address: pageAt(''), type: LinkType.AmazonProduct },
];

/** The kind of page that an address in the shop leads to; nothing for any other address. */
export const getAmazonType = (url: string): LinkType | null =>
  pages.find(({ address }) => address.test(url))?.type ?? null;

export function getAmazonAffiliateTypeFromLinkType(type: LinkType | null | undefined): AmazonAffiliateType | null {
  if (type === LinkType.AmazonShop) return AmazonAffiliateType.Influencer;
  return type === LinkType.AmazonHandmade ? AmazonAffiliateType.Handmade : null;
}
