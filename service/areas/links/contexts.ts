/** The settings specific to one kind of link. */
export type Context = { __typename: string; [field: string]: unknown };

/**
 * Ties link types to a context type, its starting values and the mutation that saves it. A kind
 * without `savedAs`, such as the one for podcasts, gets defaults but no mutation.
 */
type Kind = {
  /** The mutation that saves these settings is named after it: "Youtube" is saved by setYoutubeLinkContext. */
  savedAs?: string;
  /**
   * An array matches whole names. A pattern matches anywhere in the name unless anchored, so
   * `/PODCAST/` accepts any type that contains the word. Don't add the `g` flag: `test` would then
   * remember its position between calls and give varying answers.
   */
  types: string[] | RegExp;
  /**
   * Copied into each new context beside its `__typename`. The values must be plain data, because
   * `structuredClone` throws on functions.
   */
  defaults: Record<string, unknown>;
};

/**
 * Several kinds use this very object as their defaults, and others spread it and override a field:
 * Twitch channels end up with `EMBED_CHANNEL` but keep `autoplay` and `mute`. A change here
 * reaches them all.
 */
const VIDEO = { embedOption: 'EMBED_VIDEO', autoplay: false, mute: true };

/** By the context's `__typename`. The first kind that matches a link type wins. */
const KINDS: Record<string, Kind> = {
  GroupLinkContext: { savedAs: 'Group', types: ['GROUP'], defaults: { layoutOption: 'stack' } },
  YoutubeVideoLinkContext: { savedAs: 'Youtube', types: ['YOUTUBE_VIDEO'], defaults: { ...VIDEO, startTime: 0 } },
  YoutubePlaylistLinkContext: { savedAs: 'Youtube', types: ['YOUTUBE_PLAYLIST'], defaults: { ...VIDEO, startTime: 0 } },
  YoutubeChannelLinkContext: {
    savedAs: 'Youtube',
    types: ['YOUTUBE_CHANNEL'],
    defaults: { embedOption: 'LINK_OFF', subscribe: false },
  },
  TwitchVideoLinkContext: { savedAs: 'Twitch', types: ['TWITCH_VIDEO'], defaults: VIDEO },
  TwitchCollectionLinkContext: { savedAs: 'Twitch', types: ['TWITCH_COLLECTION'], defaults: VIDEO },
  TwitchChannelLinkContext: {
    savedAs: 'Twitch',
    types: ['TWITCH_CHANNEL'],
    defaults: { ...VIDEO, embedOption: 'EMBED_CHANNEL' },
  },
  FacebookLinkContext: { savedAs: 'Facebook', types: ['FACEBOOK_VIDEO'], defaults: VIDEO },
  InstagramProfileLinkContext: {
    savedAs: 'InstagramProfile',
    types: ['INSTAGRAM_PROFILE'],
    defaults: { embedOption: 'EMBED_EVERYTHING', mediaType: 'POSTS', displayType: 'LATEST' },
  },
  TikTokLinkContext: { savedAs: 'TikTok', types: ['TIKTOK_VIDEO'], defaults: { embedOption: 'EMBED_VIDEO' } },
  TikTokProfileLinkContext: {
    savedAs: 'TikTokProfile',
    types: ['TIKTOK_PROFILE'],
    defaults: { embedOption: 'EMBED_LATEST', videoIds: [] },
  },
  TikTokJumpLinkContext: { types: ['TIKTOK_JUMP'], defaults: {} },
  ClubhouseLinkContext: {
    savedAs: 'Clubhouse',
    types: ['CLUBHOUSE_CLUB', 'CLUBHOUSE_PROFILE', 'CLUBHOUSE_EVENT', 'CLUBHOUSE_ROOM'],
    defaults: { embedOption: 'EMBED_EVERYTHING' },
  },
  TwitterLinkContext: {
    savedAs: 'Twitter',
    types: ['TWITTER_STATUS', 'TWITTER_STATUS_LATEST'],
    defaults: { embedOption: 'LINK_OFF' },
  },
  VimeoLinkContext: { savedAs: 'Vimeo', types: ['VIMEO_VIDEO'], defaults: VIDEO },
  RssFeedLinkContext: {
    savedAs: 'RssFeed',
    types: ['RSS_FEED'],
    defaults: { embedOption: 'EMBED_EVERYTHING', itemCount: 3, includeThumbnails: true },
  },
  SpringLinkContext: {
    savedAs: 'Spring',
    types: ['SPRING'],
    defaults: { embedOption: 'EMBED_EVERYTHING', message: '' },
  },
  ProductLinkContext: { savedAs: 'Product', types: ['PRODUCT'], defaults: { productIds: [] } },
  SpotifyLinkContext: {
    savedAs: 'Spotify',
    types: /^SPOTIFY_(SONG|ALBUM|ARTIST|PLAYLIST|SHOW|EPISODE)$/,
    defaults: { embedOption: 'EMBED_PREVIEW', useLatestEpisode: false, options: [] },
  },
  PinterestLinkContext: {
    savedAs: 'Pinterest',
    types: ['PINTEREST_BOARD', 'PINTEREST_PIN', 'PINTEREST_PROFILE'],
    defaults: { embedOption: 'EMBED_PREVIEW' },
  },
  PodcastLinkContext: {
    types: /PODCAST/,
    defaults: { embedOption: 'LINK_MATCHES', useLatestEpisode: false, options: [] },
  },
  MusicLinkContext: {
    savedAs: 'Music',
    types: /_(SONG|ALBUM)$|^SOUNDCLOUD_PLAYLIST$|^MUSIC_GENERIC$/,
    defaults: { embedOption: 'LINK_MATCHES', options: [] },
  },
  MobileAppLinkContext: { types: /MOBILE_APP/, defaults: { embedOption: 'LINK_MATCHES', options: [] } },
  BookLinkContext: { types: /_BOOK$|^BOOK_GENERIC$/, defaults: { embedOption: 'LINK_MATCHES', displayPrices: false } },
  ExtensionLinkContext: {
    savedAs: 'Extension',
    types: ['EXTENSION'],
    defaults: { linkTypeId: '', data: '{}', embedOption: 'EMBED_EVERYTHING', isValid: false },
  },
  NftGalleryLinkContext: { types: ['NFT_GALLERY'], defaults: { assets: [] } },
  CommercePayLinkContext: {
    savedAs: 'CommercePay',
    types: ['COMMERCE_PAY'],
    defaults: { presetAmounts: [], allowCustomAmount: true, allowNote: true },
  },
  ContactDetailsLinkContext: { types: ['CONTACT_DETAILS'], defaults: {} },
  RequestLinkContext: {
    savedAs: 'Request',
    types: ['REQUEST'],
    defaults: { options: [], requireDetails: false, requireTax: false, taxRate: 0 },
  },
  FormLinkContext: { savedAs: 'Form', types: ['FORM'], defaults: { formType: 'CONTACT', fields: [] } },
  TemplateLinkContext: { types: ['REGISTER_ACTION'], defaults: { isIncompleteTemplateLink: true } },
};

