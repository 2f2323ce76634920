/*
 * Renders a short text, or given children, in a pill. Its fill is an explicit background or else
 * that of the alert type, and themed colors are resolved for the current scheme while plain
 * strings stay the same in both.
 */
import type { ReactNode } from 'react';
import { Text, View, type StyleProp, type TextStyle, type ViewProps, type ViewStyle } from 'react-native';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors, type ThemedColor } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { alertVariants, type AlertType } from './AlertType';

/**
 * The badge sets its own `style` after spreading these props, so one passed in would be lost. The
 * type rules it out in favor of `containerStyle`.
 */
type Props = Omit<ViewProps, 'style'> & {
  text?: string;
  /** Replaces `text`. */
  children?: ReactNode;
  type?: AlertType;
  /** Overrides the background color of the `type`. */
  backgroundColor?: string | ThemedColor;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Has no effect on `children`, only on `text`.
   */
  textStyle?: StyleProp<TextStyle>;
};

/** A small pill with a word or two. */
export function Badge({ text, children, type = 'info', backgroundColor, containerStyle, textStyle, ...others }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const scheme = useColorScheme();
  // With `||`, an empty string also falls back to the color of the type.
  const fill = backgroundColor || alertVariants[type].background;
  // `containerStyle` comes first, so it can place the badge but not replace its fill. `textStyle`
  // comes last and wins. A custom background drops the fixed dark text color, so the caller may
  // have to pass one that is readable on it.
  return (
    <View
      {...others}
      style={[
        containerStyle,
        styles.badge,
        { backgroundColor: typeof fill === 'string' ? fill : getColor(fill, scheme) },
      ]}
    >
      {children ?? <Text style={[styles.text, !backgroundColor && styles.textOnType, textStyle]}>{text}</Text>}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  badge: {
    justifyContent: 'center',
    paddingVertical: Spacing.XS,
    paddingHorizontal: Spacing.SM,
    borderRadius: BorderRadiuses.ML,
  },
  text: ThemedFonts.Micro,
  // Every type's background is light in both color schemes, so the text is always dark.
  textOnType: { color: ThemedColors.textOnContainer },
});
