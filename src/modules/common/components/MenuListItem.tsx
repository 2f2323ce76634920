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
  /** The current value, shown on the right. */
  description?: string;
  hint?: ReactNode;
  hasBorder?: boolean;
};

/** A menu or settings row. Without `onPress` it is a plain view, so a control inside it stays accessible. */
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
  label: { ...ThemedFonts.P1, flexGrow: 1, flexShrink: 1, minWidth: '20%', marginRight: Spacing.MD },
  description: {
    ...ThemedFonts.P2,
    color: ThemedColors.textSecondary,
    textAlign: 'right',
    maxWidth: 200,
    // Shrinks instead of the label, which would wrap if it lost a fraction of a point.
    flexShrink: 10_000,
    marginRight: Spacing.XS,
  },
});
