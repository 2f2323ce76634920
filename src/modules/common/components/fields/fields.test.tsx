import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState, type ComponentProps } from 'react';
import { FloatingInput } from './FloatingInput';
import { Input } from './Input';

function Field(props: ComponentProps<typeof FloatingInput>) {
  const [value, setValue] = useState('');
  return <FloatingInput label="Title" {...props} value={value} onChange={setValue} />;
}

const text = () => screen.getByLabelText('Title');

it('makes room for the text while there is one or the field is focused', async () => {
  await render(<Field />);
  expect(text()).not.toBeVisible();
  await fireEvent(text(), 'focus');
  expect(text()).toBeVisible();
  await fireEvent(text(), 'blur');
  expect(text()).not.toBeVisible();
  await fireEvent.changeText(text(), 'Summer tour');
  expect(text()).toBeVisible();
});

it('says what is wrong, whether it can be mended or not', async () => {
  await render(<Field isEditable={false} isInvalid invalidMessage="Too long" />);
  expect(screen.getByText('Too long')).toBeVisible();
});

it('hands the focus on when the return key is pressed', async () => {
  const focusNext = jest.fn();
  await render(<Input name="a" accessibilityLabel="Code" callbackFocus={focusNext} nextToFocus="b" />);
  await fireEvent(screen.getByLabelText('Code'), 'submitEditing');
  expect(focusNext).toHaveBeenCalledWith('b');
});
