import { fireEvent, screen } from '@testing-library/react-native';

/**
 * Presses the button with this accessible name, or a control with another role, once it is there. The names of most radio
 * buttons end with their state: `press(/^Winter/, 'radio')`.
 */
export async function press(name: string | RegExp, role = 'button') {
  const control = await screen.findByRole(role, { name });
  if (role !== 'switch') return fireEvent.press(control);
  // Tests render the native switch, which reports a value instead of a press. Android's calls its own `on`.
  const { value, on = value } = control.props;
  await fireEvent(control, 'valueChange', !on);
}

/** Types into the field with this label and leaves it: most forms save then. */
export async function enter(label: string | RegExp, text: string) {
  const field = await screen.findByLabelText(label);
  await fireEvent(field, 'focus');
  await fireEvent.changeText(field, text);
  await fireEvent(field, 'blur');
}
