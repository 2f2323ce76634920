/*
 * Renders the fixed text beside an input's value, with outer spacing chosen by its side and a text
 * style that the caller can override.
 */
import { StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = { label?: string; type: 'prefix' | 'postfix'; textStyle?: StyleProp<TextStyle> };

/** Fixed text before or after an input's value, such as a currency or a unit. */
export function InputAffix({ label = '', type, textStyle }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={affixStyles[type]}>
      <Text style={[styles.text, textStyle]}>{label}</Text>
    </View>
  );
}

/**
 * The keys equal the values of `type`, so the style can be looked up directly. `prefix` is empty
 * but has to exist for that lookup.
 */
export const affixStyles = StyleSheet.create({
  prefix: {},
  postfix: { marginLeft: Spacing.XS, marginRight: Spacing.SMD },
});

/**
 * The default colour. `textStyle` follows it in the style list, which is how `Input` darkens the
 * affix once there is a value.
 */
const themedStyles = ThemedStyleSheet.create({
  text: { ...ThemedFonts.FieldText, color: ThemedColors.textSecondary },
});
