import { useAnimatedStyle, useReducedMotion } from 'react-native-reanimated';
import { useListScrollOffset } from '@/modules/common';

/** Lets a list's header stay in its place, shrink and fade while the list slides over it by `distance`. */
export function useRecedingStyle(distance: number) {
  const scrollOffset = useListScrollOffset();
  const reducesMotion = useReducedMotion();
  return useAnimatedStyle(() => {
    const scrolled = reducesMotion ? 0 : Math.min(Math.max(scrollOffset.get(), 0), distance);
    const progress = scrolled / distance;
    return { opacity: 1 - progress, transform: [{ translateY: scrolled }, { scale: 1 - 0.2 * progress }] };
  });
}
