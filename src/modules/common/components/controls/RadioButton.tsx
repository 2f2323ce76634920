/*
 * Draws a pressable row with a radio mark, an optional component, a label and an optional
 * explanation. It holds no selection: a press hands `value` to `onChange`, and the mark moves only
 * when the parent passes a new `checked`. The enclosing group must therefore keep at most one
 * button checked.
 */
import type { ReactElement } from 'react';
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { hitSlopProps } from '@/platform/hitSlop';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors } from '@/theme/ColorTokens';
import { FontFamily, ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { RadioMark } from './RadioMark';

type Props<Value> = {
  checked?: boolean;
  label?: string;
  /** An explanation below the label. */
  subLabel?: string;
  /**
   * Handed back unchanged on a press, so one handler can serve a whole group.
   */
  value: Value;
  /**
   * Also called when the button is already checked. A press never unchecks it.
   */
  onChange?: (value: Value) => void;
  leftComponent?: ReactElement;
  /**
   * Blocks presses and greys the mark and the texts. A checked button still shows its dot.
   */
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export function RadioButton<Value>({
  checked = false,
  label = '',
  subLabel,
  value,
  onChange,
  leftComponent,
  disabled = false,
  style,
  testID,
}: Props<Value>) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Spoken after the label as part of the accessibility label, in the user's language.
  const state = t(checked ? 'uiMobile:Radiobutton.selected' : 'uiMobile:Radiobutton.notSelected');
  return (
    <Pressable
      testID={testID}
      role="radio"
      aria-checked={checked}
      aria-label={`${label} ${state}`}
      accessibilityHint={subLabel}
      disabled={disabled}
      {...hitSlopProps(10)}
      onPress={() => onChange?.(value)}
      style={[styles.row, Boolean(subLabel) && styles.topAligned, style]}
    >
      <RadioMark checked={checked} disabled={disabled} />
      {leftComponent && <View style={styles.leftComponent}>{leftComponent}</View>}
      <View style={styles.texts}>
        <Text style={[styles.label, disabled && styles.disabledLabel]}>{label}</Text>
        {subLabel ? <Text style={[styles.subLabel, disabled && styles.disabledLabel]}>{subLabel}</Text> : null}
      </View>
    </Pressable>
  );
}

/**
 * The negative margin of `leftComponent` takes SM off the row's MD gap, which brings the component
 * closer to the label. `topAligned` keeps the mark beside the first line when an explanation makes
 * the texts taller.
 */
const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.MD },
  leftComponent: { marginRight: -Spacing.SM },
  topAligned: { alignItems: 'flex-start' },
  texts: { flexShrink: 1, paddingVertical: 1 },
  label: ThemedFonts.P2,
  subLabel: { ...ThemedFonts.P2, fontFamily: FontFamily.Regular, color: ThemedColors.textSecondary },
  disabledLabel: { color: ThemedColors.textDisabled },
});
