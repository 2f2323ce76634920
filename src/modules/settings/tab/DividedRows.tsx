/*
 * Puts thin lines between its children, so that the rows themselves needn't know their position.
 */
import { Children, type PropsWithChildren } from 'react';
import { View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** Rows with a line between every two. */
export function DividedRows({ children }: PropsWithChildren) {
  const styles = useThemedStyleSheet(themedStyles);
  // `toArray` drops null and false children, so they get no line. Three rows become row, line,
  // row, line, row. A component that renders nothing still counts as a row.
  return Children.toArray(children).flatMap((row, index) =>
    index === 0 ? [row] : [<View key={`above ${index}`} style={styles.divider} />, row],
  );
}

const themedStyles = ThemedStyleSheet.create({
  divider: { height: 1, marginHorizontal: Spacing.MD, backgroundColor: ThemedColors.divider },
});
