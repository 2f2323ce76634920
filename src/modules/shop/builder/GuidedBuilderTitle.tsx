/*
 * Draws the centred heading of a builder step, with a smaller line under it when a subtitle is
 * given.
 */
import { Text, View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

export function GuidedBuilderTitle({ title, subtitle }: { title: string; subtitle?: string }) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.texts}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
    </View>
  );
}

/**
 * The subtitle's width is capped at 300, so a long one wraps into a narrow centred block instead
 * of spanning a wide screen.
 */
const themedStyles = ThemedStyleSheet.create({
  texts: { alignItems: 'center', gap: Spacing.SM, paddingTop: Spacing.SM, paddingBottom: Spacing.MD },
  title: { ...ThemedFonts.SubH0, lineHeight: 30, textAlign: 'center' },
  subtitle: { ...ThemedFonts.P2, maxWidth: 300, color: ThemedColors.textSecondary, textAlign: 'center' },
});
