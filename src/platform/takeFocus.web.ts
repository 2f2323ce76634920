import { useEffect, type RefObject } from 'react';
import type { HostInstance } from 'react-native';

/** What enters with an animation can't be focused before its first frames. */
const ENTRANCE_BEGINS = 100;

/** Whoever uses the keyboard goes on within the view while it shows, and afterwards where they were. */
export function useTakeFocus(view: RefObject<HostInstance | null>): void {
  useEffect(() => {
    const before = document.activeElement;
    const timer = setTimeout(() => focus(view.current), ENTRANCE_BEGINS);
    return () => {
      clearTimeout(timer);
      focus(before);
    };
  }, [view]);
}

function focus(element: unknown): void {
  if (element instanceof HTMLElement) element.focus({ preventScroll: true });
}
