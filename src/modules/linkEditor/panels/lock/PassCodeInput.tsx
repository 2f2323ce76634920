import { useImperativeHandle, useRef, type Ref } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useInput } from '@/modules/common';
import { TextInput } from '@/platform/TextInput';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors } from '@/theme/ColorTokens';
import { FontFamily, FontSize } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = {
  /** One digit per box; an empty string for an empty box. */
  codes: readonly string[];
  setCodes: (codes: string[]) => void;
  /** Called when the focus leaves the code, not when it moves between the boxes. */
  onBlur: () => void;
};

type Focusable = { focus: () => void };

export function PassCodeInput({ codes, setCodes, onBlur }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const boxes = useRef<(Focusable | null)[]>([]);
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);

  function enter(index: number, text: string) {
    if (!/^\d?$/.test(text)) return;
    setCodes(codes.map((digit, at) => (at === index ? text : digit)));
    if (text !== '') boxes.current[index + 1]?.focus();
  }

  return (
    <View style={styles.row}>
      {codes.map((digit, index) => (
        <DigitBox
          key={index}
          ref={(box) => void (boxes.current[index] = box)}
          testID={`Code Input ${index}`}
          label={t('ConfigPanel:GATED_LINK.lockInput.passcode.digit', { position: index + 1 })}
          digit={digit}
          onChange={(text) => enter(index, text)}
          onFocus={() => clearTimeout(leaving.current)}
          // On phones a blur doesn't tell where the focus goes. If it is another box, its focus event follows at once.
          onBlur={() => (leaving.current = setTimeout(onBlur))}
        />
      ))}
    </View>
  );
}

type BoxProps = {
  ref: Ref<Focusable>;
  testID: string;
  label: string;
  digit: string;
  onChange: (text: string) => void;
  onFocus: () => void;
  onBlur: () => void;
};

function DigitBox({ ref, testID, label, digit, onChange, onFocus, onBlur }: BoxProps) {
  const styles = useThemedStyleSheet(themedStyles);
  const scheme = useColorScheme();
  const { inputRef, borderStyle, handleOnFocus, handleOnBlur, onPress } = useInput(false, onBlur);
  useImperativeHandle(ref, () => ({ focus: onPress }), [onPress]);
  return (
    <TextInput
      ref={inputRef}
      testID={testID}
      aria-label={label}
      value={digit}
      onChangeText={onChange}
      // Typing the digit that a box already holds doesn't change its text, but has to move the focus on too.
      onKeyPress={(event) => {
        if (event.nativeEvent.key !== digit) return;
        event.preventDefault();
        onChange(digit);
      }}
      onFocus={() => {
        handleOnFocus();
        onFocus();
      }}
      onBlur={handleOnBlur}
      maxLength={1}
      // A full box takes no further character, so typing has to replace its digit.
      selectTextOnFocus
      keyboardType="number-pad"
      keyboardAppearance={scheme}
      returnKeyType="done"
      autoCorrect={false}
      placeholder="0"
      placeholderTextColor={getColor(ThemedColors.textDisabled, scheme)}
      style={[styles.box, borderStyle]}
    />
  );
}

const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.SM },
  box: {
    flex: 1,
    minWidth: 0,
    minHeight: 56,
    padding: 0,
    borderRadius: BorderRadiuses.SM,
    backgroundColor: ThemedColors.formFieldsDefault,
    color: ThemedColors.textPrimary,
    fontFamily: FontFamily.SemiBold,
    fontSize: FontSize.Large,
    textAlign: 'center',
  },
});
