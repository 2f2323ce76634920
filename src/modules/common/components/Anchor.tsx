import { Text, type TextProps } from 'react-native';
import { DesignTokens } from '../../../theme/DesignTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '../../../theme/ThemedStyleSheet';

const { FontSize, ThemedFonts } = DesignTokens;

/** A link within a text. */
export function Anchor({ style, ...others }: TextProps) {
  const styles = useThemedStyleSheet(themedStyles);
  return <Text accessibilityRole="link" {...others} style={[styles.anchor, style]} />;
}

const themedStyles = ThemedStyleSheet.create({
  anchor: { ...ThemedFonts.Button, fontSize: FontSize.Small, textDecorationLine: 'underline' },
});
