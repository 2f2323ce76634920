/*
 * Draws a labelled row in which a press on the row and a change of the checkbox both end in the
 * same callback. It keeps no state of its own, so the parent has to store the reported value and
 * pass it back.
 */
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { Checkbox } from '@/modules/common';
import { Pressable } from '@/platform/Pressable';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = {
  icon?: ReactNode;
  label: string;
  isChecked: boolean;
  disabled?: boolean;
  /**
   * Receives the state that is asked for, not the current one: pressing the row while isChecked is
   * true calls it with false.
   */
  onToggle: (isChecked: boolean) => void;
};

export function CheckBoxListItem({ icon, label, isChecked, disabled, onToggle }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    // The whole row toggles. Keyboards and screen readers reach the box alone.
    <Pressable
      accessible={false}
      tabIndex={-1}
      disabled={disabled}
      onPress={() => onToggle(!isChecked)}
      style={styles.row}
    >
      {icon}
      <Text style={styles.label}>{label}</Text>
      <Checkbox accessibilityOptionText={label} defaultChecked={isChecked} disabled={disabled} onChange={onToggle} />
    </Pressable>
  );
}

const themedStyles = ThemedStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.MD,
    minHeight: 48,
    paddingHorizontal: Spacing.MD,
    paddingVertical: Spacing.SM,
  },
  label: { ...ThemedFonts.P1, flex: 1 },
});
