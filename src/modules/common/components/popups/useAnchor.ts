import { useRef, useState, type ComponentRef, type RefObject } from 'react';
import type { View } from 'react-native';
import { measureInWindow } from '@/platform/measureInWindow';

export type Rect = { x: number; y: number; width: number; height: number };
export type ViewRef = RefObject<ComponentRef<typeof View> | null>;

/** Reports a view's frame in the window. The callback doesn't run for a view that isn't laid out. */
export function measure(view: ViewRef, onMeasured: (rect: Rect) => void): void {
  if (!view.current) return;
  measureInWindow(view.current, (x, y, width, height) => {
    if (width && height) onMeasured({ x, y, width, height });
  });
}

/** The view that a popup is anchored to. `anchor` is its frame at the time of `open`, and undefined while closed. */
export function useAnchor() {
  const ref: ViewRef = useRef(null);
  const [anchor, setAnchor] = useState<Rect>();
  return { ref, anchor, open: () => measure(ref, setAnchor), close: () => setAnchor(undefined) };
}
