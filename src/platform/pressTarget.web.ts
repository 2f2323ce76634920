/** How far a finger may move within a press, in pixels. */
const TOUCH_SLOP = 10;

/**
 * On phones a press belongs to the view that it began on. A browser sends the click to what is under the pointer at its
 * end: if something has opened or moved since then, the press would be lost, or another control would take it.
 */
export function keepPressTargets(): void {
  let start: PointerEvent | undefined;
  let path: EventTarget[] = [];

  const begin = (event: PointerEvent) => {
    start = event;
    path = event.composedPath();
  };
  const redirect = (event: MouseEvent) => {
    const isPress = start && Math.hypot(event.clientX - start.clientX, event.clientY - start.clientY) <= TOUCH_SLOP;
    start = undefined;
    const target = path.find((element) => element instanceof Element && element.isConnected);
    if (!isPress || !target || target === event.target) return;
    event.preventDefault();
    event.stopImmediatePropagation();
    target.dispatchEvent(new MouseEvent(event.type, event));
  };
  window.addEventListener('pointerdown', begin, { capture: true });
  window.addEventListener('click', redirect, { capture: true });
}
