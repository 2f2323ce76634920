import { createContext, useContext } from 'react';
import { Text, type TextProps } from 'react-native';
import { unlessDropped } from '@/platform/Pressable';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors, type ThemedColor } from '@/theme/ColorTokens';
import { FontSize, ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** Lets a container with its own text color, such as an alert, set the color of the links inside it. */
export const AnchorColor = createContext<ThemedColor>(ThemedColors.textPrimary);

type Props = TextProps & {
  /** On a line of its own, with a full touch target. A link inside a paragraph can't have one. */
  standalone?: boolean;
};

/** A text link. */
export function Anchor({ standalone, style, onPress, ...others }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const color = getColor(useContext(AnchorColor), useColorScheme());
  return (
    <Text
      role="link"
      onPress={unlessDropped(onPress)}
      {...others}
      style={[styles.anchor, standalone && styles.standalone, { color }, style]}
    />
  );
}

const themedStyles = ThemedStyleSheet.create({
  anchor: { ...ThemedFonts.Button, fontSize: FontSize.Small, textDecorationLine: 'underline' },
  // A `Text` has no `hitSlop`. The padding is the touch target, and the margins take most of its space back.
  standalone: {
    alignSelf: 'flex-start',
    lineHeight: 20,
    marginTop: -Spacing.XS,
    marginBottom: -Spacing.SMD,
    paddingVertical: Spacing.SMD,
  },
});
