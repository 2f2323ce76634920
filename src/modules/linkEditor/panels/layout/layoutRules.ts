/*
 * Decides which layouts a link can be given, each paired with the name of its picture. The checks
 * go from special to general: store products, channel embeds, embedded videos, a table by config
 * and at last the standard pair. The first match wins, and each result starts with `stack`.
 */
import { LinkEmbedOptions } from '@/api/generated/enumerations';
import { LinkConfig, LinkType } from '@/modules/links/shared/constants';
import { ownTabOf } from '@/modules/links/shared/kinds/linkTypeConfig';
import type { LinkMember } from '@/modules/links/shared/Link';
import { embedOptionOf } from '@/modules/links/shared/rules/linkRules';
import type { LayoutPictureName } from './layoutPictures';

/** Pass the type from `useLinkType`, not the stored one. */
type LayoutLink = Pick<LinkMember, 'type' | 'context'>;

export type Layout = 'stack' | 'featured' | 'carousel' | 'grid';
export type LayoutCard = { layout: Layout; picture: LayoutPictureName };

const storeCards: LayoutCard[] = [
  { layout: 'stack', picture: 'store-classic' },
  { layout: 'carousel', picture: 'store-carousel' },
  { layout: 'grid', picture: 'store-grid' },
];

const classicAndFeatured = (classic: LayoutPictureName, featured: LayoutPictureName): LayoutCard[] => [
  { layout: 'stack', picture: classic },
  { layout: 'featured', picture: featured },
];

/**
 * Partial on purpose: a config without an entry gets the standard pair.
 */
const cardsByConfig: Partial<Record<LinkConfig, LayoutCard[]>> = {
  [LinkConfig.musicLink]: classicAndFeatured('music-spotify-classic', 'music-featured'),
  [LinkConfig.spotifyLink]: classicAndFeatured('music-spotify-classic', 'spotify-featured'),
  [LinkConfig.tikTokLink]: classicAndFeatured('tiktok-video-classic', 'tiktok-video-featured'),
  [LinkConfig.tikTokProfileLink]: classicAndFeatured('tiktok-profile-classic', 'tiktok-profile-featured'),
};

/** The layouts that a link can have, in display order. */
export function layoutCardsOf(link: LayoutLink): LayoutCard[] {
  if (isStoreProduct(link)) return storeCards;
  if (isChannelEmbed(link)) return classicAndFeatured('youtube-channel-classic', 'youtube-channel-featured');
  const config = ownTabOf(link.type);
  const isVideo = config === LinkConfig.videoLink || config === LinkConfig.youtubeLink;
  // A video that isn't embedded falls through to the standard pair, since the table has no entry
  // for either video config.
  if (isVideo && embedOptionOf(link) === LinkEmbedOptions.EmbedVideo) {
    return classicAndFeatured('video-classic', 'video-featured');
  }
  // Without a config the left side is undefined too, so `??` covers both gaps.
  return (config && cardsByConfig[config]) ?? classicAndFeatured('standard-classic', 'standard-featured');
}

export const isChannelEmbed = (link: LayoutLink): boolean =>
  link.type === LinkType.YoutubeChannel && embedOptionOf(link) === LinkEmbedOptions.EmbedChannel;

/**
 * A product with another context, or with none, counts as a store product. Only the `spring`
 * integration rules it out.
 */
const isStoreProduct = ({ type, context }: LayoutLink): boolean =>
  type === LinkType.Product &&
  !(context?.__typename === 'ProductLinkContext' && context.providerServiceIntegration?.type === 'spring');
