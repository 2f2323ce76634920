import { useEffect, useRef, type RefObject } from 'react';
import type { HostInstance } from 'react-native';

const focusable = 'a[href], button, input, select, textarea, [tabindex]';

/** Whoever uses the keyboard goes on within the view while it shows, and afterwards where they were. */
export function useFocusTrap(view: RefObject<HostInstance | null>): void {
  useEffect(() => {
    const before = document.activeElement;
    const giveUp = focusOnceShown(view);
    const turnBack = (event: KeyboardEvent) => turnBackAtTheEnds(view.current, event);
    document.addEventListener('keydown', turnBack);
    return () => {
      giveUp();
      document.removeEventListener('keydown', turnBack);
      focus(before);
    };
  }, [view]);
}

/** Whoever uses the keyboard starts from this one of many, if it is wanted when it appears. */
export function useInitialFocus(view: RefObject<HostInstance | null>, isWanted: boolean): void {
  const isFirst = useRef(isWanted);
  useEffect(() => (isFirst.current ? focusOnceShown(view) : undefined), [view]);
}

const MOST_FRAMES = 60;

/** What enters with an animation can't be focused in its first frames. Gives the function that stops trying. */
function focusOnceShown(view: RefObject<unknown>): () => void {
  let framesLeft = MOST_FRAMES;
  let frame = requestAnimationFrame(function attempt() {
    const element = view.current;
    const hasFocus = () => element instanceof HTMLElement && element.contains(document.activeElement);
    if (!hasFocus()) focus(element);
    if (!hasFocus() && (framesLeft -= 1) > 0) frame = requestAnimationFrame(attempt);
  });
  return () => cancelAnimationFrame(frame);
}

/** The Tab key goes round within the view. Another one above it keeps the key for itself. */
function turnBackAtTheEnds(view: unknown, event: KeyboardEvent): void {
  if (event.key !== 'Tab' || event.defaultPrevented || !(view instanceof HTMLElement)) return;
  const focused = document.activeElement;
  // Nothing has the focus after what had it went away.
  const isLost = focused === document.body;
  if (!isLost && !view.contains(focused)) return;

  const stops = Array.from(view.querySelectorAll<HTMLElement>(focusable)).filter(canBeReached);
  const [leaving, entering] = event.shiftKey ? [stops[0], stops.at(-1)] : [stops.at(-1), stops[0]];
  const isAtEnd = focused === leaving || (event.shiftKey && focused === view);
  if (!isLost && !isAtEnd && stops.length > 0) return;
  event.preventDefault();
  focus(entering);
}

const canBeReached = (element: HTMLElement): boolean =>
  element.tabIndex >= 0 && !element.matches(':disabled') && element.getClientRects().length > 0;

function focus(element: unknown): void {
  if (element instanceof HTMLElement) element.focus({ preventScroll: true });
}
