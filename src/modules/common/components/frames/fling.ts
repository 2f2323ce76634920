import { createContext, startTransition, useCallback, useContext, useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Points a millisecond from which on nobody reads a row, let alone touches it. */
const FLYING = 2;
const CALM_AFTER = 200;

export const FlingContext = createContext(false);

/** Whether the list around a row flies by. What is only needed of a row that stays can wait until then. */
export const useIsFlung = (): boolean => useContext(FlingContext);

/** Give `onScroll` to the list, and `isFlung` to the context around it. */
export function useFling() {
  const [isFlung, setIsFlung] = useState(false);
  const last = useRef({ offset: 0, time: 0 });
  const calming = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(calming.current), []);

  const onScroll = useCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const now = { offset: nativeEvent.contentOffset.y, time: Date.now() };
    const elapsed = now.time - last.current.time;
    // Events that a busy phone hands over together say nothing of the speed between them.
    if (elapsed < 8) return;
    const speed = Math.abs(now.offset - last.current.offset) / elapsed;
    last.current = now;
    if (speed < FLYING) return;
    setIsFlung(true);
    clearTimeout(calming.current);
    calming.current = setTimeout(() => startTransition(() => setIsFlung(false)), CALM_AFTER);
  }, []);

  return { isFlung, onScroll };
}
