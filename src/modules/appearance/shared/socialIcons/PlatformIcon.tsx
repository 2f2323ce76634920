/*
 * Draws a platform's `icon` if it has one, otherwise the brand icon for its `logo`, or for its
 * `name` without one.
 */
import { BrandIcon, Icon } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import type { SocialPlatform } from './socialPlatforms';

type Props = { platform: Pick<SocialPlatform, 'name' | 'logo' | 'icon'> };

export const PlatformIcon = ({ platform: { name, logo, icon } }: Props) =>
  icon ? <Icon name={icon} /> : <BrandIcon brand={logo ?? name} color={ThemedColors.iconDefault} />;
