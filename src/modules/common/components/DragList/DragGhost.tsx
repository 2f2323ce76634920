import type { ReactNode } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, useReducedMotion, type SharedValue } from 'react-native-reanimated';
import { ThemedColors } from '@/theme/ColorTokens';
import { Shadows } from '@/theme/Shadows';
import { BorderRadiuses } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { collectionBox } from './RowFrame';

type Props = {
  top: SharedValue<number>;
  /** Of a surrounding scroll view, now and when the drag began. It moves the list, but must not move the ghost. */
  scrollOffset?: SharedValue<number>;
  startOffset: SharedValue<number>;
  sideSpacing: number;
  spaceAbove: number;
  isCollection: boolean;
  children: ReactNode;
};

/** The copy of the lifted row that follows the finger, on the UI thread. */
export function DragGhost({ top, scrollOffset, startOffset, sideSpacing, spaceAbove, isCollection, children }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const reducesMotion = useReducedMotion();
  const follow = useAnimatedStyle(() => {
    const scrolled = scrollOffset ? scrollOffset.value - startOffset.value : 0;
    return { transform: [{ translateY: top.value + scrolled }] };
  });
  return (
    <Animated.View testID="lifted-row" pointerEvents="none" style={[styles.layer, follow]}>
      <Animated.View
        style={[
          styles.row,
          isCollection && styles.collection,
          !reducesMotion && lifting,
          { marginHorizontal: sideSpacing, marginTop: spaceAbove },
        ]}
      >
        {children}
        <View style={[styles.edge, isCollection && styles.collectionEdge]} />
      </Animated.View>
    </Animated.View>
  );
}

const lifting = {
  animationName: { from: { transform: [{ scale: 1 }] }, to: { transform: [{ scale: 1.05 }] } },
  animationDuration: 160,
  animationFillMode: 'forwards',
} as const;

const themedStyles = ThemedStyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  row: { borderRadius: BorderRadiuses.MML, ...Shadows.Light },
  collection: collectionBox,
  // In dark mode the shadow is invisible, so a border sets it off from the rows below.
  edge: {
    position: 'absolute',
    inset: 0,
    borderWidth: 1,
    borderRadius: BorderRadiuses.MML,
    borderColor: ThemedColors.sectionDefaultBorder,
  },
  collectionEdge: { borderRadius: collectionBox.borderRadius },
});
