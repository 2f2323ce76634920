import { useLayoutEffect, useRef } from 'react';
import { holdPresses } from './pressHold';

/** Holds presses when the component appears and when it goes. */
export const usePressHold = (): void =>
  useLayoutEffect(() => {
    holdPresses();
    return holdPresses;
  }, []);

/** Holds presses when what is under the finger is replaced or moves. `shown` is what tells, such as the number of rows. */
export function usePressHoldOnChange(shown: unknown): void {
  const previous = useRef(shown);
  useLayoutEffect(() => {
    if (previous.current !== shown) holdPresses();
    previous.current = shown;
  }, [shown]);
}
