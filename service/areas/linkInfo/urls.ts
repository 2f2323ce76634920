/*
 * Recognises a URL by its text alone and derives a link type, a link app or a title from it. The
 * lookups and titleOf first reduce the URL to host, path and query, so the patterns can be
 * anchored at the host and a name further back does not match. An input that cannot be parsed
 * becomes an empty string, which matches no pattern and leads to the type CLASSIC, no link app and
 * an empty title.
 */
import type { Call } from '../../base/call.ts';
import { invalid } from '../../base/refusal.ts';
import { parseUrl } from '../../story/urls.ts';

/** Link types by URL pattern, without the scheme. The first match wins. */
const TYPES: [RegExp, string][] = [
  [/^(www\.|m\.)?youtube\.com\/(watch|shorts|live)/, 'YOUTUBE_VIDEO'],
  [/^youtu\.be\/./, 'YOUTUBE_VIDEO'],
  [/^(www\.)?youtube\.com\/playlist/, 'YOUTUBE_PLAYLIST'],
  [/^(www\.)?youtube\.com\/(@|channel|c\/|user)/, 'YOUTUBE_CHANNEL'],
  [/^music\.youtube\.com\/watch/, 'YOUTUBE_MUSIC_SONG'],
  [/^music\.youtube\.com\/playlist/, 'YOUTUBE_MUSIC_ALBUM'],
  [/^([\w-]+\.)?youtube\.com\//, 'YOUTUBE_GENERIC'],
  [/^(www\.)?twitch\.tv\/videos\//, 'TWITCH_VIDEO'],
  [/^(www\.)?twitch\.tv\/collections\//, 'TWITCH_COLLECTION'],
  [/^(www\.)?twitch\.tv\/\w/, 'TWITCH_CHANNEL'],
  [/^(www\.)?vimeo\.com\/\d+/, 'VIMEO_VIDEO'],
  [/^(www\.)?facebook\.com\/.*(videos|watch)/, 'FACEBOOK_VIDEO'],
  [/^fb\.watch\//, 'FACEBOOK_VIDEO'],
  [/^(www\.)?tiktok\.com\/@[^/]+\/video\//, 'TIKTOK_VIDEO'],
  [/^(www\.)?tiktok\.com\/@[^/]+\/?$/, 'TIKTOK_PROFILE'],
  [/^(vm|vt)\.tiktok\.com\//, 'TIKTOK_SHORTLINK'],
  [/^(www\.)?instagram\.com\/p\//, 'INSTAGRAM_POST'],
  [/^(www\.)?instagram\.com\/reel\//, 'INSTAGRAM_REEL'],
  [/^(www\.)?instagram\.com\/[^/]+\/?$/, 'INSTAGRAM_PROFILE'],
  [/^(www\.)?(x|twitter)\.com\/[^/]+\/status\//, 'TWITTER_STATUS'],
  [/^(www\.)?(x|twitter)\.com\/[^/]+\/?$/, 'TWITTER_STATUS_LATEST'],
  [/^(www\.)?pinterest\.[a-z.]+\/pin\//, 'PINTEREST_PIN'],
  [/^(www\.)?pinterest\.[a-z.]+\/[^/]+\/[^/]+/, 'PINTEREST_BOARD'],
  [/^(www\.)?pinterest\.[a-z.]+\/[^/]+/, 'PINTEREST_PROFILE'],
  [/^(www\.)?clubhouse\.com\/club\//, 'CLUBHOUSE_CLUB'],
  [/^(www\.)?clubhouse\.com\/event\//, 'CLUBHOUSE_EVENT'],
  [/^(www\.)?clubhouse\.com\/room\//, 'CLUBHOUSE_ROOM'],
  [/^(www\.)?clubhouse\.com\/@/, 'CLUBHOUSE_PROFILE'],
  [/^open\.spotify\.com\/track\//, 'SPOTIFY_SONG'],
  [/^open\.spotify\.com\/album\//, 'SPOTIFY_ALBUM'],
  [/^open\.spotify\.com\/artist\//, 'SPOTIFY_ARTIST'],
  [/^open\.spotify\.com\/playlist\//, 'SPOTIFY_PLAYLIST'],
  [/^open\.spotify\.com\/show\//, 'SPOTIFY_SHOW'],
  [/^open\.spotify\.com\/episode\//, 'SPOTIFY_EPISODE'],
  [/^music\.apple\.com\/.*[?&]i=/, 'APPLE_MUSIC_SONG'],
  [/^music\.apple\.com\/.*album\//, 'APPLE_MUSIC_ALBUM'],
  [/^podcasts\.apple\.com\//, 'APPLE_PODCAST'],
  [/^soundcloud\.com\/[^/]+\/sets\//, 'SOUNDCLOUD_PLAYLIST'],
  [/^soundcloud\.com\/[^/]+\/[^/]+/, 'SOUNDCLOUD_SONG'],
  [/^soundcloud\.com\/[^/]+/, 'SOUNDCLOUD_ARTIST'],
  [/^(www\.)?tidal\.com\/.*track\//, 'TIDAL_SONG'],
  [/^(www\.)?tidal\.com\/.*album\//, 'TIDAL_ALBUM'],
  [/^(www\.)?deezer\.com\/.*track\//, 'DEEZER_SONG'],
  [/^(www\.)?deezer\.com\/.*album\//, 'DEEZER_ALBUM'],
  [/^[\w-]+\.bandcamp\.com\/album\//, 'BANDCAMP_ALBUM'],
  [/^(www\.)?amazon\.[a-z.]+\/shop\//, 'AMAZON_SHOP'],
  [/^(www\.)?amazon\.[a-z.]+\/handmade\//, 'AMAZON_HANDMADE'],
  [/^(www\.)?amazon\.[a-z.]+\/(.+\/)?dp\//, 'AMAZON_PRODUCT'],
  [/^[\w-]+\.creator-spring\.com/, 'SPRING'],
  [/^(www\.)?goodreads\.com\/book\/|^(www\.)?bookshop\.org\//, 'BOOK_GENERIC'],
  [/\.(rss|xml)$|\/(feed|rss)\/?$/, 'RSS_FEED'],
];

/** Link-app ids by URL pattern. */
const APPS: [RegExp, string][] = [
  [/^(www\.)?gofundme\.com\//, 'go-fund-me'],
  [/^(www\.)?reddit\.com\//, 'reddit'],
  [/^([\w-]+\.)?typeform\.com\//, 'typeform'],
  [/^(www\.)?bandsintown\.com\//, 'bandsintown'],
  [/^(www\.)?cameo\.com\//, 'cameo'],
  [/^(www\.)?gleam\.io\//, 'gleam'],
];

/** The URL that a request asks about. */
export function urlParam(call: Call): string {
  const url = call.url.searchParams.get('url');
  // An empty parameter is refused like a missing one.
  if (!url) throw invalid({ url: 'Missing' });
  return url;
}

/**
 * The fragment is dropped along with the scheme, while a port stays part of the host. Input
 * without a scheme, such as "youtu.be/a1", is recognised as well.
 */
function withoutScheme(input: string): string {
  const url = parseUrl(input);
  return url ? url.host + url.pathname + url.search : '';
}

/**
 * Tries the rows from top to bottom, so narrow patterns must stand above wide ones:
 * "youtube.com/watch?v=a" stops at the video row, and "youtube.com/about" falls through to
 * YOUTUBE_GENERIC. The patterns have no g flag, so test keeps no position between calls and the
 * shared tables can be reused.
 */
const lookUp = (table: [RegExp, string][], url: string) =>
  table.find(([pattern]) => pattern.test(withoutScheme(url)))?.[1];

/**
 * CLASSIC is the type of an ordinary link, given when no row matches.
 */
export const linkTypeOf = (url: string): string => lookUp(TYPES, url) ?? 'CLASSIC';

/**
 * Has no fallback: undefined tells the insights route to answer with an empty list.
 */
export const linkAppOf = (url: string): string | undefined => lookUp(APPS, url);

/** A reserved domain represents all pages that have neither a title nor a picture. */
export const hasMetadata = (url: string): boolean => parseUrl(url)?.hostname !== 'bare.example';

/** Derives a title from the URL: "https://shop.example.com/winter-glaze" becomes "Winter glaze". */
export function titleOf(url: string): string {
  // The query is cut off first, so a slash inside it cannot pass for a path segment. Dropping
  // empty parts makes a trailing slash harmless: "example.com/a/" still ends in "a".
  const [host = '', ...path] = (withoutScheme(url).split('?')[0] ?? '').split('/').filter(Boolean);
  // Works on the last path segment: "winter-glaze.html" loses its extension and becomes "winter
  // glaze". The extension must go before the hyphens, underscores and plus signs turn into spaces.
  const words = (path.at(-1) ?? '')
    .replace(/\.\w+$/, '')
    .replace(/[-_+]+/g, ' ')
    .trim();
  return /[a-z]{3}/i.test(words) ? words.charAt(0).toUpperCase() + words.slice(1) : host.replace(/^www\./, '');
}
