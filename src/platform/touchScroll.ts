import type { ComponentRef } from 'react';
import type { View } from 'react-native';

/** No-op: on phones an active drag gesture already stops its list from scrolling. */
export function blockTouchScroll(_view: ComponentRef<typeof View>, _isBlocked: () => boolean): () => void {
  return () => {};
}
