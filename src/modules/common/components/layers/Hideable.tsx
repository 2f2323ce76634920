import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** Fills its parent. While hidden, its children keep their state and layout but can't be seen, touched or read out. */
export function Hideable({ isHidden, children }: PropsWithChildren<{ isHidden: boolean }>) {
  return (
    <View collapsable={false} aria-hidden={isHidden} style={[styles.fill, isHidden ? styles.hidden : styles.shown]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: StyleSheet.absoluteFill,
  shown: { pointerEvents: 'box-none' },
  // Also moved out of the way: in browsers, descendants can turn pointer events back on.
  hidden: { opacity: 0, pointerEvents: 'none', transform: [{ translateY: '-200%' }] },
});
