import type { HapticStrength } from './haptics';

const milliseconds = { light: 10, medium: 20, heavy: 35 };

/** Browsers on phones can vibrate; the others do nothing. */
export function vibrate(strength: HapticStrength): void {
  if (typeof navigator.vibrate === 'function') navigator.vibrate(milliseconds[strength]);
}
