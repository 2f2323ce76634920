/*
 * Renders a controlled text field: the text lives with the caller, and only the focused look is
 * kept here. `FieldArea` takes presses around the input and passes the focus on, `LabelContainer`
 * draws the border and label, and the error and character count go below. Focus, blur and submit
 * pass through local handlers that do the field's own work and call the caller's. A textarea
 * shares all of this but has no submit handler.
 */
import { useEffect, useRef, useState } from 'react';
import {
  useWindowDimensions,
  View,
  type BlurEvent,
  type FocusEvent,
  type TextInputProps,
  type TextInputSubmitEditingEvent,
} from 'react-native';
import { TextInput } from '@/platform/TextInput';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { CharsLeft } from './CharsLeft';
import { ErrorText } from './ErrorText';
import { FieldArea, type TextInputRef } from './FieldArea';
import { InputAffix } from './InputAffix';
import { LabelContainer } from './LabelContainer';

type Props<Next> = Omit<TextInputProps, 'onChange' | 'onChangeText' | 'editable' | 'multiline' | 'style' | 'ref'> & {
  type?: 'text' | 'textarea';
  /** Without a name, the error and the character count aren't shown. */
  name?: string;
  label?: string;
  /**
   * Missing text counts as empty, so the input stays controlled from the first render.
   */
  value?: string;
  onChange?: (text: string) => void;
  prefix?: string;
  /** Ignored if there is a prefix. */
  postfix?: string;
  /**
   * Turns the border to its error colour even where the text below is hidden, because
   * `LabelContainer` gets it regardless of `name`.
   */
  error?: string;
  disabled?: boolean;
  /** Focuses the input when set, and keeps the focused style after a blur. */
  keepFocused?: boolean;
  /** Shows a character count while focused, if `maxLength` is set. */
  charsLeft?: boolean;
  /** Called with `nextToFocus` when the return key is pressed. */
  callbackFocus?: (next?: Next) => void;
  nextToFocus?: Next;
  innerRef?: TextInputRef;
  /** If this equals `name`, the field has no padding, error or character count. */
  hideInputField?: string;
};

/** A bordered text field with an optional prefix or postfix, such as a unit. */
export function Input<Next>({
  type = 'text',
  name,
  label,
  value = '',
  onChange,
  onFocus,
  onBlur,
  onSubmitEditing,
  prefix,
  postfix,
  error,
  placeholder = '',
  disabled = false,
  keepFocused = false,
  maxLength,
  charsLeft = true,
  autoCapitalize = 'none',
  keyboardType = 'default',
  callbackFocus,
  nextToFocus,
  innerRef,
  hideInputField,
  'aria-label': ariaLabel = label ?? placeholder,
  ...others
}: Props<Next>) {
  const styles = useThemedStyleSheet(themedStyles);
  const scheme = useColorScheme();
  const { fontScale } = useWindowDimensions();
  // Hooks can't be called conditionally, so this ref is created even when the caller passes
  // `innerRef`, which then takes its place.
  const ownRef: TextInputRef = useRef(null);
  const inputRef = innerRef ?? ownRef;
  // Starting from `keepFocused` gives the first render the focused border, before the effect below
  // has run.
  const [isFocused, setIsFocused] = useState(keepFocused);
  const isTextarea = type === 'textarea';
  // Without either prop both sides are undefined and equal, so the field counts as hidden. With
  // `name` "amount" and no `hideInputField` they differ, and it is visible.
  const isVisible = hideInputField !== name;
  // Undefined leaves the affix in its own secondary colour, like the placeholder. Once there is a
  // value, it takes the primary text colour.
  const affixColor = value !== '' ? styles.text : undefined;

  // Runs on mount and whenever `keepFocused` changes, so a parent can move the focus here later by
  // setting it.
  useEffect(() => {
    setIsFocused(keepFocused);
    if (keepFocused) inputRef.current?.focus();
  }, [keepFocused, inputRef]);

  function handleFocus(event: FocusEvent) {
    setIsFocused(true);
    onFocus?.(event);
  }

  function handleBlur(event: BlurEvent) {
    // Falls back to `keepFocused` and not to false, which is what keeps the focused border and the
    // count after a blur.
    setIsFocused(keepFocused);
    onBlur?.(event);
  }

  // The caller's submit handler runs before the focus moves on. `blurOnSubmit` is false, so the
  // input doesn't give up the focus by itself and `callbackFocus` can hand it straight to the next
  // field.
  function handleSubmit(event: TextInputSubmitEditingEvent) {
    onSubmitEditing?.(event);
    callbackFocus?.(nextToFocus);
  }

  // `others` is spread first so that the props set here win over it. A single line's height is
  // multiplied by `fontScale`, so that enlarged system text isn't cut off. The count needs a
  // truthy `maxLength`, so 0 shows none.
  return (
    <View>
      <FieldArea inputRef={inputRef} isEditable={!disabled} onPress={() => inputRef.current?.focus()}>
        <LabelContainer
          error={error}
          focused={isFocused}
          disabled={disabled}
          label={label}
          isTextarea={isTextarea}
          visible={isVisible}
        >
          {prefix && <InputAffix type="prefix" label={prefix} textStyle={affixColor} />}
          <TextInput
            {...others}
            aria-invalid={Boolean(error)}
            aria-label={ariaLabel}
            ref={inputRef}
            value={value}
            onChangeText={onChange}
            onFocus={handleFocus}
            onBlur={handleBlur}
            placeholder={placeholder}
            placeholderTextColor={getColor(ThemedColors.textSecondary, scheme)}
            keyboardAppearance={scheme}
            editable={!disabled}
            maxLength={maxLength}
            autoCapitalize={autoCapitalize}
            keyboardType={keyboardType}
            multiline={isTextarea}
            numberOfLines={isTextarea ? 10 : undefined}
            blurOnSubmit={false}
            onSubmitEditing={isTextarea ? undefined : handleSubmit}
            style={[
              styles.input,
              isTextarea ? styles.textarea : [styles.line, { height: Spacing.L * fontScale }],
              disabled && styles.inactiveText,
            ]}
          />
          {!prefix && postfix && <InputAffix type="postfix" label={postfix} textStyle={affixColor} />}
        </LabelContainer>
      </FieldArea>
      {isVisible && (
        <View style={styles.below}>
          <ErrorText text={error} />
          {charsLeft && isFocused && maxLength ? <CharsLeft text={value} maxLength={maxLength} /> : null}
        </View>
      )}
    </View>
  );
}

/**
 * Shared by the textarea's line height and its minimum height: 10 lines of 21 make 210, in step
 * with `numberOfLines`.
 */
const lineHeight = 21;

const themedStyles = ThemedStyleSheet.create({
  text: { color: ThemedColors.textPrimary },
  input: { ...ThemedFonts.FieldText, flex: 1, minWidth: 0, padding: 0, color: ThemedColors.secondary },
  inactiveText: { color: ThemedColors.textDisabled },
  line: { lineHeight: 16 },
  textarea: { minHeight: 10 * lineHeight, lineHeight, textAlignVertical: 'top' },
  below: { flexDirection: 'row', justifyContent: 'space-between', marginLeft: Spacing.MD },
});
