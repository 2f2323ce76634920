import { createContext, useContext } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import type { Direction } from './dragRules';
import type { DragStore } from './dragStore';

type DragContextValue = {
  store: DragStore;
  /** Set by a `DragGrip`, so that the list's gesture starts without a long press. */
  isGripTouched: SharedValue<boolean>;
  step: (key: string, direction: Direction) => void;
};

export const DragContext = createContext<DragContextValue | null>(null);

/** The row around a grip. Null inside the ghost. */
export const DragRowContext = createContext<{ key: string; position: string } | null>(null);

export function useDragContext(): DragContextValue {
  const context = useContext(DragContext);
  if (!context) throw new Error('Draggable rows must be rendered inside a DragList');
  return context;
}
