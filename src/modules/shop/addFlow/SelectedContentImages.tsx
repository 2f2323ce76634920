/*
 * Stacks square thumbnails in one place, each turned by an angle that depends on its position in
 * the list. For each item the outer view holds the place and the fade, and the inner one the
 * rotation.
 */
import { View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { RemoteImage } from '@/platform/RemoteImage';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = {
  /**
   * The ids serve as keys, so they must be unique. An item without an image still gets an empty
   * framed tile.
   */
  content: readonly { id: string; imageUrl: string | null | undefined }[];
  widthHeight?: number;
};

/** Fanned thumbnails of what the creator has chosen, the latest on top. */
export function SelectedContentImages({ content, widthHeight = 50 }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const size = { width: widthHeight, height: widthHeight };
  return (
    <View style={size} aria-hidden importantForAccessibility="no-hide-descendants">
      {content.map(({ id, imageUrl }, index) => (
        <Animated.View key={`thumbnail-${id}`} entering={FadeIn} exiting={FadeOut} style={styles.place}>
          <View style={[styles.thumbnail, size, { transform: [{ rotate: `${calculateImageRotation(index)}deg` }] }]}>
            {imageUrl ? <RemoteImage uri={imageUrl} width="100%" height="100%" fit="cover" /> : null}
          </View>
        </Animated.View>
      ))}
    </View>
  );
}

/**
 * Alternates the lean while the fan is small: indexes 0 to 5 give 5, -4, 7, -2, 9 and 0 degrees.
 * From index 5 on, no angle is negative.
 */
const calculateImageRotation = (index: number): number => (index % 2 === 0 ? index + 5 : index - 5);

const themedStyles = ThemedStyleSheet.create({
  place: { position: 'absolute' },
  thumbnail: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: ThemedColors.buttonSecondaryBorder,
    borderRadius: BorderRadiuses.XXS,
    backgroundColor: ThemedColors.formFieldsDefault,
  },
});
