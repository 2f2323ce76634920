import type { PropsWithChildren } from 'react';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

export type SceneProps = {
  /** How far the scene has come, from 0 to 1. */
  progress: SharedValue<number>;
};

type Props = PropsWithChildren<{
  progress: SharedValue<number>;
  /** Where it ends up on the scene's square of 320. */
  x: number;
  y: number;
  /** When it sets off, as a part of the whole. */
  start: number;
  /** Where it comes from, seen from its place. */
  from?: { x?: number; y?: number; scale?: number; turn?: number };
  /** Goes on moving a little once it is there. */
  floats?: boolean;
}>;

const travel = 0.16;

/** A part of a scene that comes flying and stays. */
export function Piece({ progress, x, y, start, from = {}, floats = false, children }: Props) {
  const { x: fromX = 0, y: fromY = 0, scale: fromScale = 1, turn = 0 } = from;
  const motion = useAnimatedStyle(() => {
    const way = Math.min(1, Math.max(0, (progress.value - start) / travel));
    const back = way - 1;
    // Overshoots its place a little and settles.
    const arrived = 1 + 2.2 * back ** 3 + 1.2 * back ** 2;
    const left = 1 - arrived;
    const bob = floats ? Math.sin(progress.value * 14 + start * 20) * 4 : 0;
    return {
      opacity: Math.min(1, way * 4),
      transform: [
        { translateX: fromX * left },
        { translateY: fromY * left + bob },
        { scale: fromScale + (1 - fromScale) * arrived },
        { rotate: `${turn * left}deg` },
      ],
    };
  });
  return <Animated.View style={[{ position: 'absolute', left: x, top: y }, motion]}>{children}</Animated.View>;
}
