/*
 * Connects the elements that hold one value to their controls: short and long text, a choice among
 * options and a switch. The text inputs share `textProps` and report typing through `onChange` and
 * leaving the field through `onBlur`. The choice and the switch have no typing phase, so they pass
 * a new value straight to `onCommit`. The value shown comes from the controller each time, not
 * from state in these components.
 */
import { Text, View } from 'react-native';
import { ErrorWrapper, FloatingInput, MultilineInput, OptionList, Switch } from '@/modules/common';
import { SettingsElementInput } from '@/modules/links/shared/linkApps/constants';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { InputProps } from './InputProps';
import { toText } from './values';

/**
 * `||` makes an empty label fall back to the title. The value needn't be a string, so `toText`
 * converts it for the input.
 */
const textProps = ({ element, controller: { value, onChange, onBlur, isInvalid, invalidMessage } }: InputProps) => ({
  label: element.label || element.title || '',
  placeholder: element.placeholder,
  value: toText(value),
  onChange,
  onBlur,
  isInvalid,
  invalidMessage,
});

export function TextFormInput(props: InputProps) {
  // The keyboard would start a URL with "Https", which is invalid.
  const autoCapitalize = props.element.inputType === SettingsElementInput.url ? 'none' : undefined;
  return <FloatingInput {...textProps(props)} autoCapitalize={autoCapitalize} />;
}

export const TextAreaFormInput = (props: InputProps) => <MultilineInput {...textProps(props)} />;

export function RadioFormInput({ element: { title, options = [] }, controller }: InputProps) {
  // Compared with `===`, so a stored `'1'` doesn't select an option whose value is the number 1. A
  // value that matches no option leaves the list without a selection.
  const selected = options.find(({ value }) => value === controller.value)?.value;
  return (
    <ErrorWrapper isIndented={false} isInvalid={controller.isInvalid} invalidMessage={controller.invalidMessage}>
      <OptionList label={title} options={options} selected={selected} onSelect={controller.onCommit} />
    </ErrorWrapper>
  );
}

/**
 * The visible text is the label alone; without one, the switch still has the title as its
 * accessible name. A missing value shows as off.
 */
export function SwitchFormInput({ element: { label, title }, controller }: InputProps) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <ErrorWrapper isIndented={false} isInvalid={controller.isInvalid} invalidMessage={controller.invalidMessage}>
      <View style={styles.row}>
        <Text numberOfLines={2} style={styles.label}>
          {label}
        </Text>
        <Switch value={Boolean(controller.value)} onValueChange={controller.onCommit} aria-label={label || title} />
      </View>
    </ErrorWrapper>
  );
}

/**
 * The label may shrink and takes at most 80% of the row, which leaves room for the switch beside a
 * long text.
 */
const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacing.SM, minHeight: 44 },
  label: { ...ThemedFonts.P2, flexShrink: 1, maxWidth: '80%' },
});
