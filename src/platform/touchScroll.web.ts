/** Browsers scroll on touch unless every `touchmove`, from the first, is prevented. Returns a cleanup function. */
export function blockTouchScroll(view: unknown, isBlocked: () => boolean): () => void {
  if (!(view instanceof HTMLElement)) return () => {};
  const onTouchMove = (event: TouchEvent) => {
    if (isBlocked() && event.cancelable) event.preventDefault();
  };
  view.addEventListener('touchmove', onTouchMove, { passive: false });
  return () => view.removeEventListener('touchmove', onTouchMove);
}
