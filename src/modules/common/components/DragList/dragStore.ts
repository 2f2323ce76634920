import { createStore, type StoreApi } from 'zustand';

type Lifted = { key: string; index: number; height: number };

export type DragState = {
  /** The row being dragged. */
  lifted: Lifted | null;
  /** The gap that it would be dropped into. */
  gap: number;
  rowCount: number;
  /** What screen readers say of each collection member's place, by its key. */
  memberPositions: ReadonlyMap<string, string>;
};

export type DragStore = StoreApi<DragState>;

export const createDragStore = (): DragStore =>
  createStore(() => ({ lifted: null, gap: 0, rowCount: 0, memberPositions: new Map() }));

/** How far a row moves aside to open the gap, in points. */
export function shiftOf({ lifted, gap }: DragState, index: number): number {
  if (!lifted || index === lifted.index) return 0;
  if (index > lifted.index && index < gap) return -lifted.height;
  if (index < lifted.index && index >= gap) return lifted.height;
  return 0;
}

/** A neighbouring row renders the gap, because the lifted row may have been scrolled away and recycled. */
export function gapBeside({ lifted, gap, rowCount }: DragState, index: number): 'above' | 'below' | 'here' | null {
  if (!lifted) return null;
  if (gap === lifted.index) return index === gap ? 'here' : null;
  if (index === gap) return 'above';
  return gap === rowCount && index === rowCount - 1 ? 'below' : null;
}
