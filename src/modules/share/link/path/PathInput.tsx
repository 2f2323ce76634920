import { Text, View } from 'react-native';
import { ActivityIndicator, ErrorWrapper, FieldBackground, FieldIndicator, Icon, useInput } from '@/modules/common';
import { TextInput } from '@/platform/TextInput';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Status = { isLoading: boolean; hasTick: boolean; hasCross: boolean };

type Props = Status & {
  value: string;
  onChange: (text: string) => void;
  /** The fixed part of the URL, shown before the input. */
  prependText: string;
  placeholder: string;
  accessibilityLabel: string;
  isEditable: boolean;
  isInvalid: boolean;
  invalidMessage?: string;
};

export function PathInput({
  value,
  onChange,
  prependText,
  placeholder,
  accessibilityLabel,
  isEditable,
  isInvalid,
  invalidMessage,
  ...status
}: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const scheme = useColorScheme();
  const { inputRef, borderStyle, handleOnFocus, handleOnBlur, onPress } = useInput(isInvalid);
  return (
    <ErrorWrapper isInvalid={isInvalid} invalidMessage={invalidMessage}>
      <FieldBackground type="default" {...{ isEditable, borderStyle, inputRef, onPress }} style={styles.field}>
        <Icon name="link" size={16} color={ThemedColors.iconInactive} />
        <Text numberOfLines={1} ellipsizeMode="head" style={styles.prefix}>
          {prependText}
        </Text>
        <TextInput
          ref={inputRef}
          value={value}
          onChangeText={onChange}
          onFocus={handleOnFocus}
          onBlur={handleOnBlur}
          editable={isEditable}
          placeholder={placeholder}
          placeholderTextColor={getColor(ThemedColors.textDisabled, scheme)}
          keyboardAppearance={scheme}
          autoCapitalize="none"
          autoComplete="off"
          autoCorrect={false}
          returnKeyType="done"
          aria-invalid={isInvalid}
          aria-label={accessibilityLabel}
          style={styles.input}
        />
        <StatusIndicator {...status} />
      </FieldBackground>
    </ErrorWrapper>
  );
}

function StatusIndicator({ isLoading, hasTick, hasCross }: Status) {
  if (!isLoading && !hasTick && !hasCross) return null;
  const [icon, color] = hasTick ? (['check', ThemedColors.success] as const) : (['close', ThemedColors.error] as const);
  return (
    <FieldIndicator>
      {isLoading ? (
        <ActivityIndicator size="small" />
      ) : (
        <View testID={hasTick ? 'path-available' : 'path-unavailable'}>
          <Icon name={icon} size={16} strokeWidth={3} color={color} />
        </View>
      )}
    </FieldIndicator>
  );
}

const themedStyles = ThemedStyleSheet.create({
  // The right padding leaves room for the status indicator.
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    paddingLeft: Spacing.SMD,
    paddingRight: Spacing.LG + Spacing.SM,
  },
  prefix: {
    ...ThemedFonts.FieldText,
    maxWidth: '60%',
    marginLeft: Spacing.SM,
    lineHeight: 18,
    color: ThemedColors.textSecondary,
  },
  input: { ...ThemedFonts.FieldText, flex: 1, minWidth: 0, height: 18, lineHeight: 18, padding: 0 },
});
