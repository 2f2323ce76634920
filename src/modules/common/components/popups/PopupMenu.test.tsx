/*
 * Checks the order of a selection. The mock itself asserts that the row is gone when it is called,
 * and the last expectation makes sure that it was called at all.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { PopupMenu } from './PopupMenu';

it('closes before it calls onSelect', async () => {
  const onSelect = jest.fn(() => expect(screen.queryByText('Delete')).toBeNull());
  await render(
    <PopupMenu actions={[{ id: 'delete', title: 'Delete' }]} onSelect={onSelect} aria-label="More">
      <Text>…</Text>
    </PopupMenu>,
  );
  await fireEvent.press(screen.getByLabelText('More'));
  await fireEvent.press(screen.getByText('Delete'));
  expect(onSelect).toHaveBeenCalledWith('delete');
});
