/*
 * Checks the two steps that turn a deep link into a screen: parsing the URL into path and query,
 * then finding the route for that path. The routes come from the real `DeeplinkRouteMap`, so
 * changes there can fail these tables.
 */
import { findBestRouteForPath, getLinkMetadata } from './DeepLinkingUtils';
import { DeeplinkRouteMap } from './DeeplinkRouteMap';

// The endpoint has a path of its own: `/site/verify-email` must lose the `/site`, while `/graphql`
// on the same host lies outside and is rejected.
jest.mock('@/platform/settings', () => ({ buildSettings: { PROFILE_ENDPOINT: 'http://127.0.0.1:4300/site' } }));

test.each([
  ['corvessa://links/add', '/links/add', {}],
  ['https://corvessa.com/links/add/', '/links/add', {}],
  ['https://www.corvessa.com//shop?x=a%20b', '/shop', { x: 'a b' }],
  ['http://127.0.0.1:4300/site/verify-email?assertion=1', '/verify-email', { assertion: '1' }],
  ['https://corvessa.com/a?$original_url=https%3A%2F%2Fcorvessa.com%2Fshop%3Fx%3D1', '/shop', { x: '1' }],
  ['corvessa://', '', {}],
])('%s is parsed', async (link, path, queryParameters) =>
  expect(await getLinkMetadata(link)).toEqual({ path, queryParameters }),
);

// Hosts are compared whole, so one that merely begins with the service's own doesn't pass. With
// `$original_url`, both the outer and the inner URL must belong to the service.
test.each([
  'https://elsewhere.example/shop',
  'https://corvessa.com.elsewhere.example/shop',
  'https://corvessa.com/a?$original_url=https%3A%2F%2Felsewhere.example%2Fshop',
  'https://elsewhere.example/a?$original_url=https%3A%2F%2Fcorvessa.com%2Fshop',
  'http://127.0.0.1:4300/graphql',
  'nonsense',
])('%s is rejected', async (link) => expect(await getLinkMetadata(link)).toBeUndefined());

test.each([
  ['https://corvessa.com/links?x=1', '/links'],
  ['https://elsewhere.example/links', undefined],
  [undefined, undefined],
])('a click-tracking link that redirects to %s is parsed as %s', async (url, path) => {
  jest.spyOn(globalThis, 'fetch').mockImplementationOnce(async () => {
    // `unwrap` catches this and returns the tracking URL itself, whose host isn't one of the
    // sites, hence the undefined path.
    if (!url) throw new Error('offline');
    // `url` is a read-only getter on `Response`, so the value is defined on the instance.
    return Object.defineProperty(new Response(), 'url', { value: url });
  });
  expect((await getLinkMetadata('https://click.corvessa.com/shop'))?.path).toBe(path);
});

test.each([
  ['/links/add', 'Corvessa.AddNewLink', {}],
  ['/links/42', 'Corvessa.EditLinkDetails', { id: '42' }],
  ['/links/7/foo', 'Corvessa.EditLinkDetails', { id: '7' }],
  ['/link/42/edit', 'Corvessa.Analytics', { id: '42' }],
  ['/settings/seo', 'Corvessa.SEOSetting', {}],
  ['/settings/nothing', 'Corvessa.Settings', {}],
  ['/profile/foo', 'Corvessa.Profile', {}],
  ['/links/%E0%A4%A', 'Corvessa.EditLinkDetails', { id: '%E0%A4%A' }],
])('%s leads to %s', (path, screen, parameters) => {
  // For `/links/7/foo` the prefixes `/links` and `/links/7` match, and the longest wins.
  // `%E0%A4%A` is an incomplete escape that can't be decoded, so it is kept as it is.
  const route = findBestRouteForPath(DeeplinkRouteMap, path);
  expect([route?.destination.screens[0], route?.parameters]).toEqual([screen, parameters]);
});

// Matching is case-sensitive and starts at the first segment. An empty path has no prefixes to
// try.
test.each(['/Links', '/foo/links', ''])('"%s" matches no route', (path) =>
  expect(findBestRouteForPath(DeeplinkRouteMap, path)).toBeUndefined(),
);
