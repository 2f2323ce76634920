import type { PropsWithChildren } from 'react';
import { Text } from 'react-native';
import { FontFamily, ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** The centred text at the top of a screen. */
export function Intro({ children }: PropsWithChildren) {
  const styles = useThemedStyleSheet(themedStyles);
  return <Text style={styles.intro}>{children}</Text>;
}

const themedStyles = ThemedStyleSheet.create({
  // Regular, so that semi-bold words stand out.
  intro: { ...ThemedFonts.P2, fontFamily: FontFamily.Regular, textAlign: 'center', margin: Spacing.L },
});
