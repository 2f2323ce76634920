import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { rowHeight, wheelHeight } from './Wheel';

/** Wheels side by side, with a band behind the rows that are chosen. */
export function WheelBox({ children }: { children: ReactNode }) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.box}>
      <View style={styles.band} />
      {children}
    </View>
  );
}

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
