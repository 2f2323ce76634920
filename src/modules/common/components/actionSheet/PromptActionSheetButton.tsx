/*
 * Draws one button of the prompt's row and, when pressed, hands `closeActionSheet` to `onPress`
 * without closing anything itself. The caller's styles lie over a neutral default, which is how
 * the confirm button gets its primary colours.
 */
import { Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { PressableHighlight } from '../PressableHighlight';

type Props = {
  buttonText?: string;
  onPress: (closeActionSheet: () => void) => void;
  closeActionSheet: () => void;
  /**
   * Applied after the default look but before the pressed style, so an `opacity` set here gives
   * way to 0.7 while the button is held.
   */
  buttonStyles?: StyleProp<ViewStyle>;
  buttonTextStyles?: StyleProp<TextStyle>;
  testID?: string;
};

/** The cancel or confirm button of a `PromptActionSheet`. */
export function PromptActionSheetButton({
  buttonText,
  onPress,
  closeActionSheet,
  buttonStyles,
  buttonTextStyles,
  testID = '',
}: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.wrapper}>
      <PressableHighlight
        testID={testID}
        onPress={() => onPress(closeActionSheet)}
        style={({ pressed }) => [styles.button, buttonStyles, pressed && styles.pressed]}
      >
        <Text numberOfLines={1} style={[styles.text, buttonTextStyles]}>
          {buttonText}
        </Text>
      </PressableHighlight>
    </View>
  );
}

/**
 * `flex: 1` gives each button in the row an equal share of the width, whatever its text. The
 * wrapper clips to the same radius as the button's border.
 */
const themedStyles = ThemedStyleSheet.create({
  wrapper: { flex: 1, borderRadius: BorderRadiuses.ML, overflow: 'hidden' },
  button: {
    height: Spacing.XL,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Spacing.MD,
    borderWidth: 1,
    borderRadius: BorderRadiuses.ML,
    borderColor: ThemedColors.buttonSecondaryBorder,
    backgroundColor: ThemedColors.buttonSecondaryFill,
  },
  pressed: { opacity: 0.7 },
  text: { ...ThemedFonts.SubH1, textAlign: 'center' },
});
