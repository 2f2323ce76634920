/*
 * Shows `MultilineInput` empty, filled, under and over its limit, loading and not editable. A
 * wrapper keeps each field's text in state so that it can be typed into.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { useState, type ComponentProps } from 'react';
import { View } from 'react-native';
import { MultilineInput } from './MultilineInput';

const meta: Meta<typeof MultilineInput> = { component: MultilineInput, args: { label: 'Description' } };
export default meta;

/**
 * `value` is only the starting text. Without one the state begins undefined, which the input
 * treats as empty.
 */
function Field({ value: initialValue, ...others }: ComponentProps<typeof MultilineInput>) {
  const [value, setValue] = useState(initialValue);
  return <MultilineInput {...others} value={value} onChange={setValue} />;
}

/**
 * 94 characters long, so it exceeds the limit of 80 below by 14. The story sets `isInvalid`
 * itself, as the field doesn't derive it from the limit.
 */
const bio = 'Songwriter from Lisbon. New record out in spring, and a tour through smaller rooms after that.';

export const States: StoryObj<typeof MultilineInput> = {
  render: () => (
    <View style={{ gap: 12 }}>
      <Field label="Description" />
      <Field label="Description" value={bio} />
      <Field label="Description" value="Songwriter from Lisbon" characterLimit={80} />
      <Field
        label="Description"
        value={bio}
        characterLimit={80}
        isInvalid
        invalidMessage="Your bio cannot be longer than 80 characters"
      />
      <Field label="Saving" value={bio} isLoading />
      <Field label="Not editable" value={bio} isEditable={false} />
    </View>
  ),
};
