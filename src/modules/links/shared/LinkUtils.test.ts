/*
 * Pins down the rules for links: which may go live, which types belong to a kind, how addresses
 * are shown, and what is looked up. The rules run as plain functions on small partial links. The
 * tests on lookups and thumbnails start the test service, to make requests fail or to count them.
 */
import { signIn, startService } from '@test/service';
import { LinkType } from './constants';
import type { LinkMember } from './Link';
import { LinkUtils } from './LinkUtils';

/**
 * Has a title but no address by default, so each row below names only what differs.
 */
const link = (type: string, fields: object = {}) => ({ type, title: 'Title', url: '', ...fields }) as LinkMember;
const url = 'https://example.com';

// A valid extension context isn't enough: without an address the link passes only if the context
// says `hasUrl: false`. An address doesn't make up for an invalid context either.
test.each<[link: LinkMember, isValid: boolean]>([
  [link('CLASSIC'), false],
  [link('CLASSIC', { url }), true],
  [link('CLASSIC', { url, title: '' }), false],
  [link('GROUP'), true],
  [link('EXTENSION', { url, context: { __typename: 'ExtensionLinkContext', isValid: false } }), false],
  [link('EXTENSION', { context: { __typename: 'ExtensionLinkContext', isValid: true } }), false],
  [link('EXTENSION', { context: { __typename: 'ExtensionLinkContext', isValid: true, hasUrl: false } }), true],
  [link('COMMERCE_PAY', { context: { __typename: 'CommercePayLinkContext', serviceIntegration: null } }), false],
  [link('NFT_GALLERY', { context: { __typename: 'NftGalleryLinkContext', assets: [] } }), false],
])('%j can go live: %s', (candidate, isValid) => {
  expect(LinkUtils.isValid(candidate)).toBe(isValid);
});

test.each<[kind: 'isPaymentLink' | 'isWeb3Link', types: LinkType[]]>([
  ['isPaymentLink', ['COMMERCE_PAY', 'REQUEST']],
  ['isWeb3Link', ['NFT_GALLERY']],
])('%s recognises %j', (kind, types) => {
  // Runs over all link types, so a type that is wrongly recognised fails the test as much as one
  // that is missed.
  expect(Object.values(LinkType).filter(LinkUtils[kind])).toEqual(types);
});

test.each([
  ['https://www.example.com/shop/', 'example.com/shop', 'www.example.com'],
  ['https://awww.example/', 'awww.example', 'awww.example'],
  ['https://example.com:8080', 'example.com:8080', 'example.com'],
  ['example.com/shop', 'example.com/shop', ''],
  ['', 'URL', ''],
])('the URL "%s" is displayed as "%s"', (input, shown, domain) => {
  expect([LinkUtils.parseUrlForDisplay(input, 'URL'), LinkUtils.getUrlDomain(input)]).toEqual([shown, domain]);
});

test('a URL becomes a classic link when its lookup fails', async () => {
  const service = startService();
  await signIn(service);
  const input = 'https://www.youtube.com/watch?v=abc';
  // The lookup works first, so the classic type below comes from the refused requests and not from
  // the address.
  expect((await LinkUtils.getLinkInfo(input)).type).toBe('YOUTUBE_VIDEO');
  service.controls.refuse({ operation: '*', times: 2, network: true });
  expect(await LinkUtils.getLinkInfo(input)).toEqual({ type: 'CLASSIC', metadata: {} });
});

test('thumbnails and redirects with unsafe URLs are never requested', async () => {
  const service = startService();
  // Counted after the start, so that only requests made by the calls below would change the
  // number.
  const { length } = service.controls.sent();
  for (const input of ['', 'http://example.com/a.png', 'javascript:https://', 'a.png?https://']) {
    expect(await LinkUtils.uploadingLinkThumbnail(input)).toBeUndefined();
  }
  expect(await LinkUtils.getRedirectionUrl('javascript:alert(1)')).toBe('javascript:alert(1)');
  expect(service.controls.sent()).toHaveLength(length);
});

test('dedupeLinks keeps the first link with each id', () => {
  // The second entry with id 3 is dropped along with its `a: 2`, and the others keep their order.
  expect(LinkUtils.dedupeLinks([{ id: 3, a: 1 }, { id: 5 }, { id: 3, a: 2 }, { id: 7 }])).toEqual([
    { id: 3, a: 1 },
    { id: 5 },
    { id: 7 },
  ]);
});
