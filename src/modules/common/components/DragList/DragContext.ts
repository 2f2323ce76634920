import { createContext, useContext } from 'react';
import type { Direction } from './dragRules';
import type { DragStore } from './dragStore';

/** The moments of a drag, as a gesture reports them. They run where the gesture does. */
export type DragGestureCallbacks = {
  onBegin: (event: { absoluteY: number }) => void;
  onActivate: (event: { absoluteY: number }) => void;
  onUpdate: (event: { absoluteY: number }) => void;
  onDeactivate: () => void;
};

type DragContextValue = {
  store: DragStore;
  gesture: DragGestureCallbacks;
  step: (key: string, direction: Direction) => void;
};

export const DragContext = createContext<DragContextValue | null>(null);

/** The row around a grip. None around the picture of a row that is on its way. */
export const DragRowContext = createContext<{ key: string; position: string } | null>(null);

export function useDragContext(): DragContextValue {
  const context = useContext(DragContext);
  if (!context) throw new Error('Rows that are dragged stand in a DragList');
  return context;
}
