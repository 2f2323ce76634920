/*
 * Renders a single-line input whose label lies at full size over the empty field and shrinks to a
 * line above the text once there is something to show. The parent owns the text, while `useInput`
 * supplies the focus state, the border and the handlers. From these the component works out
 * whether the label is raised, then nests the input in a pressable background and that in the
 * error wrapper.
 */
import type { ReactNode } from 'react';
import { Text, useWindowDimensions, View, type BlurEvent, type TextInputProps } from 'react-native';
import { TextInput } from '@/platform/TextInput';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors } from '@/theme/ColorTokens';
import { FontSize, ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Icon } from '../../icons/Icon';
import { ActivityIndicator } from '../ActivityIndicator';
import { ErrorWrapper } from './ErrorWrapper';
import { FieldIndicator, FieldBackground, type FieldBackgroundType } from './FieldBackground';
import { useInput } from './useInput';

/**
 * The input props a caller may set. They are spread onto the input first, so the ones the
 * component sets itself, such as `editable` and the focus handlers, can't be overridden by them.
 */
type ForwardedProps = Pick<
  TextInputProps,
  | 'role'
  | 'onEndEditing'
  | 'onSubmitEditing'
  | 'blurOnSubmit'
  | 'autoCapitalize'
  | 'keyboardType'
  | 'autoComplete'
  | 'textContentType'
  | 'returnKeyType'
  | 'placeholder'
  | 'autoCorrect'
  | 'autoFocus'
  | 'secureTextEntry'
>;

type Props = ForwardedProps & {
  /**
   * When undefined, no label line is rendered at all. It is also the accessibility label unless a
   * non-empty `aria-label` is given.
   */
  label?: string;
  value?: string;
  onChange?: (text: string) => void;
  /**
   * Goes through `useInput` rather than straight to the input, which gets the hook's own handler.
   */
  onBlur?: (event: BlurEvent) => void;
  isInvalid?: boolean;
  /**
   * Shown only together with `isInvalid`. A message alone has no effect.
   */
  invalidMessage?: string;
  invalidMessageComponent?: ReactNode;
  'aria-label'?: string;
  /**
   * Takes precedence over the tick and the cross, so a field being checked again shows the spinner
   * even if an earlier result is still set.
   */
  isLoading?: boolean;
  isEditable?: boolean;
  hasTick?: boolean;
  hasCross?: boolean;
  /** Keeps the label of an empty field large until the field is focused, and only then shows the placeholder. */
  hidesPlaceholder?: boolean;
  /** Rendered before the input, such as the fixed part of a URL. For fields without a label. */
  prefix?: ReactNode;
  /** Shown only while the label isn't raised. */
  leftIcon?: ReactNode;
  /**
   * Placed over the right end, independently of the status icon. The two would overlap if used
   * together.
   */
  rightIcon?: ReactNode;
  type?: FieldBackgroundType;
};

