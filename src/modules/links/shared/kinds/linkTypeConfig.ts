/*
 * Decides what the link editor offers for a link type: whether it needs a URL, which tab is its
 * own and how it can be embedded or laid out. Small builders produce the entries, and types that
 * behave alike share one entry object, so changing an entry in place would change it for its
 * siblings too. Both lookups read the same table, but only one of them substitutes the classic
 * entry when a type is missing.
 */
import { GroupLayoutOptions, LinkEmbedOptions, LinkType } from '@/api/generated/enumerations';
import { LinkConfig, musicLinkTypes } from '../constants';

export type LinkTypeConfigEntry = {
  /** Whether links of this type need a URL. */
  hasUrl?: boolean;
  /** The type's own editor tab, which opens first. */
  config?: LinkConfig;
  /** How the page can embed the link, in the order that the type's panel lists them. */
  embedOptions?: readonly LinkEmbedOptions[];
  /** Common tabs that this type doesn't have. */
  removeConfig?: readonly LinkConfig[];
  /** The type has no tabs at all. A collection has some, but the editor doesn't show them. */
  hideConfig?: boolean;
  /** How a collection can be laid out. */
  layoutOptions?: readonly GroupLayoutOptions[];
};

/**
 * Partial makes each lookup possibly undefined, which forces readers to handle a type that has no
 * entry.
 */
type Table = Partial<Record<LinkType, LinkTypeConfigEntry>>;

/**
 * Serves both as the CLASSIC entry and as the fallback for types without one. A tab or embed
 * option added here would therefore appear on all of those types.
 */
const plain: LinkTypeConfigEntry = { hasUrl: true };
/**
 * For types that have a tab of their own but no URL. REGISTER_ACTION and HEADER have no such tab,
 * so the table spells them out instead.
 */
const withoutUrl = (config: LinkConfig): LinkTypeConfigEntry => ({ hasUrl: false, config });
/**
 * The argument order is kept as the display order: clubhouse offers EmbedEverything first, while
 * spotify starts with LinkOff.
 */
const embeddable = (config: LinkConfig, ...embedOptions: LinkEmbedOptions[]): LinkTypeConfigEntry => ({
  hasUrl: true,
  config,
  embedOptions,
});

const {
  EmbedChannel,
  EmbedChat,
  EmbedEverything,
  EmbedLatest,
  EmbedPreview,
  EmbedVideo,
  LinkLatest,
  LinkMatches,
  LinkOff,
} = LinkEmbedOptions;

const clubhouse = embeddable(LinkConfig.clubhouseLink, EmbedEverything, LinkOff);
const spotify = embeddable(LinkConfig.spotifyLink, LinkOff, EmbedPreview);
/**
 * In the table, the album and song entries must stay below the spread of musicLinkTypes. Later
 * keys win in an object literal, so above it they would lose to the `music` entry if that list
 * names them.
 */
const spotifyMusic = embeddable(LinkConfig.musicLink, EmbedEverything, LinkMatches, EmbedPreview, LinkOff);
/**
 * Given to each type in musicLinkTypes, so a type added to that list gets an entry without a new
 * line in the table. The spread also replaces any entry above it with the same key.
 */
const music = embeddable(LinkConfig.musicLink, LinkMatches, LinkOff);
const pinterest = embeddable(LinkConfig.pinterestLink, EmbedPreview, LinkOff);
const twitchVideo = embeddable(LinkConfig.twitchLink, EmbedVideo, LinkOff);
/**
 * Shared by videos and playlists. A channel has its own entry under the same tab, because it
 * offers no EmbedVideo and lists its options in another order.
 */
const youtubeVideo = embeddable(LinkConfig.youtubeLink, EmbedVideo, LinkOff, EmbedChannel, LinkLatest);

