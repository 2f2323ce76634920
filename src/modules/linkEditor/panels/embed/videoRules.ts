/*
 * Holds the rules for video links as pure functions: which types count as videos, which player
 * settings they have, when those settings or the subscribe box apply, and which defaults a link
 * without a context gets. The panel's checkboxes and the video tabs' `record` both build on them.
 */
import { LinkEmbedOptions } from '@/api/generated/enumerations';
import { LinkConfig, LinkType } from '@/modules/links/shared/constants';
import type { EmbedValues } from './EmbedValues';

const { EmbedChannel, EmbedEverything, EmbedVideo, LinkOff } = LinkEmbedOptions;

type DisplayOption = 'autoplay' | 'mute';
const player: readonly DisplayOption[] = ['autoplay', 'mute'];

/**
 * The keys also define which types are videos. TikTok therefore needs its empty list: without the
 * entry, `isVideoLinkType` would be false for it.
 */
const displayOptionsByType: Partial<Record<LinkType, readonly DisplayOption[]>> = {
  [LinkType.YoutubeChannel]: player,
  [LinkType.YoutubeVideo]: player,
  [LinkType.YoutubePlaylist]: player,
  [LinkType.TwitchChannel]: player,
  [LinkType.TwitchVideo]: player,
  [LinkType.TwitchCollection]: player,
  [LinkType.FacebookVideo]: player,
  [LinkType.VimeoVideo]: player,
  [LinkType.TiktokVideo]: [],
};

export const isVideoLinkType = (type: LinkType | null): boolean => type !== null && type in displayOptionsByType;

/** The player's settings that the type has. */
export const displayOptions = (type: LinkType | null) => (type && displayOptionsByType[type]) ?? [];

/**
 * Also false when no option is set, as for a channel that starts without one.
 */
export const showsPlayer = ({ embedOption }: EmbedValues): boolean =>
  embedOption === EmbedVideo || embedOption === EmbedChannel || embedOption === EmbedEverything;

export const offersSubscribe = (type: LinkType | null, { embedOption }: EmbedValues): boolean =>
  type === LinkType.YoutubeChannel && embedOption === LinkOff;

/** For a video link without a context. */
export const getDefaultValues = (tab: LinkConfig): EmbedValues =>
  tab === LinkConfig.tikTokLink ? { embedOption: EmbedVideo } : { embedOption: EmbedVideo, mute: true, autoplay: true };
