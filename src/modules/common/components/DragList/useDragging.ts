import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { createDragging, type DragOptions } from './createDragging';

/** One drag at a time for one list, with the list's properties as they are now. */
export function useDragging<Item>(options: DragOptions<Item>) {
  const latest = useRef(options);
  useLayoutEffect(() => {
    latest.current = options;
  });
  const ghostTop = useSharedValue(0);
  const grip = useSharedValue(0);
  const [dragging] = useState(() => createDragging(() => latest.current, ghostTop, grip));
  useEffect(() => dragging.stop, [dragging]);
  return { ...dragging, ghostTop, grip };
}
