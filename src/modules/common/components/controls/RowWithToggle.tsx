/*
 * Lays out a setting's text on the left and its switch on the right. The parent owns `checked` and
 * has to update it from `onPress`.
 */
import { Text, View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Switch } from './Switch';

type Props = {
  text: string;
  checked: boolean;
  /**
   * Receives the state the switch was moved to, not the current one. Only the switch responds, not
   * the text.
   */
  onPress: (checked: boolean) => void;
  id?: string;
  accessibilityHint?: string;
};

export function RowWithToggle({ text, checked, onPress, id, accessibilityHint }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.row}>
      <Text style={styles.text}>{text}</Text>
      <Switch
        testID={id}
        value={checked}
        onValueChange={onPress}
        aria-label={text}
        accessibilityHint={accessibilityHint}
      />
    </View>
  );
}

/**
 * The text shrinks and wraps when it is long, so the switch keeps its place at the right end.
 */
const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  text: { ...ThemedFonts.SubH2, color: ThemedColors.textPrimary, flexShrink: 1, marginRight: Spacing.SM },
});