/** The app's standard single-line text field, with a floating label. */
export function FloatingInput({
  label,
  value = '',
  onChange,
  onBlur,
  isInvalid = false,
  invalidMessage = '',
  invalidMessageComponent,
  'aria-label': ariaLabel = '',
  isLoading = false,
  isEditable = true,
  hasTick = false,
  hasCross = false,
  hidesPlaceholder = false,
  prefix,
  leftIcon,
  rightIcon,
  type = 'default',
  placeholder = '',
  autoCapitalize = 'sentences',
  autoComplete = 'off',
  autoCorrect = false,
  returnKeyType = 'done',
  ...inputProps
}: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const scheme = useColorScheme();
  const { fontScale } = useWindowDimensions();
  // The same ref must go to the input and to the background, because the background compares it
  // with the target of a press to tell the input from the area around it.
  const { inputRef, isFocused, borderStyle, handleOnFocus, handleOnBlur, onPress } = useInput(isInvalid, onBlur);
  // Has to be worked out before `isRaised`, which depends on the placeholder that is really shown.
  const shownPlaceholder = hidesPlaceholder && !isFocused ? '' : placeholder;
  const isRaised = (isFocused && isEditable) || value !== '' || shownPlaceholder !== '';
  // One indicator serves all three. If both `hasTick` and `hasCross` are set, the tick is shown.
  const hasStatus = isLoading || hasTick || hasCross;
  // Behind a prefix the text often fills the input, and a status that comes and goes would cover its end.
  const hasTrailingIcon = hasStatus || Boolean(rightIcon) || Boolean(prefix);

  return (
    <ErrorWrapper
      isInvalid={isInvalid}
      invalidMessage={invalidMessage}
      invalidMessageComponent={invalidMessageComponent}
    >
      <FieldBackground
        type={type}
        isEditable={isEditable}
        borderStyle={borderStyle}
        inputRef={inputRef}
        onPress={onPress}
        style={styles.field}
      >
        {prefix}
        <View style={[styles.column, hasTrailingIcon && styles.beforeTrailingIcon]}>
          {label !== undefined && (
            <View style={styles.labelLine}>
              {!isRaised && leftIcon && <View style={styles.leftIcon}>{leftIcon}</View>}
              <Text
                numberOfLines={1}
                style={[styles.label, isRaised && styles.raisedLabel, !isEditable && styles.inactiveText]}
              >
                {label}
              </Text>
            </View>
          )}
          <TextInput
            {...inputProps}
            ref={inputRef}
            value={value}
            onChangeText={onChange}
            onFocus={handleOnFocus}
            onBlur={handleOnBlur}
            editable={isEditable}
            placeholder={shownPlaceholder}
            placeholderTextColor={getColor(ThemedColors.textSecondary, scheme)}
            keyboardAppearance={scheme}
            autoCapitalize={autoCapitalize}
            autoComplete={autoComplete}
            autoCorrect={autoCorrect}
            returnKeyType={returnKeyType}
            aria-invalid={isInvalid}
            aria-label={ariaLabel || label}
            testID={`FloatingInput_${label}_TextInput`}
            style={[
              styles.input,
              { height: inputLineHeight * fontScale },
              !isRaised && styles.loweredInput,
              !isEditable && styles.inactiveText,
            ]}
          />
        </View>
        {hasStatus && (
          <FieldIndicator>
            {isLoading ? <ActivityIndicator size="small" /> : <Verdict isAccepted={hasTick} />}
          </FieldIndicator>
        )}
        {rightIcon && <View style={styles.rightIcon}>{rightIcon}</View>}
      </FieldBackground>
    </ErrorWrapper>
  );
}

/**
 * The test IDs tell the two results apart without looking at the icon or its color.
 */
const Verdict = ({ isAccepted }: { isAccepted: boolean }) => (
  <View testID={isAccepted ? 'field-tick' : 'field-cross'}>
    <Icon
      name={isAccepted ? 'check' : 'close'}
      size={16}
      strokeWidth={3}
      color={isAccepted ? ThemedColors.success : ThemedColors.error}
    />
  </View>
);

/**
 * Multiplied by the system's font scale for the input's height: at a scale of 1.5 the input is 27
 * high, so enlarged text isn't cut off. The style sheet uses the same number as the unscaled line
 * height.
 */
const inputLineHeight = 18;

/**
 * The horizontal padding is one less than MD, which adds up to MD with the 1 wide border of a
 * field that can't be edited. At normal text size the raised label and the input take 16 + 18 = 34
 * of the minimum height of 48. The right margin before a trailing icon is needed because those
 * icons are positioned absolutely and would otherwise cover the text.
 */
const themedStyles = ThemedStyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    // Grows with the system's text size.
    minHeight: 48,
    paddingVertical: Spacing.XS,
    paddingHorizontal: Spacing.MD - 1,
  },
  column: { flex: 1, justifyContent: 'center', alignSelf: 'stretch' },
  beforeTrailingIcon: { marginRight: Spacing.LG },
  labelLine: { flexDirection: 'row', alignItems: 'center' },
  leftIcon: { marginRight: Spacing.SM },
  label: { ...ThemedFonts.FieldText, flexShrink: 1, lineHeight: 18, color: ThemedColors.textSecondary },
  raisedLabel: { fontSize: FontSize.ExtraSmall, lineHeight: 16 },
  input: { ...ThemedFonts.FieldText, lineHeight: inputLineHeight, padding: 0 },
  // The empty input overlays the label instead of being hidden, so the Tab key and screen readers still reach it.
  loweredInput: { position: 'absolute', left: 0, right: 0 },
  inactiveText: { color: ThemedColors.textDisabled },
  rightIcon: { position: 'absolute', right: Spacing.SM },
});
