import type { PropsWithChildren } from 'react';
import { Text } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** A line in a story that says what to try, or what has happened. */
export function StoryNote({ children }: PropsWithChildren) {
  const styles = useThemedStyleSheet(themedStyles);
  return <Text style={styles.note}>{children}</Text>;
}

const themedStyles = ThemedStyleSheet.create({ note: { ...ThemedFonts.P2, color: ThemedColors.textSecondary } });
