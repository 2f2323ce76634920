/** A browser scrolls with the finger unless every one of its moves is refused, from the first one on. */
export function blockTouchScroll(view: unknown, isHeld: () => boolean): () => void {
  if (!(view instanceof HTMLElement)) return () => {};
  const refuse = (event: TouchEvent) => {
    if (isHeld() && event.cancelable) event.preventDefault();
  };
  view.addEventListener('touchmove', refuse, { passive: false });
  return () => view.removeEventListener('touchmove', refuse);
}
