/**
 * Call it when a gesture begins. Browsers fire a click at the end of a mouse drag, which may press a button. A touch
 * drag fires none, so the listener is removed at the next `pointerdown`.
 */
export function dropClickAfterGesture(): void {
  const nextTouch = new AbortController();
  const drop = (event: MouseEvent) => event.stopPropagation();
  window.addEventListener('click', drop, { capture: true, once: true, signal: nextTouch.signal });
  window.addEventListener('pointerdown', () => nextTouch.abort(), { capture: true, once: true });
}
