import type { ComponentRef } from 'react';
import type { View } from 'react-native';

/** On phones a drag keeps its list from scrolling without help. */
export function blockTouchScroll(_view: ComponentRef<typeof View>, _isHeld: () => boolean): () => void {
  return () => {};
}
