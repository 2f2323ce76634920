/*
 * Checks how URLs are shortened for display, and what the lookups return when a request fails or
 * isn't sent at all, against a test service that can refuse requests and list those it got.
 */
import { signIn, startService } from '@test/service';
import { getLinkInfo, getRedirectionUrl, uploadingLinkThumbnail } from './linkInfo';
import { getUrlDomain, parseUrlForDisplay } from './linkUrls';

// The display keeps a port because it uses host, while the domain drops it because it uses
// hostname. Without a scheme the text isn't parsed: it is shown as it is, and its domain is empty.
test.each([
  ['https://www.example.com/shop/', 'example.com/shop', 'www.example.com'],
  ['https://awww.example/', 'awww.example', 'awww.example'],
  ['https://example.com:8080', 'example.com:8080', 'example.com'],
  ['example.com/shop', 'example.com/shop', ''],
  ['', 'URL', ''],
])('the URL "%s" is displayed as "%s"', (input, shown, domain) => {
  expect([parseUrlForDisplay(input, 'URL'), getUrlDomain(input)]).toEqual([shown, domain]);
});

test('a failed lookup says nothing about a URL', async () => {
  const service = startService();
  await signIn(service);
  const input = 'https://www.youtube.com/watch?v=abc';
  expect((await getLinkInfo(input)).type).toBe('YOUTUBE_VIDEO');
  // Twice, because getLinkInfo asks for the type and the metadata in parallel.
  service.controls.refuse({ operation: '*', times: 2, network: true });
  expect(await getLinkInfo(input)).toEqual({ type: undefined, metadata: {} });
});

test('thumbnails and redirects with unsafe URLs are never requested', async () => {
  const service = startService();
  // Counted first, so that only requests made by the calls below matter.
  const { length } = service.controls.sent();
  for (const input of ['', 'http://example.com/a.png', 'javascript:https://', 'a.png?https://']) {
    expect(await uploadingLinkThumbnail(input)).toBeUndefined();
  }
  expect(await getRedirectionUrl('javascript:alert(1)')).toBe('javascript:alert(1)');
  expect(service.controls.sent()).toHaveLength(length);
});
