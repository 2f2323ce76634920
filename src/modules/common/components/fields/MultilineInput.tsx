/*
 * Renders a controlled field whose text wraps over several lines. `useInput` turns the focus and
 * the invalid flag into a border style and handlers, `FieldBackground` draws the frame around
 * label, input and loading indicator, and `ErrorWrapper` places the message and the optional
 * count. The text itself stays with the caller. The component doesn't check the length: the caller
 * compares it with the limit and passes `isInvalid`.
 */
import { Keyboard, Text, type BlurEvent, type TextInputProps } from 'react-native';
import { TextInput } from '@/platform/TextInput';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors } from '@/theme/ColorTokens';
import { FontSize, ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ActivityIndicator } from '../ActivityIndicator';
import { CharsLeft } from './CharsLeft';
import { ErrorWrapper } from './ErrorWrapper';
import { FieldIndicator, FieldBackground, type FieldBackgroundType } from './FieldBackground';
import { useInput } from './useInput';

/**
 * Just these native props can be passed through. They are spread before the fixed ones on the
 * input.
 */
type Props = Pick<TextInputProps, 'onEndEditing' | 'keyboardType' | 'textContentType' | 'placeholder'> & {
  label?: string;
  value?: string;
  onChange?: (text: string) => void;
  onBlur?: (event: BlurEvent) => void;
  isInvalid?: boolean;
  invalidMessage?: string;
  'aria-label'?: string;
  /**
   * False greys out the label and text as well as blocking input.
   */
  isEditable?: boolean;
  /**
   * Adds an indicator only; the text stays editable unless `isEditable` is false too.
   */
  isLoading?: boolean;
  /** Shows a character count. A longer text can still be entered, so that nothing that was pasted is lost. */
  characterLimit?: number;
  type?: FieldBackgroundType;
};

/** A field for longer text without line breaks: the return key ends editing. */
export function MultilineInput({
  label = '',
  value = '',
  onChange,
  onBlur,
  isInvalid = false,
  invalidMessage = '',
  'aria-label': ariaLabel = '',
  isEditable = true,
  isLoading = false,
  characterLimit,
  type = 'default',
  ...inputProps
}: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const scheme = useColorScheme();
  const { inputRef, isFocused, borderStyle, handleOnFocus, handleOnBlur, onPress } = useInput(isInvalid, onBlur);
  // The label shrinks as soon as something else stands in the field: the caret, a text or a
  // placeholder. An empty, unfocused field without a placeholder shows it at full size.
  const isRaised = isFocused || value !== '' || Boolean(inputProps.placeholder);

  // The limit is compared with undefined, so a limit of 0 still shows a count. It isn't passed to
  // the input as `maxLength`, which would cut off a long paste. `multiline` lets the text wrap,
  // while `blurOnSubmit` makes the return key submit instead of adding a line break; the submit
  // then closes the keyboard. An empty `aria-label` falls back to the label.
  return (
    <ErrorWrapper
      isInvalid={isInvalid}
      invalidMessage={invalidMessage}
      trailing={
        characterLimit !== undefined && <CharsLeft text={value} maxLength={characterLimit} isInvalid={isInvalid} />
      }
    >
      <FieldBackground
        type={type}
        isEditable={isEditable}
        borderStyle={borderStyle}
        inputRef={inputRef}
        onPress={onPress}
        style={styles.field}
      >
        {label !== '' && (
          <Text style={[styles.label, isRaised && styles.raisedLabel, !isEditable && styles.inactiveText]}>
            {label}
          </Text>
        )}
        <TextInput
          {...inputProps}
          ref={inputRef}
          value={value}
          onChangeText={onChange}
          onFocus={handleOnFocus}
          onBlur={handleOnBlur}
          editable={isEditable}
          placeholderTextColor={getColor(ThemedColors.textSecondary, scheme)}
          keyboardAppearance={scheme}
          multiline
          blurOnSubmit
          onSubmitEditing={Keyboard.dismiss}
          returnKeyType="done"
          autoCorrect={false}
          aria-invalid={isInvalid}
          aria-label={ariaLabel || label}
          testID={`MultilineInput_${label}_TextInput`}
          style={[styles.input, !isEditable && styles.inactiveText]}
        />
        {isLoading && (
          <FieldIndicator style={styles.besideLabel}>
            <ActivityIndicator size="small" />
          </FieldIndicator>
        )}
      </FieldBackground>
    </ErrorWrapper>
  );
}

/**
 * `minHeight` gives an empty field room for several lines and lets it grow with the text. Text is
 * aligned to the top because Android would otherwise centre it in that space.
 */
const themedStyles = ThemedStyleSheet.create({
  field: { justifyContent: 'center', padding: Spacing.MD - 1 },
  label: { ...ThemedFonts.FieldText, lineHeight: 18, color: ThemedColors.textSecondary },
  raisedLabel: { fontSize: FontSize.ExtraSmall },
  input: {
    ...ThemedFonts.FieldText,
    minHeight: 96,
    marginTop: Spacing.XS,
    padding: 0,
    textAlignVertical: 'top',
  },
  besideLabel: { top: Spacing.MD },
  inactiveText: { color: ThemedColors.textDisabled },
});
