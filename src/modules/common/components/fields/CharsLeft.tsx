import { Text } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

export function CharsLeft({ text, maxLength }: { text: string; maxLength: number }) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <Text style={styles.counter}>
      <Text style={text.length >= maxLength && styles.full}>{text.length}</Text>/{maxLength}
    </Text>
  );
}

const themedStyles = ThemedStyleSheet.create({
  counter: { ...ThemedFonts.Micro, color: ThemedColors.textSecondary },
  full: { color: ThemedColors.textError },
});
