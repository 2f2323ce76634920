/*
 * Draws the first 11 pictures as small circles, where a negative right margin lets each one
 * overlap the one before. If there are more, a translucent cover with the count lies on the last
 * circle. The circles are keyed by position, so the same uri may occur twice.
 */
import { Text, View } from 'react-native';
import { RemoteImage } from '@/platform/RemoteImage';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { FontSize, ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

const maxVisible = 11;
/**
 * Keeps the label to three characters with its plus sign, to suit a circle 24 wide. Counts above 9
 * also get the smaller font.
 */
const maxHiddenCount = 99;

/** A row of overlapping round thumbnails. The last one shows how many more didn't fit. */
export function StackedThumbnails({ uris }: { uris: readonly string[] }) {
  const styles = useThemedStyleSheet(themedStyles);
  // Zero or negative while everything fits, which means no cover. The covered picture counts as
  // shown, so 12 uris give '+1', 14 give '+3', and from 110 on the label stays at '+99'.
  const hiddenCount = Math.min(uris.length - maxVisible, maxHiddenCount);
  // Must stay below the style hook, since hooks have to run in the same order on every render.
  if (uris.length === 0) return null;
  return (
    <View style={styles.row}>
      {uris.slice(0, maxVisible).map((uri, index) => (
        <View key={index} style={styles.thumbnail}>
          <RemoteImage uri={uri} width="100%" height="100%" fit="cover" />
          {hiddenCount > 0 && index === maxVisible - 1 && (
            <View style={styles.cover}>
              <Text style={[styles.count, hiddenCount > 9 && styles.longCount]}>+{hiddenCount}</Text>
            </View>
          )}
        </View>
      ))}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: Spacing.MD },
  thumbnail: {
    width: 24,
    height: 24,
    marginRight: -Spacing.XS,
    borderWidth: 1,
    borderColor: ThemedColors.border,
    borderRadius: BorderRadiuses.XL,
    backgroundColor: ThemedColors.formFieldsDefault,
    overflow: 'hidden',
  },
  cover: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.BlackTransparent50,
  },
  count: { ...ThemedFonts.Micro, color: ThemedColors.textOnLightContainer, textAlign: 'center' },
  longCount: { fontSize: FontSize.ExtraExtraSmall },
});
