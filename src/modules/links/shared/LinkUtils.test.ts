import { signIn, startService } from '@test/service';
import type { LinkMember } from './Link';
import { LinkUtils } from './LinkUtils';

const link = (type: string, fields: object = {}) => ({ type, title: 'Title', url: '', ...fields }) as LinkMember;
const url = 'https://example.com';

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
])('%j can go live: %s', (given, isValid) => {
  expect(LinkUtils.isValid(given)).toBe(isValid);
});

test.each([
  ['https://www.example.com/shop/', 'example.com/shop', 'www.example.com'],
  ['https://awww.example/', 'awww.example', 'awww.example'],
  ['https://example.com:8080', 'example.com:8080', 'example.com'],
  ['example.com/shop', 'example.com/shop', ''],
  ['', 'URL', ''],
])('the address "%s" shows as "%s"', (address, shown, domain) => {
  expect([LinkUtils.parseUrlForDisplay(address, 'URL'), LinkUtils.getUrlDomain(address)]).toEqual([shown, domain]);
});

test('an address nobody can tell anything about makes a plain link', async () => {
  const service = startService();
  await signIn(service);
  const address = 'https://www.youtube.com/watch?v=abc';
  expect((await LinkUtils.getLinkInfo(address)).type).toBe('YOUTUBE_VIDEO');
  service.controls.refuse({ operation: '*', times: 2, network: true });
  expect(await LinkUtils.getLinkInfo(address)).toEqual({ type: 'CLASSIC', metadata: {} });
});

test('pictures and redirects that aren’t of the open web are left alone', async () => {
  const service = startService();
  const { length } = service.controls.sent();
  for (const address of ['', 'http://example.com/a.png', 'javascript:https://', 'a.png?https://']) {
    expect(await LinkUtils.uploadingLinkThumbnail(address)).toBeUndefined();
  }
  expect(await LinkUtils.getRedirectionUrl('javascript:alert(1)')).toBe('javascript:alert(1)');
  expect(service.controls.sent()).toHaveLength(length);
});

test('the first of links with the same id is kept', () => {
  expect(LinkUtils.dedupeLinks([{ id: 3, a: 1 }, { id: 5 }, { id: 3, a: 2 }, { id: 7 }])).toEqual([
    { id: 3, a: 1 },
    { id: 5 },
    { id: 7 },
  ]);
});
