/*
 * Draws a radio button's circle and, when checked, the dot inside it. It handles no presses and
 * sets no role, so the surrounding control has to supply both.
 */
import { View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** The circle of a radio button, for options that are pressable as a whole. */
export function RadioMark({ checked, disabled = false }: { checked: boolean; disabled?: boolean }) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={[styles.circle, checked && styles.checked, disabled && styles.disabled]}>
      {checked && <View style={styles.dot} />}
    </View>
  );
}

/**
 * `disabled` is applied after `checked`, so its fill wins when both hold, and the dot stays
 * visible on it. Inside the 1 wide border the 10 wide dot has (24 - 2 - 10) / 2 = 6 on each side.
 */
const themedStyles = ThemedStyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderWidth: 1,
    borderColor: ThemedColors.selectionSelectedBorder,
    borderRadius: BorderRadiuses.LG,
  },
  checked: { backgroundColor: ThemedColors.selectionSelectedFill },
  disabled: { borderColor: ThemedColors.selectionInactiveFill, backgroundColor: ThemedColors.selectionInactiveFill },
  dot: { width: 10, height: 10, borderRadius: BorderRadiuses.SM, backgroundColor: ThemedColors.selectionDefaultFill },
});
