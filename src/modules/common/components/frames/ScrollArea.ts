import { createContext, useLayoutEffect, useMemo, type RefObject } from 'react';
import type { HostInstance } from 'react-native';
import { useAnimatedRef, useScrollOffset, type SharedValue } from 'react-native-reanimated';

/** The scroll view around a component, for content that has to scroll it: a `DragList` near its edges. */
export type ScrollArea = {
  /** Updated on the UI thread. */
  offset: SharedValue<number>;
  /** The visible part in window coordinates, without what a footer covers. */
  measureViewport: () => { top: number; bottom: number } | undefined;
  scrollBy: (distance: number) => void;
};

export const ScrollAreaContext = createContext<ScrollArea | null>(null);

/** The sheet library's type for its scroll view leaves out the host methods that it has. */
type ScrollViewHandle = Partial<Pick<HostInstance, 'getBoundingClientRect'>> & {
  scrollTo: (options: { y: number; animated: boolean }) => void;
};

type Options = {
  /** Height at the bottom of the scroll view that is covered. */
  bottomInset?: number;
  /** Keep this stable. */
  canScroll?: () => boolean;
};

/** The value for `ScrollAreaContext`. Call it in the component that renders the scroll view. */
export function useScrollArea(
  scrollView: RefObject<ScrollViewHandle | null>,
  { bottomInset = 0, canScroll }: Options = {},
): ScrollArea {
  const animatedRef = useAnimatedRef<ScrollViewHandle>();
  useLayoutEffect(() => void animatedRef(scrollView.current), [animatedRef, scrollView]);
  const offset = useScrollOffset(animatedRef);

  return useMemo(
    () => ({
      offset,
      measureViewport() {
        const bounds = scrollView.current?.getBoundingClientRect?.();
        return bounds && { top: bounds.top, bottom: bounds.bottom - bottomInset };
      },
      scrollBy(distance) {
        if (canScroll?.() === false) return;
        scrollView.current?.scrollTo({ y: Math.max(0, offset.get() + distance), animated: false });
      },
    }),
    [offset, scrollView, bottomInset, canScroll],
  );
}
