import { createContext, useContext, useState, type ReactNode } from 'react';
import Animated, { FadeInUp } from 'react-native-reanimated';

/** Returns whether the list's entrance animation is still running. */
export const EntranceContext = createContext<() => boolean>(() => false);

/** Lasts until a list has rendered its first screenful. Pass `isRunning` to the context and `end` to the list's `onLoad`. */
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

type RowProps = {
  index: number;
  /** Between two rows, in milliseconds. */
  interval?: number;
  children: ReactNode;
};

/** Staggers in the rows of the first screenful. Later rows render without the animated wrapper. */
export function EnteringRow({ index, interval = 100, children }: RowProps) {
  const isRunning = useContext(EntranceContext);
  const [entering] = useState(() => (isRunning() ? FadeInUp.springify().delay(index * interval) : undefined));
  return entering ? <Animated.View entering={entering}>{children}</Animated.View> : children;
}
