/*
 * Holds the platform lists and lookup tables that the music options are built from. A link type
 * leads to its own platform and to a music type, and the music type leads to the platforms that
 * can be matched automatically. The preferred order then decides where those platforms stand in a
 * list.
 */
import { streamingServices } from '@/i18n/texts/streamingServices';
import type { LinkType } from '@/modules/links/shared/constants';

/**
 * The constant and the type share a name, so one import serves both as value and as type.
 */
export const MusicType = { song: 'song', album: 'album' } as const;
export type MusicType = (typeof MusicType)[keyof typeof MusicType];

/** The platforms that the matching service finds by itself. */
export const automatedMusicPlatforms = [
  'amazonMusic',
  'amazonStore',
  'appleMusic',
  'audiomack',
  'audius',
  'bandcamp',
  'deezer',
  'itunes',
  'napster',
  'pandora',
  'soundcloud',
  'spinrilla',
  'spotify',
  'tidal',
  'yandexMusic',
  'youtube',
  'youtubeMusic',
] as const;
export type AutomatedMusicPlatform = (typeof automatedMusicPlatforms)[number];

/** The platforms whose URL a creator enters by hand, on the web. */
export const manualMusicPlatforms = [
  'airbit',
  'anghami',
  'audiomack',
  'awa',
  'barnesAndNoble',
  'beatport',
  'bigwax',
  'bleep',
  'boom',
  'boomplay',
  'claroMusica',
  'datpiff',
  'donlu',
  'flight13',
  'friday',
  'fye',
  'gaana',
  'hardtunes',
  'hdtracks',
  'hmv',
  'hungama',
  'idagio',
  'iheartradio',
  'jiosaavn',
  'joox',
  'junodownload',
  'kkbox',
  'kugou',
  'lineMusic',
  'livemixtapes',
  'matter',
  'mediamarkt',
  'mixcloud',
  'mx3ch',
  'myMixtapez',
  'neteaseCloudMusic',
  'newburyComics',
  'okListen',
  'phonicaRecords',
  'qobuz',
  'qqMusic',
  'raaga',
  'recochoku',
  'redeyeRecords',
  'resso',
  'roughTrade',
  'sevenDigital',
  'sontrackRu',
  'target',
  'tiktok',
  'traxsource',
  'urbanOutfitters',
  'vinylMePlease',
  'vkMusic',
  'walmart',
  'wynkMusic',
  'zvuk',
] as const;

/**
 * `audiomack` is in both lists. The set keeps its first occurrence, so it stays fourth, among the
 * automated platforms, and appears once.
 */
export const musicPlatforms = [...new Set([...automatedMusicPlatforms, ...manualMusicPlatforms])] as const;
export type MusicPlatform = (typeof musicPlatforms)[number];

/** Saved options can name platforms that this app version doesn't know. */
export const isMusicPlatform = (key: string | undefined): key is MusicPlatform =>
  musicPlatforms.some((platform) => platform === key);

/**
 * Keyed by plain string, so a saved name can be looked up without a check first; an unknown one
 * gives `undefined`.
 */
export const displayNamesByMusicPlatform: ReadonlyMap<string, string> = new Map(
  musicPlatforms.map((platform) => [
    platform,
    streamingServices[`ConfigPanel:MUSIC_LINK.streamingServices.${platform}`],
  ]),
);

/**
 * Must contain every automated platform, which the type doesn't enforce. `getDefaultMusicOptions`
 * would leave a missing one out, and `getMusicOptions` would get -1 from `indexOf`, which makes
 * `splice` insert before the last entry.
 */
export const preferredOrderOfMusicPlatforms: readonly AutomatedMusicPlatform[] = [
  'youtube',
  'spotify',
  'appleMusic',
  'soundcloud',
  'bandcamp',
  'tidal',
  'youtubeMusic',
  'amazonMusic',
  'deezer',
  'audiomack',
  'pandora',
  'yandexMusic',
  'napster',
  'spinrilla',
  'audius',
  'itunes',
  'amazonStore',
];

/**
 * Songs leave out `bandcamp`, whose only link type below is an album. The order of these lists
 * matters too: `getMusicOptions` inserts missing platforms in this order, so rearranging
 * `automatedMusicPlatforms` can change the merged result.
 */
export const supportedAutomatedMusicPlatformsByMusicType: Record<MusicType, readonly AutomatedMusicPlatform[]> = {
  song: automatedMusicPlatforms.filter((platform) => platform !== 'bandcamp'),
  album: automatedMusicPlatforms,
};

/**
 * `musicTypesByLinkType` is derived from these keys, so a new link type needs an entry only here,
 * but its name must end in `_SONG` to count as a song. A type without an entry, such as
 * `MUSIC_GENERIC`, has no default options.
 */
export const musicPlatformsByLinkType: Partial<Record<LinkType, AutomatedMusicPlatform>> = {
  SPOTIFY_ALBUM: 'spotify',
  SPOTIFY_SONG: 'spotify',
  AMAZON_MUSIC_SONG: 'amazonMusic',
  AMAZON_MUSIC_ALBUM: 'amazonMusic',
  APPLE_MUSIC_SONG: 'appleMusic',
  APPLE_MUSIC_ALBUM: 'appleMusic',
  AUDIOMACK_SONG: 'audiomack',
  AUDIOMACK_ALBUM: 'audiomack',
  AUDIUS_SONG: 'audius',
  AUDIUS_ALBUM: 'audius',
  BANDCAMP_ALBUM: 'bandcamp',
  DEEZER_ALBUM: 'deezer',
  DEEZER_SONG: 'deezer',
  ITUNES_ALBUM: 'itunes',
  ITUNES_SONG: 'itunes',
  NAPSTER_SONG: 'napster',
  NAPSTER_ALBUM: 'napster',
  PANDORA_SONG: 'pandora',
  PANDORA_ALBUM: 'pandora',
  SOUNDCLOUD_SONG: 'soundcloud',
  SOUNDCLOUD_PLAYLIST: 'soundcloud',
  SPINRILLA_SONG: 'spinrilla',
  SPINRILLA_ALBUM: 'spinrilla',
  TIDAL_SONG: 'tidal',
  TIDAL_ALBUM: 'tidal',
  YANDEX_MUSIC_SONG: 'yandexMusic',
  YANDEX_MUSIC_ALBUM: 'yandexMusic',
  YOUTUBE_MUSIC_SONG: 'youtubeMusic',
  YOUTUBE_MUSIC_ALBUM: 'youtubeMusic',
};

/** A SoundCloud playlist counts as an album. */
export const musicTypesByLinkType: Partial<Record<LinkType, MusicType>> = Object.fromEntries(
  Object.keys(musicPlatformsByLinkType).map((type) => [
    type,
    type.endsWith('_SONG') ? MusicType.song : MusicType.album,
  ]),
);
