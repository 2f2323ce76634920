import { AccessibilityInfo } from 'react-native';

/** Longer than the pause in a double tap. */
const HOLD_MS = 400;

let heldUntil = Number.NEGATIVE_INFINITY;
let isScreenReaderOn = false;

const setScreenReader = (isOn: boolean) => {
  isScreenReaderOn = isOn;
};
AccessibilityInfo.addEventListener('screenReaderChanged', setScreenReader);
void AccessibilityInfo.isScreenReaderEnabled().then(setScreenReader);

/**
 * Call it when something opens, begins to close or takes another's place. For a moment, no press counts: the finger that
 * is about to land means what was there before. Keys and screen readers aren't held up.
 */
export function holdPresses(): void {
  heldUntil = performance.now() + HOLD_MS;
}

/** Whether a press that begins now is dropped. `touches.ts` asks it for each touch; native controls have to. */
export const arePressesHeld = (): boolean => !isScreenReaderOn && performance.now() < heldUntil;
