/*
 * Checks which states let a press through, and that a title stays readable on a fill that turns
 * light in the dark scheme.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { getColor } from '@/theme/ColorTokens';
import { ColorUtils } from '@/theme/ColorUtils';
import { Button } from './Button';
import { buttonFill, buttonTitleColor } from './buttonColors';

// Loading alone doesn't block a press, so a caller whose action must not run twice has to guard
// against that itself.
test.each([
  ['loading', { isLoading: true }, 1],
  ['disabled', { disabled: true }, 0],
])('a press on a %s button', async (_, state, calls) => {
  const onPress = jest.fn();
  await render(<Button title="Save" onPress={onPress} {...state} />);
  await fireEvent.press(screen.getByText('Save'));
  expect(onPress).toHaveBeenCalledTimes(calls);
});

test.each([
  ['primary', { isBlack: true, isPressed: false }],
  ['transparent', { isBlack: false, isPressed: true }],
] as const)('where a %s button turns light in the dark scheme, its title turns dark', (type, overrides) => {
  // Fill and title get the same state, since their contrast only counts within one state.
  const state = { ...overrides, isDisabled: false };
  expect(ColorUtils.isDark(getColor(buttonFill(type, state), 'dark'))).toBe(false);
  expect(ColorUtils.isDark(getColor(buttonTitleColor(type, state), 'dark'))).toBe(true);
});
