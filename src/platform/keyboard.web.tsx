// Browsers keep the focused field in view themselves, so the native library stays out of their bundle.
import type { PropsWithChildren } from 'react';

export {
  ScrollView as KeyboardAwareScrollView,
  View as KeyboardAvoidingView,
  View as KeyboardStickyView,
} from 'react-native';

export const KeyboardProvider = ({ children }: PropsWithChildren) => children;

/** React Native Web takes any scroll for a drag, so a search field would lose its focus when the results get fewer. */
export const keyboardDismissMode = 'none';
