/*
 * Renders a box and a label that share one toggle handler. The box holds its own checked state,
 * starting from `defaultChecked`, and reports each change through `onChange`. A parent can still
 * set it later by passing a different `defaultChecked`. The state is also put into words, which
 * follow the label in the text for screen readers.
 */
import { useState, type ReactNode } from 'react';
import { Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { hitSlopProps } from '@/platform/hitSlop';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Icon } from '../icons/Icon';

type Props = {
  id?: string;
  label?: string;
  labelStyles?: StyleProp<TextStyle>;
  /** Rendered after the label, for example a link to the terms. */
  labelChild?: ReactNode;
  /** Read by screen readers instead of the label. */
  accessibilityOptionText?: string;
  disabled?: boolean;
  /**
   * More than a starting value: when it changes later, the box takes the new value and drops what
   * the user chose.
   */
  defaultChecked?: boolean;
  error?: boolean;
  onChange?: (isChecked: boolean) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export function Checkbox({
  id,
  label,
  labelStyles,
  labelChild,
  accessibilityOptionText = label,
  disabled = false,
  defaultChecked = false,
  error = false,
  onChange,
  style,
  testID = '',
}: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const { t } = useTranslation();
  const [isChecked, setIsChecked] = useSyncedState(defaultChecked);
  // Joined to the label in `aria-label`. Without a label the trim removes the space in front, so
  // the state is read alone.
  const state = t(isChecked ? 'uiMobile:Checkbox.checked' : 'uiMobile:Checkbox.notChecked');

  function toggle() {
    setIsChecked(!isChecked);
    // Reports the same value that was just stored. A parent that passes it back as
    // `defaultChecked` therefore causes no visible change.
    onChange?.(!isChecked);
  }

  return (
    <View style={[styles.row, style]}>
      <Pressable
        nativeID={id}
        role="checkbox"
        aria-checked={isChecked}
        aria-label={`${accessibilityOptionText ?? ''} ${state}`.trim()}
        disabled={disabled}
        {...hitSlopProps(10)}
        onPress={toggle}
        testID={testID}
        style={[styles.box, isChecked && styles.checked, disabled && styles.disabled, error && styles.error]}
      >
        {isChecked && <Icon name="check" size={14} strokeWidth={3} color={ThemedColors.iconPrimaryButtonDefault} />}
      </Pressable>
      {label !== undefined && (
        // The label toggles too. Keyboards and screen readers reach the box alone.
        <Pressable accessible={false} tabIndex={-1} disabled={disabled} onPress={toggle} style={styles.labelArea}>
          <Text style={[styles.label, labelStyles, disabled ? styles.disabledText : styles.enabledText]}>{label}</Text>
        </Pressable>
      )}
      {labelChild}
    </View>
  );
}

/** Local state that resets to `value` whenever `value` changes. */
function useSyncedState(value: boolean): [boolean, (value: boolean) => void] {
  // The last value received from the parent, not the current state. If the parent passes false and
  // the user ticks the box, this stays false while the state is true. Another false from the
  // parent is then no change, and the tick remains.
  const [previousValue, setPreviousValue] = useState(value);
  const [state, setState] = useState(value);
  // Runs during render, not in an effect, so the old state is never shown with the new value.
  // `previousValue` must be updated here too, or the condition would stay true and React would
  // render in a loop.
  if (previousValue !== value) {
    setPreviousValue(value);
    setState(value);
    return [value, setState];
  }
  return [state, setState];
}

/**
 * The box applies these in the order checked, disabled, error. A disabled box that is checked has
 * the inactive fill but keeps its check mark, and an error colors the border even of a disabled
 * box.
 */
const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SM },
  box: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    // A browser's focus ring would merge with the dark box.
    outlineOffset: 4,
    borderWidth: 1,
    borderRadius: BorderRadiuses.XS,
    borderColor: ThemedColors.selectionSelectedBorder,
    backgroundColor: ThemedColors.selectionDefaultFill,
  },
  checked: { backgroundColor: ThemedColors.selectionSelectedFill },
  disabled: {
    borderColor: ThemedColors.selectionInactiveFill,
    backgroundColor: ThemedColors.selectionInactiveFill,
  },
  error: { borderColor: ThemedColors.formFieldsErrorBorder },
  labelArea: { flexShrink: 1 },
  label: ThemedFonts.P2,
  enabledText: { color: ThemedColors.textPrimary },
  disabledText: { color: ThemedColors.textDisabled },
});
