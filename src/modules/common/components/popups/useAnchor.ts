import { useRef, useState, type ComponentRef, type RefObject } from 'react';
import type { View } from 'react-native';

export type Rect = { x: number; y: number; width: number; height: number };
export type ViewRef = RefObject<ComponentRef<typeof View> | null>;

/** Where a view stands on the screen. Nothing for a view that isn't laid out. */
export function measure(view: ViewRef, tell: (rect: Rect) => void): void {
  view.current?.measureInWindow((x, y, width, height) => {
    if (width && height) tell({ x, y, width, height });
  });
}

/** A view that something pops up beside, and where it stood when that happened. */
export function useAnchor() {
  const ref: ViewRef = useRef(null);
  const [anchor, setAnchor] = useState<Rect>();
  return { ref, anchor, raise: () => measure(ref, setAnchor), lower: () => setAnchor(undefined) };
}
