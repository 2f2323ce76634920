/*
 * Shows `Input` in its main states, one below the other: empty, filled, with an affix, with an
 * error, counted, disabled and as a textarea. Each goes through a small wrapper that holds the
 * text, since `Input` keeps none itself.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { useState, type ComponentProps } from 'react';
import { View } from 'react-native';
import { Input } from './Input';

const meta: Meta<typeof Input> = { component: Input, args: { name: 'amount' } };
export default meta;

/**
 * `value` only seeds the state. `name` comes before the spread so that a story can replace it,
 * while `value` and `onChange` come after it and can't be replaced.
 */
function Field({ value: initialValue, ...others }: ComponentProps<typeof Input>) {
  const [value, setValue] = useState(initialValue);
  return <Input name="field" {...others} value={value} onChange={setValue} />;
}

export const States: StoryObj<typeof Input> = {
  render: () => (
    <View style={{ gap: 4 }}>
      <Field placeholder="Amount" prefix="$" keyboardType="number-pad" />
      <Field value="25" prefix="$" keyboardType="number-pad" />
      <Field value="25" postfix="minutes" label="Duration" />
      <Field value="0" prefix="$" error="Please enter an amount higher than zero." />
      <Field value="1234567890" maxLength={10} keepFocused label="Counted" />
      <Field value="Not to change" disabled />
      <Field type="textarea" label="Message" value="Thank you for your support!" />
    </View>
  ),
};
