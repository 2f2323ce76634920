import {
  createContext,
  startTransition,
  useCallback,
  useContext,
  useDeferredValue,
  useEffect,
  useRef,
  useState,
} from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** In points per millisecond. Above this speed nobody can read or touch a row. */
const FLING_SPEED = 2;
const SETTLE_DELAY = 200;

export const ListBusyContext = createContext(false);

/**
 * Whether the surrounding list is rendering its first rows or scrolling fast. Rows defer requests and hidden content
 * until it is false.
 */
export const useIsListBusy = (): boolean => useContext(ListBusyContext);

/** Pass `onScroll` to the list and `isBusy` to `ListBusyContext`. */
export function useListBusy(hasRows: boolean) {
  const hadRows = useDeferredValue(hasRows, false);
  const [isFlung, setIsFlung] = useState(false);
  const last = useRef({ offset: 0, time: 0 });
  const settleTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(settleTimer.current), []);

  const onScroll = useCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const now = { offset: nativeEvent.contentOffset.y, time: Date.now() };
    const elapsed = now.time - last.current.time;
    // A busy JS thread receives events in batches, whose timing says nothing about the speed.
    if (elapsed < 8) return;
    const speed = Math.abs(now.offset - last.current.offset) / elapsed;
    last.current = now;
    if (speed < FLING_SPEED) return;
    setIsFlung(true);
    clearTimeout(settleTimer.current);
    settleTimer.current = setTimeout(() => startTransition(() => setIsFlung(false)), SETTLE_DELAY);
  }, []);

  return { isBusy: isFlung || !hadRows, onScroll };
}
