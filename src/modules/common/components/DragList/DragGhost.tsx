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
  sideSpacing: number;
  spaceAbove: number;
  isCollection: boolean;
  children: ReactNode;
};

/** The row in the user's hand. It follows the finger whatever the rest of the app is doing. */
export function DragGhost({ top, sideSpacing, spaceAbove, isCollection, children }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const isStill = useReducedMotion();
  const follow = useAnimatedStyle(() => ({ transform: [{ translateY: top.value }] }));
  return (
    <Animated.View testID="lifted-row" pointerEvents="none" style={[styles.layer, follow]}>
      <Animated.View
        style={[
          styles.row,
          isCollection && styles.collection,
          !isStill && lifting,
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
  animationName: { from: { transform: [{ scale: 1 }] }, to: { transform: [{ scale: 1.03 }] } },
  animationDuration: 160,
  animationFillMode: 'forwards',
} as const;

const themedStyles = ThemedStyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  row: { borderRadius: BorderRadiuses.MML, ...Shadows.Light },
  collection: collectionBox,
  // In the dark no shadow tells it from the rows under it.
  edge: {
    position: 'absolute',
    inset: 0,
    borderWidth: 1,
    borderRadius: BorderRadiuses.MML,
    borderColor: ThemedColors.sectionDefaultBorder,
  },
  collectionEdge: { borderRadius: collectionBox.borderRadius },
});
