import { createContext, useContext, useEffect, useState, type ComponentRef, type RefObject } from 'react';
import type { View, ViewProps, ViewStyle } from 'react-native';
import Animated, { cubicBezier, useReducedMotion } from 'react-native-reanimated';
import { useReusedCell } from '@/platform/reusedCell';
import { nextPlace, type RowPlace } from './rowPlace';

type Rows = { keyAt: (index: number) => string | undefined; holdsStill: boolean };

export const GlidingContext = createContext<Rows>({ keyAt: () => undefined, holdsStill: true });

type Props = Omit<ViewProps, 'style'> & {
  index: number;
  style: ViewStyle & { top: number };
  ref: RefObject<ComponentRef<typeof View> | null>;
};

const duration = 380;
const springy = cubicBezier(0.25, 1.12, 0.4, 1);

/** A row's place in a list. When rows come or go before it, it glides to its new one. */
export function GlidingCell({ index, style, ...view }: Props) {
  const { keyAt, holdsStill } = useContext(GlidingContext);
  const isStill = useReducedMotion() || holdsStill;
  const now = { key: keyAt(index), index, top: style.top };
  const [known, setKnown] = useState<RowPlace>(now);
  const place = nextPlace(known, now, isStill);
  if (place !== known) setKnown(place);
  useReusedCell(view.ref, now.key, index);

  const { comesFrom, top } = place;
  useEffect(() => {
    if (comesFrom === undefined) return;
    const arrival = setTimeout(() => setKnown((arrived) => ({ ...arrived, comesFrom: undefined })), duration);
    return () => clearTimeout(arrival);
  }, [comesFrom]);

  return <Animated.View {...view} style={comesFrom === undefined ? style : [style, glide(comesFrom - top)]} />;
}

const glide = (offset: number) => ({
  animationName: { from: { transform: [{ translateY: offset }] }, to: { transform: [{ translateY: 0 }] } },
  animationDuration: duration,
  animationTimingFunction: springy,
});
