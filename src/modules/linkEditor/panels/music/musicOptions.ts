import { LinkEmbedOptions } from '@/api/generated/enumerations';
import type { StreamingServiceInput } from '@/api/generated/types';
import { LinkConfig, LinkType, musicLinkTypes } from '@/modules/links/shared/constants';
import type { LinkMember } from '@/modules/links/shared/Link';
import type { MusicMatches } from './getMatches';
import {
  musicPlatformsByLinkType,
  musicTypesByLinkType,
  preferredOrderOfMusicPlatforms,
  supportedAutomatedMusicPlatformsByMusicType,
} from './musicPlatforms';

/** One platform of a music link. `url` is the creator's own, which takes the place of the matched one. */
export type MusicOption = StreamingServiceInput;

/** `isActive`: visitors see the platform, since it is visible and has a URL. */
export type StreamingService = MusicOption & { isActive: boolean };

type MusicLink = Pick<LinkMember, 'type' | 'url' | 'context'>;
type MaybeType = LinkType | null | undefined;

export const isMusicLinkType = (type: MaybeType) => musicLinkTypes.some((musicType) => musicType === type);

export const isSpotifyMusicLinkType = (type: MaybeType) =>
  type === LinkType.SpotifySong || type === LinkType.SpotifyAlbum;

export const getMusicTypeFromLinkType = (type: LinkType) => musicTypesByLinkType[type] ?? null;

export const getMusicPlatformFromLinkType = (type: LinkType) => musicPlatformsByLinkType[type] ?? null;

export const getDefaultEmbedOption = (type: MaybeType) =>
  isSpotifyMusicLinkType(type) ? LinkEmbedOptions.EmbedEverything : LinkEmbedOptions.LinkMatches;

/** Spotify's songs and albums share the music tab, but have a Spotify context and its mutation. */
export const musicConfigOf = (type: MaybeType) =>
  isSpotifyMusicLinkType(type) ? LinkConfig.spotifyLink : LinkConfig.musicLink;

function coveredPlatforms(type: LinkType) {
  const musicType = getMusicTypeFromLinkType(type);
  return musicType ? supportedAutomatedMusicPlatformsByMusicType[musicType] : [];
}

/** The link's own platform first, then the others in the preferred order. */
export function getDefaultMusicOptions(type: LinkType): MusicOption[] {
  const own = getMusicPlatformFromLinkType(type);
  if (!own) return [];
  const covered = coveredPlatforms(type);
  const others = preferredOrderOfMusicPlatforms.filter((platform) => platform !== own && covered.includes(platform));
  return [own, ...others].map((platform) => ({ type: platform, visible: true }));
}

/** The saved options, with each covered platform that they lack inserted at its preferred position. */
export function getMusicOptions({ linkType, options }: { linkType: LinkType; options?: readonly MusicOption[] }) {
  if (!options?.length) return getDefaultMusicOptions(linkType);
  const merged = [...options];
  for (const platform of coveredPlatforms(linkType)) {
    if (options.some(({ type }) => type === platform)) continue;
    merged.splice(preferredOrderOfMusicPlatforms.indexOf(platform), 0, { type: platform, visible: true });
  }
  return merged;
}

export const musicContextOf = ({ context }: Pick<MusicLink, 'context'>) =>
  context?.__typename === 'MusicLinkContext' || context?.__typename === 'SpotifyLinkContext' ? context : undefined;

/** The link's stored options, in the shape of the mutation's input. */
export const savedOptionsOf = (link: MusicLink): MusicOption[] =>
  (musicContextOf(link)?.options ?? []).flatMap(({ type, visible, url }) =>
    type ? { type, visible: visible === true, url } : [],
  );

export function getStreamingData(link: MusicLink | undefined): MusicOption[] {
  if (!link?.context || !link.type || !isMusicLinkType(link.type)) return [];
  return getMusicOptions({ linkType: link.type, options: savedOptionsOf(link) });
}

export function appendMatchData(
  options: readonly MusicOption[],
  link: MusicLink | undefined,
  matches: Pick<MusicMatches, 'links'> | null,
): StreamingService[] {
  if (!link?.url) return [];
  return options.map((option) => ({
    ...option,
    isActive: option.visible && Boolean(option.url || matches?.links[option.type]?.url),
  }));
}
