/*
 * Renders a picker's heading, where `titleStyles` come last, so that a caller's `marginTop`
 * replaces the default one.
 */
import { Text, type StyleProp, type TextStyle } from 'react-native';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

export function PickerTitle({ text, titleStyles }: { text?: string; titleStyles?: StyleProp<TextStyle> }) {
  const styles = useThemedStyleSheet(themedStyles);
  return <Text style={[styles.title, titleStyles]}>{text}</Text>;
}

const themedStyles = ThemedStyleSheet.create({ title: { ...ThemedFonts.SubH2, marginTop: Spacing.LG } });
