/*
 * Checks the text fields by what they show and call: a raised label, a placeholder, a character
 * count, an error message, a move to the next field. The tests find the input by its label, send
 * it focus, blur, text or submit events where needed, and read the screen again. `Field` holds the
 * value for `FloatingInput`, while `Input` and `InlineInput` get fixed props, which some tests
 * change by rendering again.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState, type ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { FontSize } from '@/theme/Fonts';
import { FloatingInput } from './FloatingInput';
import { InlineInput } from './InlineInput';
import { Input } from './Input';

/**
 * Controls the input, so that `changeText` really changes the value it gets back. `value` and
 * `onChange` come after the spread and win over a test's own props, while `label` can be replaced.
 */
function Field(props: ComponentProps<typeof FloatingInput>) {
  const [value, setValue] = useState('');
  return <FloatingInput label="Title" {...props} value={value} onChange={setValue} />;
}

const text = () => screen.getByLabelText('Title');
/**
 * The label's font size stands for its state. The style is flattened first, since it may be a
 * nested array.
 */
const isRaised = () => StyleSheet.flatten(screen.getByText('Title').props.style).fontSize === FontSize.ExtraSmall;

it('raises the label while the field has a value or is focused', async () => {
  await render(<Field />);
  expect(isRaised()).toBe(false);
  await fireEvent(text(), 'focus');
  expect(isRaised()).toBe(true);
  await fireEvent(text(), 'blur');
  expect(isRaised()).toBe(false);
  // The field has already lost the focus here, so only its value can raise the label.
  await fireEvent.changeText(text(), 'Summer tour');
  expect(isRaised()).toBe(true);
});

it('can keep its placeholder back until it is focused', async () => {
  await render(<Field placeholder="Summer tour" hidesPlaceholder />);
  expect([isRaised(), screen.queryByPlaceholderText('Summer tour')]).toEqual([false, null]);
  await fireEvent(text(), 'focus');
  expect(screen.getByPlaceholderText('Summer tour')).toBe(text());
});

it('counts characters only while it is focused, and after a blur with keepFocused', async () => {
  const code = { name: 'code', label: 'Code', value: '1234', maxLength: 10 };
  await render(<Input {...code} />);
  expect(screen.queryByText('4/10')).toBeNull();
  await screen.rerender(<Input {...code} keepFocused />);
  // `keepFocused` has to outlast this blur. The value `1234` has four of ten characters, hence
  // `4/10`.
  await fireEvent(screen.getByLabelText('Code'), 'blur');
  expect(screen.getByText('4/10')).toBeVisible();
});

it('shows the error even when the field is not editable', async () => {
  await render(<Field isEditable={false} isInvalid invalidMessage="Too long" />);
  expect(screen.getByText('Too long')).toBeVisible();
});

it('shows an inline field’s message only while it is invalid', async () => {
  const field = { value: '', onChange: () => undefined, editButtonText: 'Edit', invalidMessage: 'Too short' };
  await render(<InlineInput {...field} />);
  expect(screen.queryByText('Too short')).toBeNull();
  await screen.rerender(<InlineInput {...field} isInvalid />);
  expect(screen.getByText('Too short')).toBeVisible();
});

it('moves the focus to the next field when the return key is pressed', async () => {
  const focusNext = jest.fn();
  const onSubmitEditing = jest.fn();
  await render(
    <Input onSubmitEditing={onSubmitEditing} name="a" aria-label="Code" callbackFocus={focusNext} nextToFocus="b" />,
  );
  await fireEvent(screen.getByLabelText('Code'), 'submitEditing');
  expect(focusNext).toHaveBeenCalledWith('b');
  expect(onSubmitEditing).toHaveBeenCalled();
});
