/*
 * Lets Escape call the newest active dismiss handler. Active hooks stack their handlers in one
 * shared array, and two window listeners pass key presses to it, one for text fields and one for
 * everything else.
 */
import { useEffect, useEffectEvent } from 'react';

const handlers: (() => void)[] = [];

export function useDismissKey(onDismiss: () => void, isActive = true): void {
  const dismiss = useEffectEvent(onDismiss);
  useEffect(() => {
    if (!isActive) return;
    const handler = () => dismiss();
    handlers.push(handler);
    return () => void handlers.splice(handlers.indexOf(handler), 1);
  }, [isActive]);
}

function dismissOnEscape(event: KeyboardEvent): void {
  // Escape during text composition belongs to the input method, so it dismisses nothing.
  if (event.key === 'Escape' && !event.defaultPrevented && !event.isComposing) handlers.at(-1)?.();
}

const isInField = ({ target }: KeyboardEvent) => target instanceof HTMLElement && target.matches('input, textarea');

if (typeof window !== 'undefined') {
  window.addEventListener('keydown', (event) => isInField(event) || dismissOnEscape(event));
  // A text field stops the propagation of every key.
  window.addEventListener('keydown', (event) => isInField(event) && dismissOnEscape(event), { capture: true });
}
