import type { ComponentType } from 'react';
import { SocialIntegrationStatus, SocialIntegrationType } from '@/api/generated/enumerations';
import type { useUserFlag } from '@/core/flags/useFlag';
import type { TextKey } from '@/i18n/TextKey';
import type { PlatformGridProps } from './grid/MediaGrid';
import { InstagramMedia } from './sources/InstagramMedia';
import type { SocialIntegration } from './sources/mediaSource';
import { TikTokMedia } from './sources/TikTokMedia';

/** A platform whose posts a creator can make shoppable. */
export type MediaPlatform = {
  id: string;
  label: TextKey;
  /** The key of its logo. */
  brand: string;
  addLabel: TextKey;
  /** What the creator connects from here. */
  connects: SocialIntegrationType;
  /** Whether another account can be connected where some other platform already is. */
  connectFlag: Parameters<typeof useUserFlag>[0];
  hasMedia: (integration: SocialIntegration) => boolean;
  Media: ComponentType<PlatformGridProps>;
};

const isOneOf =
  (...types: SocialIntegrationType[]) =>
  ({ type }: SocialIntegration) =>
    type !== null && types.includes(type);

const isInstagram = isOneOf(SocialIntegrationType.Instagram, SocialIntegrationType.InstagramBusiness);

export const platforms: readonly [MediaPlatform, MediaPlatform] = [
  {
    id: 'instagram',
    label: 'SocialIntegration:types.INSTAGRAM',
    brand: 'instagram',
    addLabel: 'Shop:addNewContent.addInstagramButton',
    connects: SocialIntegrationType.InstagramBusiness,
    connectFlag: 'mobile_store_ugc_instagram_auth',
    hasMedia: (integration) => isInstagram(integration) && integration.status !== SocialIntegrationStatus.Expired,
    Media: InstagramMedia,
  },
  {
    id: 'tiktok',
    label: 'SocialIntegration:types.TIKTOK',
    brand: 'tiktok',
    addLabel: 'Shop:addNewContent.addTikTokButton',
    connects: SocialIntegrationType.Tiktok,
    connectFlag: 'mobile_store_ugc_tiktok_auth',
    // An expired connection still lists its videos.
    hasMedia: isOneOf(SocialIntegrationType.Tiktok, SocialIntegrationType.TiktokBusiness),
    Media: TikTokMedia,
  },
];
