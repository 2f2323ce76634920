import type { Area } from '../../base/area.ts';
import type { Call } from '../../base/call.ts';
import { invalid } from '../../base/refusal.ts';
import { json, text } from '../../base/responses.ts';
import { pictureUrl } from '../pictures/area.ts';
import { linkAppOf, linkTypeOf, titleOf } from './addresses.ts';

function addressIn({ url }: Call): string {
  const address = url.searchParams.get('url');
  if (!address) throw invalid({ url: 'Missing' });
  return address;
}

function metadataOf({ world }: Call, address: string) {
  const title = titleOf(address);
  // The app copies only pictures with a secure address in them, which this service has none of.
  const picture = `${pictureUrl(world, title, 'wide')}?of=https://${encodeURIComponent(title)}`;
  return { ogTitle: title, title, thumbnail: picture, image: picture };
}

/** Tells what is behind an address without ever asking it. */
export const linkInfo: Area = {
  routes: {
    'GET /link-info/types': (call) => text(linkTypeOf(addressIn(call))),
    'GET /link-info/metadata': (call) => json(metadataOf(call, addressIn(call))),
    'GET /insights/v1/:address': ({ params: { address = '' } }) => {
      const app = linkAppOf(address);
      return json(app ? [{ linkType: 'EXTENSION', typeId: app }] : []);
    },
  },
};
