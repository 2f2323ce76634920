/*
 * Renders a line of text with a check mark in front of it when `isChecked` is set. It only
 * displays the state and doesn't react to presses.
 */
import { Text, View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Icon } from '../icons/Icon';

/** A checklist row. */
export function CheckedText({ text, isChecked }: { text?: string; isChecked?: boolean }) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.row}>
      <View style={styles.icon}>
        {isChecked && <Icon name="check" size={14} strokeWidth={3} color={ThemedColors.primary} />}
      </View>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

/**
 * The icon column has a fixed width and is rendered without a check mark too, so the texts of
 * checked and unchecked rows line up. `flexShrink` lets a long text wrap inside the row.
 */
const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: Spacing.MD },
  icon: { width: 16, alignItems: 'center' },
  text: { ...ThemedFonts.P2, flexShrink: 1, marginLeft: Spacing.SM, color: ThemedColors.textSecondary },
});
