import type { ComponentProps } from 'react';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { useStandBack } from './KeyboardFrame';

/** Room between the caret and the keyboard: enough for the rest of the field and its error message. */
const clearance = 56;

export type FieldScrollViewProps = ComponentProps<typeof KeyboardAwareScrollView>;

/** Keeps the focused field above the keyboard, and above `bottomOffset` points of whatever sits on the keyboard. */
export function FieldScrollView({ bottomOffset = 0, ...props }: FieldScrollViewProps) {
  useStandBack();
  return (
    <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" {...props} bottomOffset={bottomOffset + clearance} />
  );
}
