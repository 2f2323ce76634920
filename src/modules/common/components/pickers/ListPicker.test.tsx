/*
 * Tests `ListPicker` in the form that the platform gives it: a wheel with a "Save" button on iOS,
 * and a dialog of radio rows elsewhere. The platform is checked as the tests are registered, so a
 * run covers only its own form.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { platform } from '@/platform/device';
import { ActionSheetStage } from '../actionSheet/ActionSheetStage';
import { ListPicker } from './ListPicker';

const options = ['18', '21', '25'].map((age) => ({ label: `${age} years`, value: age }));

async function openPicker(defaultValue?: string) {
  const onChange = jest.fn();
  await render(
    <>
      <ListPicker title="Age" options={options} defaultValue={defaultValue} onChange={onChange} />
      <ActionSheetStage />
    </>,
  );
  await fireEvent.press(screen.getByTestId('picker'));
  return onChange;
}

if (platform === 'ios') {
  // In the last case '21' is row 1, and three steps would lead to row 4: the wheel must stop at
  // row 2, '25'.
  test.each([
    ['the first row if nothing is selected', undefined, 0, '18'],
    ['a row that the wheel is still scrolling to', '18', 1, '21'],
    ['the last row when stepped past the end', '21', 3, '25'],
  ])('the wheel saves %s', async (_, defaultValue, steps, saved) => {
    const onChange = await openPicker(defaultValue);
    for (let step = 0; step < steps; step += 1) {
      await fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', {
        nativeEvent: { actionName: 'increment' },
      });
    }
    // Steps on the wheel must not reach the caller before "Save".
    expect(onChange).not.toHaveBeenCalled();
    await fireEvent.press(screen.getByText('Save'));
    expect(onChange.mock.calls).toEqual([[saved]]);
  });
} else {
  const placeholder = '-- Please Select Below --';

  // Comparing the complete list of calls also proves that a value is reported just once, and that
  // the placeholder's empty value isn't reported.
  test.each([
    ['saves the pressed row at once', undefined, placeholder, '21 years', [['21']]],
    ['saves nothing for the placeholder row', '25', '25 years', placeholder, []],
  ])('the dialog %s, and closes', async (_, defaultValue, checked, pressed, calls) => {
    const onChange = await openPicker(defaultValue);
    expect(screen.getByRole('radio', { checked: true })).toHaveAccessibleName(checked);
    await fireEvent.press(screen.getByRole('radio', { name: pressed }));
    expect(onChange.mock.calls).toEqual(calls);
    expect(screen.queryByRole('radio')).toBeNull();
  });
}