/**
 * Types can fit more than one kind. `SPOTIFY_SONG` fits both the Spotify pattern and the ending
 * `_SONG` of the music pattern, so the order of `KINDS` decides, and Spotify has to stay above
 * music.
 */
const matches = ({ types }: Kind, type: string) => (types instanceof RegExp ? types.test(type) : types.includes(type));

/**
 * Returns null for a type that no kind matches, such as `HEADER`, `CLASSIC` or `HOLOGRAM`. Callers
 * take that to mean that the link has no settings, so a new type works without an entry here until
 * it needs some.
 */
export function defaultContext(type: string): Context | null {
  // `Object.entries` keeps the order in which the kinds are written, which makes the first match
  // predictable. The empty array lets the destructuring succeed when nothing matches.
  const [typeName, kind] = Object.entries(KINDS).find(([, candidate]) => matches(candidate, type)) ?? [];
  // The copy has to be deep: `setContext` later writes into the context, and arrays such as
  // `options` or `productIds` would otherwise be shared between links and with `KINDS` itself.
  return typeName && kind ? { __typename: typeName, ...structuredClone(kind.defaults) } : null;
}

/** Every kind whose settings can be saved, by the name of its mutation: "Youtube" for setYoutubeLinkContext. */
export const SAVED_KINDS = [...new Set(Object.values(KINDS).flatMap(({ savedAs }) => savedAs ?? []))];

/**
 * Goes by the context rather than the link type, so several context types can share a mutation:
 * those for YouTube videos, playlists and channels all answer to "Youtube". An unknown
 * `__typename` gives false.
 */
export const isSavedAs = (context: Context, name: string) => KINDS[context.__typename]?.savedAs === name;
