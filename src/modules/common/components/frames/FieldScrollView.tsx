import { use, type ComponentProps } from 'react';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { FooterHeightContext } from './FooterFrame';
import { useStandBack } from './KeyboardFrame';

/** Room between the caret and the keyboard: enough for the rest of the field and its error message. */
const clearance = 56;

export type FieldScrollViewProps = ComponentProps<typeof KeyboardAwareScrollView>;

/** Keeps the focused field above the keyboard, and above the footer that sits on the keyboard. */
export function FieldScrollView(props: FieldScrollViewProps) {
  useStandBack();
  const footerHeight = use(FooterHeightContext);
  return (
    <KeyboardAwareScrollView
      keyboardShouldPersistTaps="handled"
      // Without it, browsers report only where a scroll ends, and a list renders no rows on the way.
      scrollEventThrottle={16}
      // When a drag dismisses the keyboard, returning to where the field got the focus would fight the finger.
      disableScrollOnKeyboardHide={props.keyboardDismissMode === 'on-drag'}
      {...props}
      bottomOffset={footerHeight + clearance}
    />
  );
}
