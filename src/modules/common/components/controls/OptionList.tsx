import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/theme/Sizes';
import { RadioButton } from './RadioButton';

type Option<Value> = { value: Value; label: string; testID?: string };

type Props<Value> = {
  options: readonly Option<Value>[];
  /** No option is marked if none has this value. */
  selected: Value | null | undefined;
  /** Also called for the selected option. */
  onSelect: (value: Value) => void;
  /** Names the group for screen readers. */
  label?: string;
  disabled?: boolean;
  /** For a few short labels. */
  horizontal?: boolean;
  testID?: string;
};

/** A group of radio buttons, one below the other. */
export function OptionList<Value extends string | number | boolean>({
  options,
  selected,
  onSelect,
  label,
  disabled,
  horizontal,
  testID,
}: Props<Value>) {
  return (
    <View role="radiogroup" aria-label={label} testID={testID} style={horizontal && styles.row}>
      {options.map((option) => (
        <RadioButton
          key={String(option.value)}
          {...option}
          checked={option.value === selected}
          disabled={disabled}
          onChange={onSelect}
          style={[styles.option, horizontal && styles.column]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  // Three fit on a phone that is 320 points wide.
  column: { minWidth: 92, paddingRight: Spacing.SM },
  option: { minHeight: 44, paddingVertical: Spacing.SM },
});
