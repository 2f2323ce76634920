import { StyleSheet, View } from 'react-native';
import { Icon, LinearGradient, type IconName } from '@/modules/common';
import { RemoteImage } from '@/platform/RemoteImage';
import { Colors } from '@/theme/Colors';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import type { AppearanceOptionItem } from '../../shared/appearanceOptions';
import { gradients } from '../../shared/gradients';

type Props = {
  style: AppearanceOptionItem;
  size: number;
  /** The picture that the creator has uploaded. */
  ownPicture?: string | null;
  /** The background that comes with the theme. */
  themePicture?: string;
  /** A spinner covers the tile, so no icon shows. */
  isLoading: boolean;
};

/** What a background style looks like, on its tile. */
export function BackgroundStylePicture({ style, size, ownPicture, themePicture, isLoading }: Props) {
  if (style.imageUrl) return <RemoteImage uri={style.imageUrl} width={size} height={size} fit="cover" />;
  switch (style.id) {
    case 'custom':
      return <StageImageBackground icon={isLoading ? undefined : 'image'} imageUrl={ownPicture} size={size} />;
    case 'default':
      return <StageImageBackground icon={isLoading ? undefined : 'palette'} imageUrl={themePicture} size={size} />;
    case 'colorup':
      return <LinearGradient colors={gradients.colorup} style={StyleSheet.absoluteFill} />;
    case 'flat':
      return <View style={styles.flat} />;
    default:
      return null;
  }
}

type ImageProps = { icon?: IconName; imageUrl?: string | null; size: number };

/** A picture with an icon on it, or the icon alone while there is none. */
function StageImageBackground({ icon, imageUrl, size }: ImageProps) {
  if (!imageUrl) return icon && <Icon name={icon} size={32} />;
  return (
    <>
      <RemoteImage uri={imageUrl} width={size} height={size} fit="cover" />
      {icon && (
        <View style={styles.backing}>
          <Icon name={icon} size={24} color={Colors.White} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  flat: { ...StyleSheet.absoluteFill, backgroundColor: '#383B42' },
  backing: {
    position: 'absolute',
    padding: Spacing.XS,
    borderRadius: BorderRadiuses.SM,
    backgroundColor: Colors.BlackTransparent50,
  },
});
