/*
 * Makes a list row glide from its old place to its new one when its index changes. The list
 * supplies row keys through `GlidingContext`, and each render compares the cell's remembered
 * position with the current one. A move leaves a `fromTop` in state, which starts the animation
 * and a timer that clears it again. A layout effect separately tells FlashList about the move
 * before it corrects its scroll position.
 */
import { useFlashListContext } from '@shopify/flash-list';
import {
  createContext,
  useContext,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
  type ComponentRef,
  type RefObject,
} from 'react';
import type { View, ViewProps, ViewStyle } from 'react-native';
import Animated, { cubicBezier, useReducedMotion } from 'react-native-reanimated';
import { useRecycledCell } from '@/platform/recycledCell';
import { useHoldIfVisible } from '../layers/usePressHold';
import { nextPosition, type RowPosition } from './rowPosition';

type Rows = {
  keyAt: (index: number) => string | undefined;
  animatesMoves: boolean;
  /** Whether rows have come or gone above this one. */
  isShifted: (index: number) => boolean;
};

/**
 * Without a provider no key is known, so a cell never counts as moved.
 */
const noRows: Rows = { keyAt: () => undefined, animatesMoves: false, isShifted: () => false };
export const GlidingContext = createContext(noRows);

type Props = Omit<ViewProps, 'style'> & {
  index: number;
  style: ViewStyle & { top: number };
  ref: RefObject<ComponentRef<typeof View> | null>;
};

/**
 * Shared by the animation and the timer that ends it, so the two must stay equal.
 */
const duration = 380;
/**
 * The 1.12 carries the curve slightly past 1, so a row overshoots a little before it settles.
 */
const springy = cubicBezier(0.25, 1.12, 0.4, 1);

/**
 * A list cell that animates to its new position when others are added or removed. If that happens above the screen, the list
 * scrolls along instead, and nothing moves.
 */
export function GlidingCell({ index, style, ...view }: Props) {
  const { keyAt, animatesMoves, isShifted } = useContext(GlidingContext);
  const list = useFlashListContext()?.getRef();
  const holdPresses = useHoldIfVisible();
  const reducesMotion = useReducedMotion();
  const current = { key: keyAt(index), index, top: style.top };
  const [previous, setPrevious] = useState<RowPosition>(current);

  // A recycled cell that now shows another key hasn't moved; the same key going from index 1 to 2
  // has.
  const isMoved = (from: RowPosition) => from.key !== undefined && from.key === current.key && from.index !== index;
  const keepsPlace = () =>
    animatesMoves &&
    list &&
    list.getAbsoluteLastScrollOffset() > list.getFirstItemOffset() &&
    isShifted(list.getFirstVisibleIndex());

  const animates = animatesMoves && !reducesMotion && isMoved(previous) && !keepsPlace();
  const position = nextPosition(previous, current, animates);
  // Sets state during render, so `nextPosition` must return `previous` itself when nothing
  // changes, or rendering would never end.
  if (position !== previous) setPrevious(position);

  // FlashList would follow its first visible row wherever that goes. It asks right after this effect.
  const laidOut = useRef(current);
  // Runs after every render, because `laidOut` must hold the last committed position for the next
  // comparison.
  useLayoutEffect(() => {
    if (isMoved(laidOut.current) && !keepsPlace()) {
      list?.prepareForLayoutAnimationRender();
      if (animatesMoves) holdPresses();
    }
    laidOut.current = current;
  });
  useRecycledCell(view.ref, current.key, index);

  const { fromTop, top } = position;
  useEffect(() => {
    if (fromTop === undefined) return;
    const arrival = setTimeout(() => setPrevious((arrived) => ({ ...arrived, fromTop: undefined })), duration);
    return () => clearTimeout(arrival);
  }, [fromTop]);

  return <Animated.View {...view} style={fromTop === undefined ? style : [style, glide(fromTop - top)]} />;
}

/**
 * The row is already laid out at its new top, so it starts displaced: from 100 to 160 the offset
 * is -60, which shrinks to 0.
 */
const glide = (offset: number) => ({
  animationName: { from: { transform: [{ translateY: offset }] }, to: { transform: [{ translateY: 0 }] } },
  animationDuration: duration,
  animationTimingFunction: springy,
});
