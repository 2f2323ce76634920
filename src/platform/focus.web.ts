import { useEffect, useRef, type RefObject } from 'react';
import type { BlurEvent, FocusEvent, HostInstance } from 'react-native';

const focusable = 'a[href], button, input, select, textarea, [tabindex]';

/** Traps keyboard focus in the view while it is mounted, and restores the previous focus afterwards. */
export function useFocusTrap(view: RefObject<HostInstance | null>): void {
  useEffect(() => {
    let previouslyFocused = document.activeElement;
    // A view that opens on a field's blur mounts before the clicked element has the focus.
    const frame = requestAnimationFrame(() => {
      if (previouslyFocused === document.body) previouslyFocused = document.activeElement;
    });
    const cancelFocus = focusOnceShown(view);
    const onKeyDown = (event: KeyboardEvent) => wrapTabKey(view.current, event);
    document.addEventListener('keydown', onKeyDown);
    return () => {
      cancelAnimationFrame(frame);
      cancelFocus();
      document.removeEventListener('keydown', onKeyDown);
      focus(previouslyFocused);
    };
  }, [view]);
}

/** Focuses the view on mount if `shouldFocus` is true then. Later changes are ignored. */
export function useInitialFocus(view: RefObject<HostInstance | null>, shouldFocus: boolean): void {
  const shouldFocusOnMount = useRef(shouldFocus);
  useEffect(() => (shouldFocusOnMount.current ? focusOnceShown(view) : undefined), [view]);
}

const MAX_FRAMES = 60;

/** Retries every frame, because a view that animates in isn't focusable at first. Returns a function that cancels. */
function focusOnceShown(view: RefObject<unknown>): () => void {
  let framesLeft = MAX_FRAMES;
  let frame = requestAnimationFrame(function attempt() {
    const element = view.current;
    const hasFocus = () => element instanceof HTMLElement && element.contains(document.activeElement);
    if (!hasFocus()) focus(element);
    if (!hasFocus() && (framesLeft -= 1) > 0) frame = requestAnimationFrame(attempt);
  });
  return () => cancelAnimationFrame(frame);
}

/** Wraps Tab around at the view's first and last element. Does nothing if the focus is in another view above it. */
function wrapTabKey(view: unknown, event: KeyboardEvent): void {
  if (event.key !== 'Tab' || event.defaultPrevented || !(view instanceof HTMLElement)) return;
  const focused = document.activeElement;
  // The focus falls back to the body when the focused element is removed.
  const isLost = focused === document.body;
  if (!isLost && !view.contains(focused)) return;

  const stops = Array.from(view.querySelectorAll<HTMLElement>(focusable)).filter(isTabbable);
  const [leaving, entering] = event.shiftKey ? [stops[0], stops.at(-1)] : [stops.at(-1), stops[0]];
  const isAtEnd = focused === leaving || (event.shiftKey && focused === view);
  if (!isLost && !isAtEnd && stops.length > 0) return;
  event.preventDefault();
  focus(entering);
}

const isTabbable = (element: HTMLElement): boolean =>
  element.tabIndex >= 0 && !element.matches(':disabled') && element.getClientRects().length > 0;

function focus(element: unknown): void {
  if (element instanceof HTMLElement) element.focus({ preventScroll: true });
}

/** A field also loses the focus to a button that is pressed. */
export function hasLeftField({ nativeEvent }: BlurEvent): boolean {
  const next = 'relatedTarget' in nativeEvent ? nativeEvent.relatedTarget : null;
  const isButton = next instanceof HTMLElement && next.matches('button, [role="button"], [role="link"]');
  return !isButton;
}

/** False for a click, and when a sheet that was opened by one gives the focus back. */
export const isKeyboardFocus = ({ target }: FocusEvent): boolean =>
  target instanceof HTMLElement && target.matches(':focus-visible');
