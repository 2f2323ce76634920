/*
 * Shows a section's title with a line of explanation below it.
 */
import { Text, View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

export function SectionHeading({ title, subTitle }: { title: string; subTitle: string }) {
  const styles = useThemedStyleSheet(themedStyles);
  // The role lets screen readers announce the title as a heading, and lets tests find it as one;
  // the explanation remains plain text.
  return (
    <View style={styles.texts}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.subTitle}>{subTitle}</Text>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  texts: { gap: Spacing.XS },
  title: ThemedFonts.SubH2,
  subTitle: { ...ThemedFonts.P2, color: ThemedColors.textSecondary },
});
