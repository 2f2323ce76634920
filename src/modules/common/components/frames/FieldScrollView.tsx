import type { ComponentProps } from 'react';
import { KeyboardAwareScrollView } from '@/platform/keyboard';

/** Room between the caret and the keyboard: enough for the rest of the field and its error message. */
const clearance = 56;

export type FieldScrollViewProps = ComponentProps<typeof KeyboardAwareScrollView>;

/** Keeps the focused field above the keyboard, and above `bottomOffset` points of whatever sits on the keyboard. */
export const FieldScrollView = ({ bottomOffset = 0, ...props }: FieldScrollViewProps) => (
  <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" {...props} bottomOffset={bottomOffset + clearance} />
);
