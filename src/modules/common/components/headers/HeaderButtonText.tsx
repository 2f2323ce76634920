/*
 * Draws the text of a header button in a themed font, and caps how far the system's font scale can
 * enlarge it.
 */
import { Text } from 'react-native';
import { maxFixedFontScale, ThemedFonts } from '@/theme/Fonts';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

export function HeaderButtonText({ text }: { text: string }) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <Text maxFontSizeMultiplier={maxFixedFontScale} style={styles.text}>
      {text}
    </Text>
  );
}

const themedStyles = ThemedStyleSheet.create({ text: ThemedFonts.Button2 });
