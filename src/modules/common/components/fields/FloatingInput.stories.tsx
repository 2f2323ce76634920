/*
 * Shows the floating text field in its various states. Each example goes through a wrapper that
 * stores the text, so the fields can be typed in and their labels rise and fall as they would in a
 * form.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { useState, type ComponentProps } from 'react';
import { View } from 'react-native';
import { Icon } from '../../icons/Icon';
import { Anchor } from '../Anchor';
import { FloatingInput } from './FloatingInput';

/**
 * The stories render their own fields and ignore these args.
 */
const meta: Meta<typeof FloatingInput> = { component: FloatingInput, args: { label: 'Title' } };
export default meta;

type Story = StoryObj<typeof FloatingInput>;

/**
 * The given value is only the starting text. After that the state takes over, and a later change
 * of the prop has no effect. Without a value the state starts undefined, which the input treats as
 * empty.
 */
function Field({ value: initialValue, ...others }: ComponentProps<typeof FloatingInput>) {
  const [value, setValue] = useState(initialValue);
  return <FloatingInput {...others} value={value} onChange={setValue} />;
}

/**
 * The two URL fields differ only while empty and unfocused: the first has a raised label above its
 * placeholder, the second a large label alone. The long German texts check that both label and
 * value stay on one line.
 */
export const States: Story = {
  render: () => (
    <View style={{ gap: 12 }}>
      <Field label="Title" />
      <Field label="Title" value="Summer tour" />
      <Field label="URL" placeholder="https://" />
      <Field label="URL, with the placeholder once focused" placeholder="https://" hidesPlaceholder />
      <Field label="Search" leftIcon={<Icon name="search" size={16} />} />
      <Field label="Email" value="maya@" isInvalid invalidMessage="Please enter a valid email address" />
      <Field
        label="Username"
        value="maya"
        isInvalid
        invalidMessage="This name is taken."
        invalidMessageComponent={<Anchor>Choose another</Anchor>}
      />
      <Field label="Saving" value="Summer tour" isLoading />
      <Field label="Saved" value="Summer tour" hasTick />
      <Field aria-label="Path" value="taken" prefix={<Icon name="link" size={16} />} hasCross />
      <Field label="Not editable" value="Summer tour" isEditable={false} />
      <Field label="Not editable" isEditable={false} />
      <Field label="On white" type="whiteBackground" value="Summer tour" />
      <Field
        label="Eine Beschriftung, die länger ist als das Feld, in dem sie steht"
        value="Und ein ebenso langer Text, der abgeschnitten wird"
      />
    </View>
  ),
};

/**
 * A story of its own, since only one field can have the focus at a time.
 */
export const Focused: Story = { render: () => <Field label="Title" autoFocus /> };
