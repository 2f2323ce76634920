import type { ReactNode } from 'react';
import { Text, View, type BlurEvent, type TextInputProps } from 'react-native';
import { TextInput } from '@/platform/TextInput';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors } from '@/theme/ColorTokens';
import { FontSize, ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Icon } from '../../icons/Icon';
import { ActivityIndicator } from '../ActivityIndicator';
import { ErrorWrapper } from './ErrorWrapper';
import { FieldIndicator, FieldSurface, type FieldBackground } from './FieldSurface';
import { useInput } from './useInput';

type PassedOn = Pick<
  TextInputProps,
  | 'onEndEditing'
  | 'onSubmitEditing'
  | 'autoCapitalize'
  | 'keyboardType'
  | 'autoComplete'
  | 'textContentType'
  | 'returnKeyType'
  | 'placeholder'
  | 'autoCorrect'
  | 'autoFocus'
>;

type Props = PassedOn & {
  label?: string;
  value?: string;
  onChange?: (text: string) => void;
  onBlur?: (event: BlurEvent) => void;
  isInvalid?: boolean;
  invalidMessage?: string;
  invalidMessageComponent?: ReactNode;
  accessibilityLabel?: string;
  isLoading?: boolean;
  isEditable?: boolean;
  hasTick?: boolean;
  /** Shows while the label fills the field. */
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  type?: FieldBackground;
};

/** The common field of the app: one line, whose label makes room for the text. */
export function FloatingInput({
  label,
  value = '',
  onChange,
  onBlur,
  isInvalid = false,
  invalidMessage = '',
  invalidMessageComponent,
  accessibilityLabel = '',
  isLoading = false,
  isEditable = true,
  hasTick = false,
  leftIcon,
  rightIcon,
  type = 'default',
  placeholder = '',
  autoCapitalize = 'sentences',
  autoComplete = 'off',
  autoCorrect = false,
  returnKeyType = 'done',
  ...passedOn
}: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const scheme = useColorScheme();
  const { inputRef, isFocused, borderStyle, handleOnFocus, handleOnBlur, onPress } = useInput(isInvalid, onBlur);
  const isRaised = (isFocused && isEditable) || value !== '' || placeholder !== '';
  const hasMarkAtEnd = isLoading || hasTick || Boolean(rightIcon);

  return (
    <ErrorWrapper
      isInvalid={isInvalid}
      invalidMessage={invalidMessage}
      invalidMessageComponent={invalidMessageComponent}
    >
      <FieldSurface
        type={type}
        isEditable={isEditable}
        borderStyle={borderStyle}
        inputRef={inputRef}
        onPress={onPress}
        style={styles.field}
      >
        <View style={[styles.column, hasMarkAtEnd && styles.beforeMark]}>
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
            {...passedOn}
            ref={inputRef}
            value={value}
            onChangeText={onChange}
            onFocus={handleOnFocus}
            onBlur={handleOnBlur}
            editable={isEditable}
            placeholder={placeholder}
            placeholderTextColor={getColor(ThemedColors.textSecondary, scheme)}
            keyboardAppearance={scheme}
            autoCapitalize={autoCapitalize}
            autoComplete={autoComplete}
            autoCorrect={autoCorrect}
            returnKeyType={returnKeyType}
            aria-invalid={isInvalid}
            aria-label={accessibilityLabel || label}
            testID={`FloatingInput_${label}_TextInput`}
            style={[styles.input, !isRaised && styles.loweredInput, !isEditable && styles.inactiveText]}
          />
        </View>
        {(isLoading || hasTick) && (
          <FieldIndicator>
            {isLoading ? (
              <ActivityIndicator size="small" />
            ) : (
              <Icon name="check" size={16} strokeWidth={3} color={ThemedColors.success} />
            )}
          </FieldIndicator>
        )}
        {rightIcon && <View style={styles.rightIcon}>{rightIcon}</View>}
      </FieldSurface>
    </ErrorWrapper>
  );
}

const themedStyles = ThemedStyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'center', height: 48, paddingHorizontal: Spacing.MD - 1 },
  column: { flex: 1, justifyContent: 'center', height: '100%' },
  beforeMark: { marginRight: Spacing.LG },
  labelLine: { flexDirection: 'row', alignItems: 'center' },
  leftIcon: { marginRight: Spacing.SM },
  label: { ...ThemedFonts.FieldText, flexShrink: 1, lineHeight: 18, color: ThemedColors.textSecondary },
  raisedLabel: { fontSize: FontSize.ExtraSmall, lineHeight: 16 },
  input: { ...ThemedFonts.FieldText, height: 18, lineHeight: 18, padding: 0 },
  // Lowered, it is empty and lies over the label. Hidden, the Tab key and screen readers wouldn't find it.
  loweredInput: { position: 'absolute', left: 0, right: 0 },
  inactiveText: { color: ThemedColors.textDisabled },
  rightIcon: { position: 'absolute', right: Spacing.SM },
});
