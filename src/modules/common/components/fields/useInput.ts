import { useCallback, useRef, useState, type ComponentRef } from 'react';
import type { BlurEvent } from 'react-native';
import type { TextInput } from '@/platform/TextInput';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** A text field's focus state, its handlers, and the border style for that state. */
export function useInput(isInvalid?: boolean, onBlur?: (event: BlurEvent) => void) {
  const styles = useThemedStyleSheet(themedStyles);
  const inputRef = useRef<ComponentRef<typeof TextInput>>(null);
  const [isFocused, setIsFocused] = useState(false);

  const handleOnFocus = useCallback(() => setIsFocused(true), []);
  const handleOnBlur = useCallback(
    (event: BlurEvent) => {
      setIsFocused(false);
      onBlur?.(event);
    },
    [onBlur],
  );
  // Focus synchronously: mobile browsers only open the keyboard during the touch event.
  const onPress = useCallback(() => {
    setIsFocused(true);
    inputRef.current?.focus();
  }, []);

  const focusStyle = isFocused ? styles.focused : styles.resting;
  return {
    inputRef,
    isFocused,
    borderStyle: isInvalid ? styles.invalid : focusStyle,
    handleOnFocus,
    handleOnBlur,
    onPress,
  };
}

// The resting border is transparent rather than absent, so the text doesn't shift on focus.
const themedStyles = ThemedStyleSheet.create({
  resting: { borderWidth: 1, borderColor: 'transparent' },
  focused: { borderWidth: 1, borderColor: ThemedColors.formFieldsHoverBorder },
  invalid: { borderWidth: 1, borderColor: ThemedColors.formFieldsErrorBorder },
});
