/*
 * Draws a caption with its figure below it, and a dash when the value is undefined or empty. The
 * text "0" counts as a value, so a caller that wants a dash for zero must pass an empty string.
 */
import { Text, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = { label: string; value: string | undefined };

/** One figure under its caption. */
export function ProductStats({ label, value }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View accessible style={styles.figure}>
      <Text numberOfLines={1} style={styles.label}>
        {label}
      </Text>
      <Animated.Text entering={FadeIn} numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
        {value || '-'}
      </Animated.Text>
    </View>
  );
}

/**
 * Equal flex gives all figures in a row the same width; a long value shrinks its font to stay on
 * one line.
 */
const themedStyles = ThemedStyleSheet.create({
  figure: { flex: 1, alignItems: 'center', gap: Spacing.SM },
  label: { ...ThemedFonts.FieldLabel, color: ThemedColors.textSecondary },
  value: { ...ThemedFonts.H1, lineHeight: 24, textAlign: 'center' },
});
