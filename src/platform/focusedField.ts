import { TextInput, type HostInstance, type ViewStyle } from 'react-native';

/** The focused text field, for scrolling it into view. */
export const fieldToReveal = (): HostInstance | undefined => TextInput.State.currentlyFocusedInput() ?? undefined;

/** Styles that phones don't need, because they scroll to a field only when told to. */
export const aboveFooter = (_footerHeight: number): ViewStyle => ({});
export const neverScrolled: ViewStyle = {};
