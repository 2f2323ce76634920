/*
 * Draws the logo of a platform key in a view that carries the platform's translated name as its
 * label. The `logos` table supplies a brand key, a colour or both, and the name fills in where it
 * has no brand.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { BrandIcon } from '@/modules/common';
import { isMusicPlatform, type MusicPlatform } from './musicPlatforms';

type Props = { type?: string; size?: number; color?: string; style?: StyleProp<ViewStyle> };

/** `brand` is a key of the kit's logos. Platforms without one show their initials. */
const logos: Partial<Record<MusicPlatform, { brand?: string; color?: string }>> = {
  amazonMusic: { brand: 'amazon', color: '#0DB5C4' },
  amazonStore: { brand: 'amazon' },
  appleMusic: { brand: 'appleMusic' },
  audiomack: { color: '#FFA200' },
  audius: { color: '#8E2DE2' },
  bandcamp: { brand: 'bandcamp' },
  deezer: { brand: 'deezer' },
  itunes: { brand: 'itunes' },
  lineMusic: { brand: 'line' },
  mixcloud: { brand: 'mixcloud' },
  napster: { brand: 'napster' },
  pandora: { color: '#3668FF' },
  qqMusic: { brand: 'qq' },
  soundcloud: { brand: 'soundcloud' },
  spotify: { brand: 'spotify' },
  tiktok: { brand: 'tiktok' },
  vkMusic: { brand: 'vk' },
  yandexMusic: { color: '#FFCC00' },
  youtube: { brand: 'youtube' },
  youtubeMusic: { brand: 'youtube' },
};

/** A streaming platform's logo. Renders nothing for an unknown platform. */
export function MusicIcon({ type, size, color, style }: Props) {
  const { t } = useTranslation();
  // This check also narrows `type` for the translation key and the table lookup below. It has to
  // stay after the hook, which must run on every render.
  if (!isMusicPlatform(type)) return null;
  const name = t(`ConfigPanel:MUSIC_LINK.streamingServices.${type}`);
  // For `audiomack` the entry has a colour but no brand, so the name goes to `BrandIcon`, less its
  // first ampersand. A `color` prop wins over the table's.
  const logo = logos[type];
  return (
    <View role="img" aria-label={name} style={style}>
      <BrandIcon brand={logo?.brand ?? name.replace('&', '')} size={size} color={color ?? logo?.color} />
    </View>
  );
}
