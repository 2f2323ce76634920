/*
 * Draws a value or its placeholder with a chevron inside a labelled container, all of it one
 * button. It keeps no state of its own: the text comes from the caller, who also decides what a
 * press does. A disabled field ignores presses and takes the disabled colour, whether it shows a
 * value or the placeholder.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Icon } from '../../icons/Icon';
import { LabelContainer } from '../fields/LabelContainer';

type Props = {
  onPress?: () => void;
  /**
   * Also names the field for screen readers if there is no `aria-label`.
   */
  label?: string;
  value?: string;
  placeholder?: string;
  /** The field's name, which screen readers read before the value. */
  'aria-label'?: string;
  /**
   * Goes to the row inside the button, not to the button itself.
   */
  testID?: string;
  /**
   * The opacity while pressed: 1 means no visible change.
   */
  activeOpacity?: number;
  paddingVertical?: number;
  height?: number;
  disabled?: boolean;
};

/** A read-only field that shows the selected value. The caller opens a picker from `onPress`. */
export function SelectableInput({
  onPress,
  label,
  value,
  placeholder,
  'aria-label': ariaLabel = label,
  testID,
  activeOpacity = 0.2,
  paddingVertical,
  height,
  disabled = false,
}: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  // An empty string counts as no value, which is how `DateInput` shows that no date is set.
  const displayText = value || placeholder;
  const textStyle = value ? styles.value : styles.placeholder;
  // The accessible name skips missing parts: "Minimum age" and "18" give "Minimum age, 18", and
  // without a name it is just "18".
  return (
    <Pressable
      role="button"
      aria-label={[ariaLabel, displayText].filter(Boolean).join(', ')}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [staticStyles.field, pressed && { opacity: activeOpacity }]}
    >
      <LabelContainer label={label} disabled={disabled} paddingVertical={paddingVertical} height={height}>
        <View testID={testID} style={staticStyles.row}>
          <Text numberOfLines={1} style={[styles.text, disabled ? styles.disabled : textStyle]}>
            {displayText}
          </Text>
          <Icon name="chevronDown" size={16} color={disabled ? ThemedColors.textDisabled : ThemedColors.iconDefault} />
        </View>
      </LabelContainer>
    </Pressable>
  );
}

const staticStyles = StyleSheet.create({
  field: { zIndex: 1 },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacing.SM },
});

/**
 * `flexShrink` lets a long text be cut off on its one line instead of pushing the chevron out.
 */
const themedStyles = ThemedStyleSheet.create({
  text: { ...ThemedFonts.FieldText, flexShrink: 1 },
  value: { color: ThemedColors.textPrimary },
  placeholder: { color: ThemedColors.textSecondary },
  disabled: { color: ThemedColors.textDisabled },
});
