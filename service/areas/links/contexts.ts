/** The settings that only one kind of link has. */
export type Context = { __typename: string; [field: string]: unknown };

type Kind = {
  /** The mutation that saves these settings is named after it: "Youtube" is saved by setYoutubeLinkContext. */
  savedAs?: string;
  /** Link types, or what they end in. */
  types: string[] | RegExp;
  /** What a new link of the kind starts with. */
  start: Record<string, unknown>;
};

const VIDEO = { embedOption: 'EMBED_VIDEO', autoplay: false, mute: true };

/** By the context's type name. The first kind that a link type fits is its own. */
const KINDS: Record<string, Kind> = {
  GroupLinkContext: { savedAs: 'Group', types: ['GROUP'], start: { layoutOption: 'stack' } },
  YoutubeVideoLinkContext: { savedAs: 'Youtube', types: ['YOUTUBE_VIDEO'], start: { ...VIDEO, startTime: 0 } },
  YoutubePlaylistLinkContext: { savedAs: 'Youtube', types: ['YOUTUBE_PLAYLIST'], start: { ...VIDEO, startTime: 0 } },
  YoutubeChannelLinkContext: {
    savedAs: 'Youtube',
    types: ['YOUTUBE_CHANNEL'],
    start: { embedOption: 'LINK_OFF', subscribe: false },
  },
  TwitchVideoLinkContext: { savedAs: 'Twitch', types: ['TWITCH_VIDEO'], start: VIDEO },
  TwitchCollectionLinkContext: { savedAs: 'Twitch', types: ['TWITCH_COLLECTION'], start: VIDEO },
  TwitchChannelLinkContext: {
    savedAs: 'Twitch',
    types: ['TWITCH_CHANNEL'],
    start: { ...VIDEO, embedOption: 'EMBED_CHANNEL' },
  },
  FacebookLinkContext: { savedAs: 'Facebook', types: ['FACEBOOK_VIDEO'], start: VIDEO },
  InstagramProfileLinkContext: {
    savedAs: 'InstagramProfile',
    types: ['INSTAGRAM_PROFILE'],
    start: { embedOption: 'EMBED_EVERYTHING', mediaType: 'POSTS', displayType: 'LATEST' },
  },
  TikTokLinkContext: { savedAs: 'TikTok', types: ['TIKTOK_VIDEO'], start: { embedOption: 'EMBED_VIDEO' } },
  TikTokProfileLinkContext: {
    savedAs: 'TikTokProfile',
    types: ['TIKTOK_PROFILE'],
    start: { embedOption: 'EMBED_LATEST', videoIds: [] },
  },
  TikTokJumpLinkContext: { types: ['TIKTOK_JUMP'], start: {} },
  ClubhouseLinkContext: {
    savedAs: 'Clubhouse',
    types: ['CLUBHOUSE_CLUB', 'CLUBHOUSE_PROFILE', 'CLUBHOUSE_EVENT', 'CLUBHOUSE_ROOM'],
    start: { embedOption: 'EMBED_EVERYTHING' },
  },
  TwitterLinkContext: {
    savedAs: 'Twitter',
    types: ['TWITTER_STATUS', 'TWITTER_STATUS_LATEST'],
    start: { embedOption: 'LINK_OFF' },
  },
  VimeoLinkContext: { savedAs: 'Vimeo', types: ['VIMEO_VIDEO'], start: VIDEO },
  RssFeedLinkContext: {
    savedAs: 'RssFeed',
    types: ['RSS_FEED'],
    start: { embedOption: 'EMBED_EVERYTHING', itemCount: 3, includeThumbnails: true },
  },
  SpringLinkContext: { savedAs: 'Spring', types: ['SPRING'], start: { embedOption: 'EMBED_EVERYTHING', message: '' } },
  ProductLinkContext: { savedAs: 'Product', types: ['PRODUCT'], start: { productIds: [] } },
  SpotifyLinkContext: {
    savedAs: 'Spotify',
    types: /^SPOTIFY_(SONG|ALBUM|ARTIST|PLAYLIST|SHOW|EPISODE)$/,
    start: { embedOption: 'EMBED_PREVIEW', useLatestEpisode: false, options: [] },
  },
  PinterestLinkContext: {
    savedAs: 'Pinterest',
    types: ['PINTEREST_BOARD', 'PINTEREST_PIN', 'PINTEREST_PROFILE'],
    start: { embedOption: 'EMBED_PREVIEW' },
  },
  PodcastLinkContext: {
    types: /PODCAST/,
    start: { embedOption: 'LINK_MATCHES', useLatestEpisode: false, options: [] },
  },
  MusicLinkContext: {
    savedAs: 'Music',
    types: /_(SONG|ALBUM)$|^SOUNDCLOUD_PLAYLIST$|^MUSIC_GENERIC$/,
    start: { embedOption: 'LINK_MATCHES', options: [] },
  },
  MobileAppLinkContext: { types: /MOBILE_APP/, start: { embedOption: 'LINK_MATCHES', options: [] } },
  BookLinkContext: { types: /_BOOK$|^BOOK_GENERIC$/, start: { embedOption: 'LINK_MATCHES', displayPrices: false } },
  ExtensionLinkContext: {
    savedAs: 'Extension',
    types: ['EXTENSION'],
    start: { linkTypeId: '', data: '{}', embedOption: 'EMBED_EVERYTHING', isValid: false },
  },
  NftGalleryLinkContext: { types: ['NFT_GALLERY'], start: { assets: [] } },
  CommercePayLinkContext: {
    savedAs: 'CommercePay',
    types: ['COMMERCE_PAY'],
    start: { presetAmounts: [], allowCustomAmount: true, allowNote: true },
  },
  ContactDetailsLinkContext: { types: ['CONTACT_DETAILS'], start: {} },
  RequestLinkContext: {
    savedAs: 'Request',
    types: ['REQUEST'],
    start: { options: [], requireDetails: false, requireTax: false, taxRate: 0 },
  },
  FormLinkContext: { savedAs: 'Form', types: ['FORM'], start: { formType: 'CONTACT', fields: [] } },
  TemplateLinkContext: { types: ['REGISTER_ACTION'], start: { isIncompleteTemplateLink: true } },
};

const fits = ({ types }: Kind, type: string) => (types instanceof RegExp ? types.test(type) : types.includes(type));

export function startingContext(type: string): Context | null {
  const [typeName, kind] = Object.entries(KINDS).find(([, candidate]) => fits(candidate, type)) ?? [];
  return typeName && kind ? { __typename: typeName, ...structuredClone(kind.start) } : null;
}

/** Every kind whose settings can be saved, by the name of its mutation: "Youtube" for setYoutubeLinkContext. */
export const SAVED_KINDS = [...new Set(Object.values(KINDS).flatMap(({ savedAs }) => savedAs ?? []))];

export const isSavedAs = (context: Context, name: string) => KINDS[context.__typename]?.savedAs === name;
