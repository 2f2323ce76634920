/*
 * Covers whether a link can go live, which types count as payment or web3 links, and how
 * duplicates are dropped. Each case is a minimal link whose type, URL or context tips the result.
 */
import { LinkType } from '../constants';
import type { LinkMember } from '../Link';
import { dedupeLinks } from './dedupeLinks';
import { isPaymentLink, isValid, isWeb3Link } from './linkRules';

/**
 * `fields` is spread last, so a case can override the title or the empty URL.
 */
const link = (type: string, fields: object = {}) => ({ type, title: 'Title', url: '', ...fields }) as LinkMember;
const url = 'https://example.com';

// A group passes without a URL because its type never requires one. A valid extension without one
// fails, since a missing `hasUrl` counts as true; `hasUrl: false` lifts that.
test.each<[link: LinkMember, canGoLive: boolean]>([
  [link('CLASSIC'), false],
  [link('CLASSIC', { url }), true],
  [link('CLASSIC', { url, title: '' }), false],
  [link('GROUP'), true],
  [link('EXTENSION', { url, context: { __typename: 'ExtensionLinkContext', isValid: false } }), false],
  [link('EXTENSION', { context: { __typename: 'ExtensionLinkContext', isValid: true } }), false],
  [link('EXTENSION', { context: { __typename: 'ExtensionLinkContext', isValid: true, hasUrl: false } }), true],
  [link('COMMERCE_PAY', { context: { __typename: 'CommercePayLinkContext', serviceIntegration: null } }), false],
  [link('NFT_GALLERY', { context: { __typename: 'NftGalleryLinkContext', assets: [] } }), false],
])('%j can go live: %s', (candidate, canGoLive) => {
  expect(isValid(candidate)).toBe(canGoLive);
});

test.each<[isOfKind: typeof isPaymentLink, types: LinkType[]]>([
  [isPaymentLink, ['COMMERCE_PAY', 'REQUEST']],
  [isWeb3Link, ['NFT_GALLERY']],
])('%p recognises %j', (isOfKind, types) => {
  // Filtering the whole enum also proves that no other type matches.
  expect(Object.values(LinkType).filter(isOfKind)).toEqual(types);
});

test('dedupeLinks keeps the first link with each id', () => {
  expect(dedupeLinks([{ id: 3, a: 1 }, { id: 5 }, { id: 3, a: 2 }, { id: 7 }])).toEqual([
    { id: 3, a: 1 },
    { id: 5 },
    { id: 7 },
  ]);
});
