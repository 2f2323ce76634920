import { isValueOf } from '@/api/enumeration';
import { LinkType } from '@/modules/links/shared/constants';
import { musicPlatforms, type MusicPlatform } from './musicPlatforms';

const amazon = [LinkType.AmazonMusicAlbum, LinkType.AmazonMusicSong, LinkType.AmazonProduct];

const exceptions: Partial<Record<MusicPlatform, readonly LinkType[]>> = {
  amazonMusic: amazon,
  amazonStore: amazon,
  bandcamp: [LinkType.BandcampAlbum, LinkType.BandcampArtist, LinkType.BandcampSong],
  kkbox: [LinkType.KkboxAlbum, LinkType.KkboxShortlink, LinkType.KkboxSong],
  mixcloud: [LinkType.MixcloudShow],
  soundcloud: [LinkType.SoundcloudPlaylist, LinkType.SoundcloudSong],
  tiktok: [LinkType.TiktokShortlink, LinkType.TiktokSong],
  vkMusic: [LinkType.VkMusicAlbum],
  wynkMusic: [LinkType.WynkMusicAlbum, LinkType.WynkMusicShortlink, LinkType.WynkMusicSong],
  youtube: [LinkType.YoutubePlaylist, LinkType.YoutubeVideo],
};

/** Those of the platform's album, song and product types that the schema has: `lineMusic` has LINE_MUSIC_ALBUM, say. */
function ownLinkTypes(platform: MusicPlatform): LinkType[] {
  const prefix = platform.replace(/[A-Z]/g, '_$&').toUpperCase();
  return ['ALBUM', 'SONG', 'PRODUCT'].map((kind) => `${prefix}_${kind}`).filter((type) => isValueOf(LinkType, type));
}

/** The link types that count as a URL of each platform when a creator enters one by hand. */
export const supportedManualLinkTypesByPlatform: ReadonlyMap<MusicPlatform, readonly LinkType[]> = new Map(
  musicPlatforms.map((platform) => [platform, exceptions[platform] ?? ownLinkTypes(platform)]),
);
