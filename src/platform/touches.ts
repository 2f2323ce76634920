import { AppState } from 'react-native';
import { arePressesHeld } from './pressHold';
import { waitWhileOpen } from './waitWhileOpen';

/** A user who is about to press again has seen the screen as it was up to this many milliseconds ago. */
const REST_MS = 1000;

let lastTouch = Number.NEGATIVE_INFINITY;
let isSwipe = false;
let isDropped = false;

/** For drags and scrolls. Phones report their touches only until they begin. */
export const noteTouch = (): void => {
  lastTouch = performance.now();
};

/** For the view that contains the whole app. Mouse presses only reach the first of these. */
export const touchObserver = {
  onStartShouldSetResponderCapture() {
    noteTouch();
    isSwipe = false;
    isDropped = arePressesHeld();
    // To claim the touch would drop it too, but phones scroll nothing inside a view that has claimed one.
    return false;
  },
  onTouchMove: noteTouch,
  // After the press, if it was one.
  onTouchEnd() {
    noteTouch();
    isDropped = false;
  },
  onTouchCancel() {
    isSwipe = true;
    isDropped = false;
  },
};

/** Whether the touch that is ending now began while presses were held. */
export const isTouchDropped = (): boolean => isDropped;

/** Whether the system has made a gesture of its own of the last touch, such as the swipe that closes a screen. */
export const wasSwipe = (): boolean => isSwipe;

/**
 * Resolves once nobody has touched the screen for a moment, for a change that would move things under a finger. In the
 * background it doesn't wait: Android stops timers there, and something that the user has saved may depend on it.
 */
export async function untilUntouched(): Promise<void> {
  for (;;) {
    const remaining = lastTouch + REST_MS - performance.now();
    if (remaining <= 0 || AppState.currentState === 'background') return;
    await waitWhileOpen(remaining);
  }
}
