import { fireEvent, screen } from '@testing-library/react-native';

/**
 * Presses the button with this accessible name, or a control with another role, once it is there. The names of most radio
 * buttons end with their state: `press(/^Winter/, 'radio')`.
 */
export const press = async (name: string | RegExp, role = 'button') =>
  fireEvent.press(await screen.findByRole(role, { name }));

/** Types into the field with this label and leaves it: most forms save then. */
export async function enter(label: string | RegExp, text: string) {
  const field = await screen.findByLabelText(label);
  await fireEvent(field, 'focus');
  await fireEvent.changeText(field, text);
  await fireEvent(field, 'blur');
}
