/*
 * Checks how URLs are recognised, by sending requests to a service created in this process. One
 * table covers link types and titles, and a second test compares the link-app patterns with the
 * definitions, so that the two lists cannot drift apart.
 */
import { createService } from '../../service.ts';
import { DEFAULT_ORIGIN, settingsFor } from '../../settings.ts';
import { definitionOf, LINK_APP_IDS } from '../linkApps/definitions.ts';

const { LINK_INFO_ENDPOINT, URL_INSIGHTS_ENDPOINT } = settingsFor(DEFAULT_ORIGIN);
const service = createService();

/**
 * Encoding keeps a query inside the tested URL from mixing with that of the request.
 */
const linkInfo = (path: string, url: string) =>
  service.fetch(`${LINK_INFO_ENDPOINT}${path}?url=${encodeURIComponent(url)}`);
const insightsOf = async (url: string) =>
  (await service.fetch(`${URL_INSIGHTS_ENDPOINT}/v1/${encodeURIComponent(url)}`)).json();

// The third row has a known host only in its path and must stay CLASSIC. Its title loses ".com" as
// if that were a file extension.
test.each([
  ['https://example.com/winter-glaze', 'CLASSIC', 'Winter glaze'],
  ['youtu.be/a1', 'YOUTUBE_VIDEO', 'youtu.be'],
  ['https://example.com/about-youtube.com', 'CLASSIC', 'About youtube'],
  ['https://open.spotify.com/album/slow-trains', 'SPOTIFY_ALBUM', 'Slow trains'],
  ['https://www.amazon.com/shop/mayamakes', 'AMAZON_SHOP', 'Mayamakes'],
  ['not a URL', 'CLASSIC', ''],
])('%s is a %s titled "%s"', async (url, type, title) => {
  expect(await (await linkInfo('/types', url)).text()).toBe(type);
  expect(await (await linkInfo('/metadata', url)).json()).toMatchObject({ title });
});

test('every link app that takes a URL is found by one, and only by its host', async () => {
  const hosts = ['gofundme.com', 'www.reddit.com', 'maya.typeform.com', 'bandsintown.com', 'cameo.com', 'gleam.io'];
  const found = await Promise.all(hosts.map((host) => insightsOf(`https://${host}/maya`)));
  // Taken from the definitions, so a new app with a URL fails here until it has a pattern and a
  // host in the list above.
  const withUrl = LINK_APP_IDS.filter((id) => definitionOf(id).has_url);
  expect(found.flat()).toEqual(expect.arrayContaining(withUrl.map((typeId) => ({ linkType: 'EXTENSION', typeId }))));
  // Here the host name stands in the query, where it must not count.
  expect(await insightsOf('https://example.com/?seen=typeform.com/')).toEqual([]);
});
