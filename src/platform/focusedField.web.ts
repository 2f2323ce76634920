import { TextInput } from 'react-native';

/** The bottom sheet's text field asks for the focused field by a name that browsers' text fields lack. */
export const mendFocusedField = (): void =>
  void Object.assign(TextInput.State, { currentlyFocusedInput: TextInput.State.currentlyFocusedField });
