import type { Area } from '../../base/area.ts';
import type { Call } from '../../base/call.ts';
import { html, json, redirect, text } from '../../base/responses.ts';
import { markup } from '../../pages/markup.ts';
import { page } from '../../pages/page.ts';
import { pictureUrl } from '../pictures/area.ts';
import { hasMetadata, linkAppOf, linkTypeOf, titleOf, urlParam } from './urls.ts';

/** The app follows a TikTok short link itself. This one leads to a local page, so no request leaves the machine. */
const typeOf = ({ world }: Call, url: string) =>
  url.startsWith(`${world.origin}/tiktok/t/`) ? 'TIKTOK_SHORTLINK' : linkTypeOf(url);

function metadataOf({ world }: Call, url: string) {
  if (!hasMetadata(url)) return {};
  const title = titleOf(url);
  const picture = pictureUrl(world, title, 'wide');
  return { ogTitle: title, title, thumbnail: picture, image: picture };
}

/** A URL's link type and metadata, derived from the URL without fetching it. */
export const linkInfo: Area = {
  routes: {
    'GET /link-info/types': (call) => text(typeOf(call, urlParam(call))),
    'GET /link-info/metadata': (call) => json(metadataOf(call, urlParam(call))),
    'GET /insights/v1/:url': ({ params: { url = '' } }) => {
      const app = linkAppOf(url);
      return json(app ? [{ linkType: 'EXTENSION', typeId: app }] : []);
    },
    'GET /tiktok/t/:code': ({ world, params: { code = '' } }) =>
      redirect(`${world.origin}/tiktok/video/${encodeURIComponent(code)}`),
    'GET /tiktok/video/:code': () => html(page('en', 'A TikTok video', 'The short link has led you here.', markup``)),
  },
};
