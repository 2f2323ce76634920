import type { ComponentType } from 'react';
import { BrandIcon, Icon, type IconName } from '@/modules/common';
import type { ThemedColor } from '@/theme/ColorTokens';
import type { LinkAppSettings } from '../linkApps/LinkAppSettings';

export type TabIcon = ComponentType<{ size: number; color: ThemedColor }>;

export const icon =
  (name: IconName): TabIcon =>
  (props) => <Icon name={name} {...props} />;

export const brand =
  (name: string): TabIcon =>
  (props) => <BrandIcon brand={name} {...props} />;

const linkAppIcons: Partial<Record<string, TabIcon>> = {
  file: icon('file'),
  'question-mark': icon('help'),
  text: icon('text'),
  reviews: icon('sparkles'),
};

const defaultLinkAppIcon = icon('puzzle');

/** The icon named in a link app's settings. Undefined if this version of the app doesn't have it. */
export const getLinkAppIcon = (settings: LinkAppSettings | undefined): TabIcon | undefined =>
  settings?.icon ? linkAppIcons[settings.icon] : defaultLinkAppIcon;
