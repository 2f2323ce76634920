import { createContext, useContext, useState, type ReactNode } from 'react';
import Animated, { FadeInUp } from 'react-native-reanimated';

/** Tells a new row whether its list is just appearing. */
export const EntranceContext = createContext<() => boolean>(() => false);

/** The time until a list has drawn its first screenful: give `isRunning` to the context, and `end` to its `onLoad`. */
export function useEntrance() {
  const [entrance] = useState(() => {
    let isRunning = true;
    return {
      isRunning: () => isRunning,
      end: () => {
        isRunning = false;
      },
    };
  });
  return entrance;
}

/** The rows of the first screenful enter one after another. Later ones show at once, and carry nothing for it. */
export function EnteringRow({ index, children }: { index: number; children: ReactNode }) {
  const isRunning = useContext(EntranceContext);
  const [entering] = useState(() => (isRunning() ? FadeInUp.springify().delay(index * 100) : undefined));
  return entering ? <Animated.View entering={entering}>{children}</Animated.View> : children;
}
