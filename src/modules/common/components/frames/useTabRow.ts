import { useCallback, useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';
import { holdPresses } from '@/platform/pressHold';

/** A row that moves less than this, in points, leaves the same tab under the finger. */
const LEAST_MOVE = 20;

/**
 * For a horizontal `ScrollView` of tabs that scrolls to the active one: its props, its `width` once it is laid out, and a
 * stable `scrollTo`, which holds presses if it moves the row.
 */
export function useTabRow() {
  const ref = useRef<ScrollViewInstance>(null);
  const offset = useRef(0);
  const width = useRef(0);
  const contentWidth = useRef(0);

  const scrollTo = useCallback((x: number, animated: boolean) => {
    const end = Math.max(0, contentWidth.current - width.current);
    if (Math.abs(Math.min(x, end) - offset.current) >= LEAST_MOVE) holdPresses();
    ref.current?.scrollTo({ x, animated });
  }, []);

  const rowProps = {
    ref,
    horizontal: true,
    role: 'tablist',
    showsHorizontalScrollIndicator: false,
    scrollEventThrottle: 16,
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      width.current = nativeEvent.layout.width;
    },
    onContentSizeChange(newWidth: number) {
      contentWidth.current = newWidth;
    },
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      offset.current = nativeEvent.contentOffset.x;
    },
  } as const;

  return { rowProps, width, scrollTo };
}
