import { fireEvent, render, screen } from '@testing-library/react-native';
import { showLanguage } from '@/i18n/language';
import { ActionSheetStage } from '../actionSheet/ActionSheetStage';
import { ListPicker } from './ListPicker';

const options = ['18', '21', '25'].map((age) => ({ label: `${age} years`, value: age }));

beforeAll(() => showLanguage('en'));

test.each([
  ['the first row where nothing is chosen', undefined, 0, '18'],
  ['a row that the wheel is still turning to', '18', 1, '21'],
  ['the last row however far it is turned', '21', 3, '25'],
])('saves %s', async (_, defaultValue, steps, saved) => {
  const onChange = jest.fn();
  await render(
    <>
      <ListPicker title="Age" options={options} defaultValue={defaultValue} onChange={onChange} />
      <ActionSheetStage />
    </>,
  );
  await fireEvent.press(screen.getByTestId('picker'));
  for (let step = 0; step < steps; step += 1) {
    await fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', {
      nativeEvent: { actionName: 'increment' },
    });
  }
  expect(onChange).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText('Save'));
  expect(onChange.mock.calls).toEqual([[saved]]);
});
