/*
 * Shows how many characters a text has out of its maximum, such as 12/80. It counts the used ones,
 * in UTF-16 units, so many emoji count as two or more.
 */
import { Text } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = {
  text: string;
  maxLength: number;
  /** Colors the number. By default, once the text is full. */
  isInvalid?: boolean;
};

/**
 * With a maximum of 80, the number changes color at 80, not at 81.
 */
export function CharsLeft({ text, maxLength, isInvalid = text.length >= maxLength }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <Text style={styles.counter}>
      <Text style={isInvalid && styles.full}>{text.length}</Text>/{maxLength}
    </Text>
  );
}

const themedStyles = ThemedStyleSheet.create({
  counter: { ...ThemedFonts.Micro, color: ThemedColors.textSecondary },
  full: { color: ThemedColors.textError },
});
