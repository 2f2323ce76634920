/*
 * One row of an action sheet, with an icon and a label. A press hands the sheet's close function
 * to `onPress`, so the row never closes the sheet itself.
 */
import type { ReactElement } from 'react';
import { Text, View, type StyleProp, type TextStyle } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { PressableHighlight } from '../PressableHighlight';

type Props = {
  buttonText?: string;
  icon?: ReactElement;
  /** Receives the sheet's close function and decides whether to run it. */
  onPress: (closeActionSheet: () => void) => void;
  /**
   * Without it `onPress` still receives a function, one that does nothing, so a handler can call
   * it unconditionally.
   */
  closeActionSheet?: () => void;
  disabled?: boolean;
  buttonTextStyles?: StyleProp<TextStyle>;
  testID?: string;
};

export function ActionSheetButton({
  buttonText,
  icon,
  onPress,
  closeActionSheet = noop,
  disabled = false,
  buttonTextStyles,
  testID = '',
}: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  // The icon box is rendered even without an icon, which keeps the labels of all rows aligned.
  return (
    <View style={styles.container}>
      <PressableHighlight
        testID={testID}
        disabled={disabled}
        onPress={() => onPress(closeActionSheet)}
        style={styles.row}
      >
        <View style={styles.icon}>{icon}</View>
        <Text style={[styles.text, buttonTextStyles]}>{buttonText}</Text>
      </PressableHighlight>
    </View>
  );
}

const noop = () => {};

/**
 * `flexShrink` lets a long label wrap beside the icon instead of running out of the row.
 */
const themedStyles = ThemedStyleSheet.create({
  container: { backgroundColor: ThemedColors.container },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.MD, padding: Spacing.MD },
  icon: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  text: { ...ThemedFonts.SubH1, flexShrink: 1 },
});
