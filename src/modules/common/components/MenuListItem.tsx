import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { PressableHighlight } from './PressableHighlight';

type Props = {
  label?: string;
  onPress?: () => void;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  /** The value that the row leads to, at its right. */
  description?: string;
  hint?: ReactNode;
  hasBorder?: boolean;
};

/** One row of a menu or a settings list. Without an action it is no button, and a control in it stands for itself. */
export function MenuListItem({ label, onPress, leftIcon, rightIcon, description, hint, hasBorder = true }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const Row = onPress ? PressableHighlight : View;
  return (
    <Row testID={label} {...(onPress && { onPress })}>
      <View style={[styles.row, hasBorder && styles.border]}>
        {leftIcon && <View style={styles.leftIcon}>{leftIcon}</View>}
        <Text style={styles.label} adjustsFontSizeToFit minimumFontScale={0.7} numberOfLines={2}>
          {label}
        </Text>
        {description && (
          <Text style={styles.description} numberOfLines={1} ellipsizeMode="tail">
            {description}
          </Text>
        )}
        {hint}
        {rightIcon}
      </View>
    </Row>
  );
}

const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: Spacing.MD },
  border: { borderBottomWidth: 1, borderBottomColor: ThemedColors.border },
  leftIcon: { marginRight: Spacing.MD },
  label: { ...ThemedFonts.P1, flexGrow: 1, flexShrink: 1, minWidth: '30%', marginRight: Spacing.MD },
  description: {
    ...ThemedFonts.P2,
    color: ThemedColors.textSecondary,
    textAlign: 'right',
    maxWidth: 200,
    // Gives way long before the label does.
    flexShrink: 100,
    marginRight: Spacing.XS,
  },
});
