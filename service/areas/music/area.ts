import type { Area } from '../../base/area.ts';
import type { Call } from '../../base/call.ts';
import { notFound } from '../../base/refusal.ts';
import { titleOf, urlParam } from '../linkInfo/urls.ts';
import { pictureUrl } from '../pictures/area.ts';

/** In the matching service's own keys: the app calls "yandex" `yandexMusic`, and doesn't know "google". */
const PLATFORMS = [
  'amazonMusic',
  'appleMusic',
  'deezer',
  'google',
  'itunes',
  'pandora',
  'soundcloud',
  'spotify',
  'tidal',
  'yandex',
  'youtube',
  'youtubeMusic',
];

/** Music that is on no other platform. */
const UNMATCHED = /demo|unreleased/i;

function matchesOf(call: Call) {
  const url = urlParam(call);
  if (UNMATCHED.test(url)) throw notFound('Music');
  const title = titleOf(url);
  const uniqueId = encodeURIComponent(title.toLowerCase());
  const metadata = { title, artistName: 'Theo Lind', thumbnailUrl: pictureUrl(call.world, title) };
  return {
    uniqueId,
    ...metadata,
    userCountry: 'SE',
    metadataByUniqueId: { [uniqueId]: metadata },
    links: Object.fromEntries(
      PLATFORMS.map((key) => [key, { uniqueId, url: `https://${key.toLowerCase()}.example.com/${uniqueId}` }]),
    ),
  };
}

/** The outside service that finds a song or an album on other platforms. */
export const music: Area = { routes: { 'GET /music/matches': matchesOf } };
