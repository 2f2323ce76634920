import { useCallback, useRef, useState, type ComponentRef } from 'react';
import type { BlurEvent } from 'react-native';
import type { TextInput } from '@/platform/TextInput';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** What a field needs to focus as a whole and to show its state by its border. */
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
  // At once, not a moment later: browsers on phones bring up the keyboard only while they handle the touch.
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

// A border that is always there keeps the text from moving when it shows.
const themedStyles = ThemedStyleSheet.create({
  resting: { borderWidth: 1, borderColor: 'transparent' },
  focused: { borderWidth: 1, borderColor: ThemedColors.formFieldsHoverBorder },
  invalid: { borderWidth: 1, borderColor: ThemedColors.formFieldsErrorBorder },
});
