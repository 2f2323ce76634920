import { useFlashListContext, type FlashListRef } from '@shopify/flash-list';
import { useEffect } from 'react';
import { useAnimatedRef, useScrollOffset, type SharedValue } from 'react-native-reanimated';

/** How far the `ListFrame` around a component has scrolled, updated on the UI thread. For its header and its rows. */
export function useListScrollOffset(): SharedValue<number> {
  const list = useFlashListContext();
  const animatedRef = useAnimatedRef<FlashListRef<unknown>>();
  // The list's ref is set after the layout effects of its content, and must be known to `useScrollOffset`.
  useEffect(() => void animatedRef(list?.getRef()), [animatedRef, list]);
  return useScrollOffset(animatedRef);
}
