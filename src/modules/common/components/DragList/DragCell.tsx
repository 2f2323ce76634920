/*
 * Wraps one row of a draggable list and moves it aside while another row is lifted. Each cell
 * reads its own shift and gap from the shared drag store, so the list needn't pass them down.
 * Beside the drop position the cell also draws a dashed placeholder as high as the lifted row,
 * less the spacing between rows. The lifted row's own cell stays in place but invisible.
 */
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
  /**
   * The row's position in the list, compared with the lifted row's index in the store. It has to
   * follow the current order.
   */
  index: number;
  /** Whether a drop right above this row goes into a collection. */
  isGapInCollection: boolean;
  children: ReactNode;
};

/** Shifts a row to make room for the lifted one, without re-rendering its content. */
export function DragCell({ index, isGapInCollection, children }: Props) {
  const { store } = useDragContext();
  const reducesMotion = useReducedMotion();
  // Each selector returns a plain value, so a cell re-renders only when its own result changes,
  // not on every store update. `children` keeps its identity in such a render, and React skips the
  // row's content.
  const isDragging = useStore(store, ({ lifted }) => lifted !== null);
  const isLifted = useStore(store, ({ lifted }) => lifted?.index === index);
  const shift = useStore(store, (state) => shiftOf(state, index));
  const gap = useStore(store, (state) => gapBeside(state, index));
  // Stays at 0 in cells without a gap, so a change of the lifted height doesn't re-render them.
  const gapHeight = useStore(store, ({ lifted }) => (gap ? (lifted?.height ?? 0) : 0));
  return (
    // No transition after a drop: the rows are already at their new positions.
    <Animated.View style={[isDragging && !reducesMotion && moving, { transform: [{ translateY: shift }] }]}>
      {gap && (
        <View style={[styles.gap, gapPositions[gap]]}>
          <Gap isInCollection={isGapInCollection && gap !== 'below'} height={gapHeight} />
        </View>
      )}
      <View collapsable={false} style={isLifted && styles.lifted}>
        {children}
      </View>
    </Animated.View>
  );
}

/**
 * Uses the same frame as real rows, so the placeholder is set in like a collection member or like
 * a single item. The row spacing is taken off the height: 80 with a spacing of 8 would leave a box
 * of 72.
 */
function Gap({ isInCollection, height }: { isInCollection: boolean; height: number }) {
  const gapStyles = useThemedStyleSheet(themedStyles);
  return (
    <RowFrame kind={isInCollection ? 'member' : 'item'}>
      <View style={[gapStyles.area, { height: height - rowSpacing }]} />
    </RowFrame>
  );
}

/**
 * Applied only during a drag and without reduced motion. Otherwise the shift takes effect at once.
 */
const moving = {
  transitionProperty: 'transform',
  transitionDuration: 180,
  transitionTimingFunction: 'ease-out',
} as const;

/**
 * Percentages refer to the cell, so `above` and `below` lie just outside its edges, while `here`
 * covers the cell from its top. `isGapInCollection` describes a drop above the row, which is why
 * the cell ignores it for `below`.
 */
const gapPositions = {
  above: { bottom: '100%' },
  below: { top: '100%' },
  here: { top: 0 },
} as const;

/**
 * The gap is positioned absolutely and takes no space in the list. The lifted row is made
 * transparent, not removed, so its slot keeps its height and the rows after it don't jump.
 */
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
