/*
 * Lays a short text in a coloured box over a picture. The box is positioned absolutely, so it
 * takes no space in the layout and has to be rendered in the same container as the picture it
 * marks.
 */
import { Text, View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = {
  text: string;
  /** For a thumbnail. */
  isSmall?: boolean;
};

/** A word or a number in the top left corner of a picture. */
export function PictureBadge({ text, isSmall = false }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  // The small styles stand last in each array, so they override the regular ones. When `isSmall`
  // is false the entry is `false`, which React Native skips.
  return (
    <View style={[styles.badge, isSmall && styles.smallBadge]}>
      <Text style={[styles.text, isSmall && styles.smallText]}>{text}</Text>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  badge: {
    position: 'absolute',
    top: Spacing.SM,
    left: Spacing.SM,
    paddingHorizontal: Spacing.XSM,
    paddingVertical: Spacing.XS,
    borderRadius: BorderRadiuses.XS,
    backgroundColor: ThemedColors.success,
  },
  smallBadge: { top: Spacing.XS, left: Spacing.XS, paddingHorizontal: Spacing.XS, paddingVertical: 0 },
  text: { ...ThemedFonts.SubH2, color: ThemedColors.textOnBackground },
  smallText: { ...ThemedFonts.Nav3, color: ThemedColors.textOnBackground },
});
