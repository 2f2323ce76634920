import { useLayoutEffect, type RefObject } from 'react';

/** Fixes keyboard focus in a list that recycles its cells without reordering them in the DOM. */
export function useRecycledCell(cell: RefObject<unknown>, rowKey: string | undefined, index: number): void {
  // Otherwise Tab would follow the DOM order, jumping around and skipping rows.
  useLayoutEffect(() => {
    if (!(cell.current instanceof HTMLElement)) return;
    cell.current.style.setProperty('reading-order', `${index}`);
    cell.current.parentElement?.style.setProperty('reading-flow', 'source-order');
  }, [cell, index]);

  // Blur a recycled cell, or the next key press would act on a row that the user didn't focus.
  useLayoutEffect(() => {
    const focused = document.activeElement;
    if (cell.current instanceof HTMLElement && focused instanceof HTMLElement && cell.current.contains(focused)) {
      focused.blur();
    }
  }, [cell, rowKey]);
}
