/**
 * Call it when a gesture begins. A browser takes the end of a drag for a click on what was touched first, which may be a
 * button. A finger that moved makes no click, so the wait for one ends with the next touch.
 */
export function dropClickAfterGesture(): void {
  const nextTouch = new AbortController();
  const drop = (event: MouseEvent) => event.stopPropagation();
  window.addEventListener('click', drop, { capture: true, once: true, signal: nextTouch.signal });
  window.addEventListener('pointerdown', () => nextTouch.abort(), { capture: true, once: true });
}
