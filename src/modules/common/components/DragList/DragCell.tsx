import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { useStore } from 'zustand';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useDragContext } from './DragContext';
import { gapBeside, shiftOf } from './dragStore';
import { RowFrame, rowSpacing } from './RowFrame';

type Props = {
  index: number;
  /** Whether what lands before this row lands in a collection. */
  isGapInCollection: boolean;
  children: ReactNode;
};

/** A row's place in the list. It moves aside for the row in the user's hand, without drawing its content again. */
export function DragCell({ index, isGapInCollection, children }: Props) {
  const { store } = useDragContext();
  const isStill = useReducedMotion();
  const isDragging = useStore(store, ({ lifted }) => lifted !== null);
  const isLifted = useStore(store, ({ lifted }) => lifted?.index === index);
  const shift = useStore(store, (state) => shiftOf(state, index));
  const gap = useStore(store, (state) => gapBeside(state, index));
  const gapHeight = useStore(store, ({ lifted }) => (gap ? (lifted?.height ?? 0) : 0));
  return (
    // Without the transition a drop shows at once: the rows stand where they moved to already.
    <Animated.View style={[isDragging && !isStill && moving, { transform: [{ translateY: shift }] }]}>
      {gap && (
        <View style={[styles.gap, gapPlaces[gap]]}>
          <Gap isInCollection={isGapInCollection && gap !== 'below'} height={gapHeight} />
        </View>
      )}
      <View style={isLifted && styles.lifted}>{children}</View>
    </Animated.View>
  );
}

function Gap({ isInCollection, height }: { isInCollection: boolean; height: number }) {
  const gapStyles = useThemedStyleSheet(themedStyles);
  return (
    <RowFrame kind={isInCollection ? 'member' : 'item'}>
      <View style={[gapStyles.area, { height: height - rowSpacing }]} />
    </RowFrame>
  );
}

const moving = {
  transitionProperty: 'transform',
  transitionDuration: 180,
  transitionTimingFunction: 'ease-out',
} as const;

const gapPlaces = {
  above: { bottom: '100%' },
  below: { top: '100%' },
  here: { top: 0 },
} as const;

const styles = StyleSheet.create({
  gap: { position: 'absolute', left: 0, right: 0 },
  lifted: { opacity: 0 },
});

const themedStyles = ThemedStyleSheet.create({
  area: {
    borderRadius: BorderRadiuses.MML,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: ThemedColors.foregroundAccent,
    opacity: 0.7,
  },
});
