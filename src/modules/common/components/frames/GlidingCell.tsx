import { createContext, useContext, useEffect, useState, type ComponentRef, type RefObject } from 'react';
import type { View, ViewProps, ViewStyle } from 'react-native';
import Animated, { cubicBezier, useReducedMotion } from 'react-native-reanimated';
import { useRecycledCell } from '@/platform/recycledCell';
import { nextPosition, type RowPosition } from './rowPosition';

type Rows = { keyAt: (index: number) => string | undefined; animatesMoves: boolean };

export const GlidingContext = createContext<Rows>({ keyAt: () => undefined, animatesMoves: false });

type Props = Omit<ViewProps, 'style'> & {
  index: number;
  style: ViewStyle & { top: number };
  ref: RefObject<ComponentRef<typeof View> | null>;
};

const duration = 380;
const springy = cubicBezier(0.25, 1.12, 0.4, 1);

/** A list cell that animates to its new position when rows above it are added or removed. */
export function GlidingCell({ index, style, ...view }: Props) {
  const { keyAt, animatesMoves } = useContext(GlidingContext);
  const animates = !useReducedMotion() && animatesMoves;
  const current = { key: keyAt(index), index, top: style.top };
  const [previous, setPrevious] = useState<RowPosition>(current);
  const position = nextPosition(previous, current, animates);
  if (position !== previous) setPrevious(position);
  useRecycledCell(view.ref, current.key, index);

  const { fromTop, top } = position;
  useEffect(() => {
    if (fromTop === undefined) return;
    const arrival = setTimeout(() => setPrevious((arrived) => ({ ...arrived, fromTop: undefined })), duration);
    return () => clearTimeout(arrival);
  }, [fromTop]);

  return <Animated.View {...view} style={fromTop === undefined ? style : [style, glide(fromTop - top)]} />;
}

const glide = (offset: number) => ({
  animationName: { from: { transform: [{ translateY: offset }] }, to: { transform: [{ translateY: 0 }] } },
  animationDuration: duration,
  animationTimingFunction: springy,
});
