import { TextInput, type HostInstance } from 'react-native';

/** The focused text field, for scrolling it into view. */
export const fieldToReveal = (): HostInstance | undefined => TextInput.State.currentlyFocusedInput() ?? undefined;
