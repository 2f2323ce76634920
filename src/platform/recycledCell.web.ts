import { useLayoutEffect, type RefObject } from 'react';

/** For the cell of a list that gives its cells to other rows, and never moves them in the document. */
export function useRecycledCell(cell: RefObject<unknown>, rowKey: string | undefined, index: number): void {
  // The Tab key would else jump about, and leave rows out.
  useLayoutEffect(() => {
    if (!(cell.current instanceof HTMLElement)) return;
    cell.current.style.setProperty('reading-order', `${index}`);
    cell.current.parentElement?.style.setProperty('reading-flow', 'source-order');
  }, [cell, index]);

  // The next key would else work on another row than the one that the user chose.
  useLayoutEffect(() => {
    const focused = document.activeElement;
    if (cell.current instanceof HTMLElement && focused instanceof HTMLElement && cell.current.contains(focused)) {
      focused.blur();
    }
  }, [cell, rowKey]);
}
