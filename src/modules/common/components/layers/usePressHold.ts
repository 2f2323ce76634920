import { NavigationContext } from '@react-navigation/native';
import { use, useLayoutEffect, useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { holdPresses } from '@/platform/pressHold';

/** Holds presses when the component appears and when it goes. */
export const usePressHold = (): void =>
  useLayoutEffect(() => {
    holdPresses();
    return holdPresses;
  }, []);

/** Holds presses when what is under the finger is replaced or moves. `shown` is what tells, such as the number of rows. */
export function usePressHoldOnChange(shown: unknown): void {
  const hold = useHoldIfVisible();
  const previous = useRef(shown);
  useLayoutEffect(() => {
    if (previous.current !== shown) hold();
    previous.current = shown;
  });
}

/** Returns the `onLayout` of a view above others: they move when its height changes. */
export function usePressHoldOnResize() {
  const hold = useHoldIfVisible();
  const height = useRef<number>(undefined);
  return ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (height.current !== undefined && height.current !== layout.height) hold();
    height.current = layout.height;
  };
}

/** What changes on a screen behind another one, or in another tab, is under no finger. */
export function useHoldIfVisible(): () => void {
  const navigation = use(NavigationContext);
  return () => {
    if (navigation?.isFocused() !== false) holdPresses();
  };
}
