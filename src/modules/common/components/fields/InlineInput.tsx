/*
 * Shows one line of text as an input that looks like plain text, with a pencil beside it while it
 * isn't focused. The caller owns the text: it comes in as `value` and each edit goes out through
 * `onChange`. `useInput` supplies the ref, the focus flag and the handlers, and the flag decides
 * both whether the pencil shows and which caret position Android gets. The only local state is a
 * flag that sends the caret to the end once after a press on the pencil.
 */
import { useState } from 'react';
import { View, type TextInputProps } from 'react-native';
import { platform } from '@/platform/device';
import { Pressable } from '@/platform/Pressable';
import { TextInput } from '@/platform/TextInput';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors } from '@/theme/ColorTokens';
import { FontFamily, FontSize } from '@/theme/Fonts';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Icon } from '../../icons/Icon';
import { ErrorWrapper } from './ErrorWrapper';
import { useInput } from './useInput';

type Props = Omit<TextInputProps, 'onChange' | 'onChangeText' | 'onFocus' | 'style' | 'ref'> & {
  type?: 'title' | 'description';
  value: string;
  onChange: (text: string) => void;
  /** Accessibility label of the pencil. */
  editButtonText: string;
  isCentered?: boolean;
  /**
   * Colours the text and sets `aria-invalid` by itself; the wrapper is told of an error only if
   * there is also a non-empty `invalidMessage`.
   */
  isInvalid?: boolean;
  invalidMessage?: string;
};

/**
 * Also the width of the slot that stays in the row when the pencil is hidden, so the text doesn't
 * change width on focus.
 */
const BUTTON_SIZE = 44;
const START = { start: 0, end: 0 };

/** One line of text that is edited in place, with a pencil that shows that it can be. */
export function InlineInput({
  type = 'title',
  onChange,
  onBlur,
  editButtonText,
  isCentered = false,
  isInvalid = false,
  invalidMessage,
  ...others
}: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const scheme = useColorScheme();
  const { inputRef, isFocused, handleOnFocus, handleOnBlur, onPress } = useInput(isInvalid, onBlur);

  // Android shows the end of a long text unless the caret rests at its start. The pencil takes it back to the end.
  const [movesToEnd, setMovesToEnd] = useState(false);
  // With "Summer tour" this is 11 to 11, a caret behind the last character. `undefined` leaves the
  // caret to the platform, so the user can place it freely.
  const end = movesToEnd ? { start: others.value.length, end: others.value.length } : undefined;
  // Only Android receives this. The flag is cleared on the next selection change; if it stayed
  // set, each render would force the caret back to the end.
  const selection = isFocused ? end : START;

  function edit() {
    // Must be set along with the focus: without it, `selection` would be undefined once focused
    // and nothing would move the caret from the start.
    setMovesToEnd(true);
    onPress();
  }

  return (
    <ErrorWrapper isInvalid={isInvalid && Boolean(invalidMessage)} invalidMessage={invalidMessage} isIndented={false}>
      <View style={[styles.row, isCentered && styles.centeredRow]}>
        <TextInput
          aria-label={others.placeholder}
          aria-invalid={isInvalid}
          returnKeyType="done"
          placeholderTextColor={getColor(ThemedColors.textSecondary, scheme)}
          keyboardAppearance={scheme}
          {...others}
          selection={platform === 'android' ? selection : undefined}
          onSelectionChange={() => setMovesToEnd(false)}
          ref={inputRef}
          onChangeText={onChange}
          onFocus={handleOnFocus}
          onBlur={handleOnBlur}
          style={[styles.input, styles[type], isCentered && styles.centered, isInvalid && styles.invalid]}
        />
        <View style={styles.button}>
          {!isFocused && (
            // Not a Tab stop: the field beside it is one already.
            <Pressable role="button" aria-label={editButtonText} tabIndex={-1} onPress={edit} style={styles.button}>
              <Icon name="edit" size={18} color={ThemedColors.iconLinkEditorDefault} />
            </Pressable>
          )}
        </View>
      </View>
    </ErrorWrapper>
  );
}

/**
 * `centeredRow` pads the left by the width of the pencil's slot on the right, so centred text sits
 * in the middle of the whole row. `invalid` comes last in the input's style list, so its colour
 * wins over that of `title` or `description`.
 */
const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  centeredRow: { paddingLeft: BUTTON_SIZE },
  input: { flex: 1, minWidth: 0, minHeight: BUTTON_SIZE, padding: 0 },
  title: { fontFamily: FontFamily.SemiBold, fontSize: FontSize.Large, color: ThemedColors.textPrimary },
  description: { fontFamily: FontFamily.Regular, fontSize: FontSize.Regular, color: ThemedColors.textSecondary },
  centered: { textAlign: 'center' },
  invalid: { color: ThemedColors.textError },
  button: { alignItems: 'flex-end', justifyContent: 'center', width: BUTTON_SIZE, height: BUTTON_SIZE },
});
