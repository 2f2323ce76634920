import type { PropsWithChildren } from 'react';
import { KeyboardProvider as Provider } from 'react-native-keyboard-controller';

export { KeyboardAvoidingView, KeyboardAwareScrollView, KeyboardStickyView } from 'react-native-keyboard-controller';

/** It detects Android's edge-to-edge mode itself, in which the window doesn't shrink for the keyboard. */
export const KeyboardProvider = ({ children }: PropsWithChildren) => <Provider>{children}</Provider>;

/** How a scroll view treats the keyboard. */
export const keyboardDismissMode = 'on-drag';
