/*
 * Shows up to three product pictures in a row and covers the third with a count when there are
 * more. It is positioned absolutely, so it belongs inside a sized box such as UgcCard.
 */
import { Text, View } from 'react-native';
import type { ProductFragment } from '@/api/generated/types';
import { RemoteImage } from '@/platform/RemoteImage';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

const maxVisible = 3;
const maxHiddenCount = 99;

/** The first products of a post, over the bottom edge of its picture. The last one shows how many more there are. */
export function ThumbnailGallery({ products }: { products: readonly ProductFragment[] | null }) {
  const styles = useThemedStyleSheet(themedStyles);
  // A product without an image becomes an empty array, which flatMap drops. It takes no cell and
  // is not counted as hidden either.
  const images = (products ?? []).flatMap(({ image }) => image || []);
  // Five images give 2, shown as +2 on the third cell. With 150, the difference of 147 is capped
  // to 99. Two images give -1, and no cover is drawn.
  const hiddenCount = Math.min(images.length - maxVisible, maxHiddenCount);
  // The index is part of the key because two products may share the same picture.
  return (
    <View style={styles.row}>
      {images.slice(0, maxVisible).map((uri, index) => (
        <View key={`${uri}-${index}`} style={styles.cell}>
          <RemoteImage uri={uri} width="100%" height="100%" fit="cover" />
          {hiddenCount > 0 && index === maxVisible - 1 && (
            <View style={styles.cover}>
              <Text style={styles.count}>+{hiddenCount}</Text>
            </View>
          )}
        </View>
      ))}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  row: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    gap: Spacing.XS,
    padding: Spacing.XS,
  },
  cell: {
    width: 37,
    height: 37,
    borderWidth: 1,
    borderColor: ThemedColors.border,
    borderRadius: BorderRadiuses.SM,
    backgroundColor: ThemedColors.container,
    overflow: 'hidden',
  },
  cover: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.BlackTransparent50,
  },
  count: { ...ThemedFonts.Nav2, color: ThemedColors.textOnLightContainer },
});
