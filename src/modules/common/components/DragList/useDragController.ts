/*
 * Builds one controller per mounted component on two shared values, and disposes of it on unmount.
 */
import { useEffect, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { useLatest } from '@/core/useLatest';
import { createDragController, type DragOptions } from './createDragController';

/** A stable controller that always reads the latest options. */
export function useDragController<Item>(options: DragOptions<Item>) {
  const latest = useLatest(options);
  const ghostTop = useSharedValue(0);
  const grabOffset = useSharedValue(0);
  const [controller] = useState(() => createDragController(() => latest.current, ghostTop, grabOffset));
  useEffect(() => controller.dispose, [controller]);
  // The spread makes a new object on each render, so effects should depend on its single
  // functions, not on the whole result.
  return { ...controller, ghostTop, grabOffset };
}
