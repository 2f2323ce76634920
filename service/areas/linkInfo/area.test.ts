import { createService } from '../../service.ts';
import { DEFAULT_ORIGIN, settingsFor } from '../../settings.ts';

const { LINK_INFO_ENDPOINT, LINK_TYPES_URL, URL_INSIGHTS_ENDPOINT } = settingsFor(DEFAULT_ORIGIN);
const service = createService();

const linkInfo = (path: string, url: string) =>
  service.fetch(`${LINK_INFO_ENDPOINT}${path}?url=${encodeURIComponent(url)}`);
const insightsOf = async (url: string) =>
  (await service.fetch(`${URL_INSIGHTS_ENDPOINT}/v1/${encodeURIComponent(url)}`)).json();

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

test('a URL that a link app handles resolves to that app’s definition', async () => {
  expect(await insightsOf('https://example.com/?seen=typeform.com/')).toEqual([]);
  const [{ linkType, typeId }] = await insightsOf('https://maya.typeform.com/to/glazes');
  expect(linkType).toBe('EXTENSION');
  const definition = await service.fetch(`${LINK_TYPES_URL}/${typeId}/settings.json`);
  expect(await definition.json()).toMatchObject({ title: 'Typeform' });
});
