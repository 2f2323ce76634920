/*
 * Draws a row of picker wheels over a rounded band that marks the selected row. The band comes
 * before the children, so the wheels paint on top of it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { rowHeight, wheelHeight } from './Wheel';

/** Lays wheels out side by side, with a highlight behind the selected row. */
export function WheelBox({ children }: { children: ReactNode }) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.box}>
      <View style={styles.band} />
      {children}
    </View>
  );
}

/**
 * The band is centered by wheelHeight and rowHeight alone, so vertical padding on the box would
 * shift the wheels but not the band.
 */
const themedStyles = ThemedStyleSheet.create({
  box: {
    flexDirection: 'row',
    justifyContent: 'center',
    width: '100%',
    paddingHorizontal: Spacing.MD,
    backgroundColor: ThemedColors.container,
  },
  band: {
    position: 'absolute',
    left: Spacing.MD,
    right: Spacing.MD,
    top: (wheelHeight - rowHeight) / 2,
    height: rowHeight,
    borderRadius: BorderRadiuses.SSM,
    backgroundColor: ThemedColors.formFieldsDefault,
  },
});