/** The editor's configuration for each link type. The app can't configure types that have no entry. */
export const linkTypeConfig: Table = {
  CLASSIC: plain,
  CLUBHOUSE_GENERIC: plain,
  APPLE_PODCAST: plain,
  APPLE_PODCAST_EPISODE: plain,
  BITLY_SHORTLINK: plain,
  ONLYFANS: plain,
  DEEZER_AMBIGUOUS: plain,
  ODESLI_AMBIGUOUS: plain,
  SOUNDCLOUD_AMBIGUOUS: plain,
  SPOTIFY_AMBIGUOUS: plain,

  AMAZON_PRODUCT: plain,
  AMAZON_SHOP: { hasUrl: true, config: LinkConfig.amazonAffiliate },
  AMAZON_HANDMADE: { hasUrl: true, config: LinkConfig.amazonAffiliate },

  COMMERCE_PAY: withoutUrl(LinkConfig.commercePay),
  REQUEST: withoutUrl(LinkConfig.request),
  PRODUCT: withoutUrl(LinkConfig.productLink),
  FORM: withoutUrl(LinkConfig.form),
  CONTACT_DETAILS: withoutUrl(LinkConfig.contactDetailsLink),
  REGISTER_ACTION: {
    hasUrl: false,
    removeConfig: [LinkConfig.expressLink, LinkConfig.gatedLink, LinkConfig.notifications],
  },
  HEADER: { hasUrl: false, hideConfig: true },
  GROUP: {
    ...withoutUrl(LinkConfig.collection),
    layoutOptions: [GroupLayoutOptions.Stack, GroupLayoutOptions.Grid, GroupLayoutOptions.Carousel],
  },
  MAILCHIMP: { hasUrl: true, config: LinkConfig.mailchimp },
  EXTENSION: { hasUrl: true, config: LinkConfig.extension },

  RSS_FEED: embeddable(LinkConfig.rssFeed, EmbedEverything, LinkOff),
  SPRING: embeddable(LinkConfig.spring, EmbedEverything, LinkOff),
  CLUBHOUSE_CLUB: clubhouse,
  CLUBHOUSE_PROFILE: clubhouse,
  CLUBHOUSE_EVENT: clubhouse,
  CLUBHOUSE_ROOM: clubhouse,
  TWITTER_STATUS: embeddable(LinkConfig.twitterLink, EmbedEverything, LinkOff, EmbedLatest, LinkLatest),
  TWITTER_STATUS_LATEST: embeddable(LinkConfig.twitterLink, LinkOff, EmbedLatest, LinkLatest),
  PINTEREST_BOARD: pinterest,
  PINTEREST_PIN: pinterest,
  PINTEREST_PROFILE: pinterest,
  INSTAGRAM_PROFILE: embeddable(LinkConfig.instagramProfileLink, EmbedEverything, EmbedChannel, LinkOff),
  TIKTOK_PROFILE: embeddable(LinkConfig.tikTokProfileLink, EmbedLatest, EmbedChannel, LinkOff),

  VIDEO_GENERIC: embeddable(LinkConfig.videoLink, EmbedVideo, LinkOff),
  FACEBOOK_VIDEO: embeddable(LinkConfig.facebookLink, EmbedVideo, LinkOff),
  VIMEO_VIDEO: embeddable(LinkConfig.vimeoLink, EmbedVideo, LinkOff),
  TIKTOK_VIDEO: embeddable(LinkConfig.tikTokLink, EmbedVideo, LinkOff),
  TWITCH_COLLECTION: twitchVideo,
  TWITCH_VIDEO: twitchVideo,
  TWITCH_CHANNEL: embeddable(LinkConfig.twitchLink, EmbedChannel, EmbedChat, EmbedEverything, LinkOff),
  YOUTUBE_CHANNEL: embeddable(LinkConfig.youtubeLink, LinkOff, LinkLatest, EmbedChannel),
  YOUTUBE_PLAYLIST: youtubeVideo,
  YOUTUBE_VIDEO: youtubeVideo,

  SPOTIFY_ARTIST: spotify,
  SPOTIFY_PLAYLIST: spotify,
  SPOTIFY_SHOW: spotify,
  SPOTIFY_EPISODE: spotify,
  ...Object.fromEntries(musicLinkTypes.map((type) => [type, music])),
  SPOTIFY_ALBUM: spotifyMusic,
  SPOTIFY_SONG: spotifyMusic,
  MUSIC_GENERIC: music,
};

/** Types without an entry are treated as classic links. */
export const getConfigByLinkType = (type: LinkType | null | undefined): LinkTypeConfigEntry =>
  (type && linkTypeConfig[type]) || plain;

/**
 * Undefined for null, for a type without an entry and for an entry without a tab, such as HEADER.
 * It needs no fallback, since the classic entry has no tab either.
 */
export const ownTabOf = (type: LinkType | null): LinkConfig | undefined =>
  type ? linkTypeConfig[type]?.config : undefined;
