import type { ReactElement } from 'react';
import { Pressable, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { hitSlopProps } from '@/platform/hitSlop';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { RadioMark } from './RadioMark';

type Props<Value> = {
  checked?: boolean;
  label?: string;
  value: Value;
  onChange?: (value: Value) => void;
  leftComponent?: ReactElement;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export function RadioButton<Value>({
  checked = false,
  label = '',
  value,
  onChange,
  leftComponent,
  disabled = false,
  style,
  testID,
}: Props<Value>) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const state = t(checked ? 'uiMobile:Radiobutton.selected' : 'uiMobile:Radiobutton.notSelected');
  return (
    <Pressable
      testID={testID}
      role="radio"
      aria-checked={checked}
      accessibilityLabel={`${label} ${state}`}
      disabled={disabled}
      {...hitSlopProps(10)}
      onPress={() => onChange?.(value)}
      style={[styles.row, style]}
    >
      <RadioMark checked={checked} disabled={disabled} />
      {leftComponent && <View style={styles.leftComponent}>{leftComponent}</View>}
      <Text style={[styles.label, disabled && styles.disabledLabel]}>{label}</Text>
    </Pressable>
  );
}

const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.MD },
  leftComponent: { marginRight: -Spacing.SM },
  label: { ...ThemedFonts.P2, flexShrink: 1, color: ThemedColors.textPrimary },
  disabledLabel: { color: ThemedColors.textDisabled },
});
