/*
 * Draws a short bar as decoration. It handles no touches itself.
 */
import { View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** The bar at the top of a sheet. */
export function DragHandle() {
  const styles = useThemedStyleSheet(themedStyles);
  return <View testID="modal-drag-handle" style={styles.handle} />;
}

/**
 * The view has no height of its own: its bottom border, 5 points thick, is the visible bar.
 */
const themedStyles = ThemedStyleSheet.create({
  handle: {
    width: 50,
    marginTop: Spacing.MD,
    borderBottomWidth: 5,
    borderColor: ThemedColors.border,
    borderRadius: BorderRadiuses.LG,
  },
});
