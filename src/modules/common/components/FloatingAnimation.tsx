/*
 * Wraps its children in an animated view that runs a declarative keyframe animation, with the
 * caller's delay merged into it.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';

type Props = {
  children: ReactNode;
  /** Milliseconds before the first movement. */
  delayValue?: number;
  containerStyles?: StyleProp<ViewStyle>;
};

/** Lets its children sink and rise gently, without end. */
export function FloatingAnimation({ children, delayValue = 0, containerStyles }: Props) {
  // With reduced motion the animation styles are left out and the children stay still.
  const reducesMotion = useReducedMotion();
  return (
    <Animated.View style={[!reducesMotion && { ...floating, animationDelay: delayValue }, containerStyles]}>
      {children}
    </Animated.View>
  );
}

/**
 * One way takes 2 seconds and `alternate` plays it backwards next, so a full cycle lasts 4 seconds
 * without a jump.
 */
const floating = {
  animationName: { from: { transform: [{ translateY: 0 }] }, to: { transform: [{ translateY: 5 }] } },
  animationDuration: 2000,
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as const;
