/*
 * Draws a title with optional content below it, both inside one button that runs `onPress`. A null
 * or empty title gives way to the placeholder, which has its own colour. Font and colours come
 * from the theme.
 */
import type { ReactNode } from 'react';
import { Pressable, Text, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { ThemedColors } from '../../../../theme/ColorTokens';
import { ThemedFonts } from '../../../../theme/Fonts';
import { Spacing } from '../../../../theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '../../../../theme/ThemedStyleSheet';

type Props = {
  title: string | null;
  placeholder: string;
  /**
   * Applied only while the placeholder shows, and after the default placeholder style, so it can
   * override that colour.
   */
  placeholderStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
  isCentred?: boolean;
  onPress: () => void;
  /** What stands under the title and is read with it. */
  children?: ReactNode;
};

/** The part of a row that keyboards and screen readers open it by. A finger may touch it anywhere. */
export function RowTitle({
  title,
  placeholder,
  placeholderStyle,
  numberOfLines = 2,
  isCentred = false,
  onPress,
  children,
}: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  // `alignItems` centres the boxes inside the button but not the wrapped lines within the text, so
  // the title also needs `centredText`. When false, the entry has no effect in the style array.
  const alignment: StyleProp<ViewStyle> = isCentred && styles.centred;
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={[styles.area, alignment]}>
      <Text
        numberOfLines={numberOfLines}
        ellipsizeMode="tail"
        style={[styles.title, isCentred && styles.centredText, !title && [styles.placeholder, placeholderStyle]]}
      >
        {title || placeholder}
      </Text>
      {children}
    </Pressable>
  );
}

const themedStyles = ThemedStyleSheet.create({
  area: { flex: 1, gap: Spacing.XS },
  centred: { alignItems: 'center' },
  title: ThemedFonts.LinkBlockTitle,
  centredText: { textAlign: 'center' },
  placeholder: { color: ThemedColors.textSecondary },
});
