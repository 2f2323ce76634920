import type { Area } from '../../base/area.ts';
import type { Call } from '../../base/call.ts';
import { invalid } from '../../base/refusal.ts';
import { json, text } from '../../base/responses.ts';
import { pictureUrl } from '../pictures/area.ts';
import { linkAppOf, linkTypeOf, titleOf } from './urls.ts';

function urlParam(call: Call): string {
  const url = call.url.searchParams.get('url');
  if (!url) throw invalid({ url: 'Missing' });
  return url;
}

function metadataOf({ world }: Call, url: string) {
  const title = titleOf(url);
  // The app copies only images whose URL contains "https://". This service is plain HTTP, so the query supplies it.
  const picture = `${pictureUrl(world, title, 'wide')}?of=https://${encodeURIComponent(title)}`;
  return { ogTitle: title, title, thumbnail: picture, image: picture };
}

/** A URL's link type and metadata, derived from the URL without fetching it. */
export const linkInfo: Area = {
  routes: {
    'GET /link-info/types': (call) => text(linkTypeOf(urlParam(call))),
    'GET /link-info/metadata': (call) => json(metadataOf(call, urlParam(call))),
    'GET /insights/v1/:url': ({ params: { url = '' } }) => {
      const app = linkAppOf(url);
      return json(app ? [{ linkType: 'EXTENSION', typeId: app }] : []);
    },
  },
};
