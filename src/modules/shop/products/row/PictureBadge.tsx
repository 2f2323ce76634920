import { Text, View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** A word or a number in the top left corner of a picture. */
export function PictureBadge({ text }: { text: string }) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.badge}>
      <Text style={styles.text}>{text}</Text>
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
  text: { ...ThemedFonts.SubH2, color: ThemedColors.textOnAlerts },
});
