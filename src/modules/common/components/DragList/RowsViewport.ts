/**
 * Where the rows are and how to scroll them, whoever owns the scroll view. Positions are in points below the top that
 * the `DragList` had at the last `measure`, so a finger that rests keeps its position while the rows scroll.
 */
export type RowsViewport = {
  /** Call before a drag or a keyboard move. */
  measure: () => void;
  /** The top of the first row. */
  rowsTop: () => number;
  visibleRange: () => { top: number; bottom: number };
  /** `y` is relative to the first row. */
  layoutOf: (index: number) => { y: number; height: number } | undefined;
  /** Changes by the distance that the rows move, whatever moves them. */
  scrollOffset: () => number;
  scrollBy: (distance: number) => void;
};
