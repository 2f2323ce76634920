import { createContext, useContext } from 'react';
import { Text, type TextProps } from 'react-native';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors, type ThemedColor } from '@/theme/ColorTokens';
import { FontSize, ThemedFonts } from '@/theme/Fonts';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** Lets a container with its own text color, such as an alert, set the color of the links inside it. */
export const AnchorColor = createContext<ThemedColor>(ThemedColors.textPrimary);

/** An inline text link. */
export function Anchor({ style, ...others }: TextProps) {
  const styles = useThemedStyleSheet(themedStyles);
  const color = getColor(useContext(AnchorColor), useColorScheme());
  return <Text accessibilityRole="link" {...others} style={[styles.anchor, { color }, style]} />;
}

const themedStyles = ThemedStyleSheet.create({
  anchor: { ...ThemedFonts.Button, fontSize: FontSize.Small, textDecorationLine: 'underline' },
});
