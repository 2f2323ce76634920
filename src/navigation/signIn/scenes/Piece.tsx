import type { PropsWithChildren } from 'react';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

export type SceneProps = {
  /** The scene's progress, from 0 to 1. */
  progress: SharedValue<number>;
};

type Props = PropsWithChildren<{
  progress: SharedValue<number>;
  /** Final position in the 320 × 320 scene. */
  x: number;
  y: number;
  /** The scene progress at which the entry animation starts. */
  start: number;
  /** Start offset of the entry animation, relative to the final position. `rotation` is in degrees. */
  from?: { x?: number; y?: number; scale?: number; rotation?: number };
  /** Adds a gentle bobbing motion. */
  floats?: boolean;
}>;

const entryDuration = 0.16;

/** An element of a scene that animates in and stays. */
export function Piece({ progress, x, y, start, from = {}, floats = false, children }: Props) {
  const { x: fromX = 0, y: fromY = 0, scale: fromScale = 1, rotation = 0 } = from;
  const motion = useAnimatedStyle(() => {
    const entryProgress = Math.min(1, Math.max(0, (progress.value - start) / entryDuration));
    const shifted = entryProgress - 1;
    // Ease-out-back: overshoots slightly, then settles.
    const eased = 1 + 2.2 * shifted ** 3 + 1.2 * shifted ** 2;
    const remaining = 1 - eased;
    const bob = floats ? Math.sin(progress.value * 14 + start * 20) * 4 : 0;
    return {
      opacity: Math.min(1, entryProgress * 4),
      transform: [
        { translateX: fromX * remaining },
        { translateY: fromY * remaining + bob },
        { scale: fromScale + (1 - fromScale) * eased },
        { rotate: `${rotation * remaining}deg` },
      ],
    };
  });
  return <Animated.View style={[{ position: 'absolute', left: x, top: y }, motion]}>{children}</Animated.View>;
}
