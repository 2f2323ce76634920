import { useMemo } from 'react';
import { measure, useAnimatedRef, useSharedValue, type SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { Dragging } from './createDragging';
import type { DragGestureCallbacks } from './DragContext';

type Options = Pick<Dragging, 'lift' | 'follow' | 'letGo'> & {
  ghostTop: SharedValue<number>;
  grip: SharedValue<number>;
};

/** Ties a gesture to a drag. The row in the hand follows at once, the rest of the list as soon as it can. */
export function useDragGesture({ lift, follow, letGo, ghostTop, grip }: Options) {
  const area = useAnimatedRef();
  const areaTop = useSharedValue(0);
  const touchedAt = useSharedValue(0);
  const gesture = useMemo(
    (): DragGestureCallbacks => ({
      onBegin: ({ absoluteY }) => {
        'worklet';
        touchedAt.value = absoluteY;
      },
      onActivate: () => {
        'worklet';
        const measured = measure(area);
        if (!measured) return;
        areaTop.value = measured.pageY;
        // A quick finger has left the row by now that it touched.
        scheduleOnRN(lift, touchedAt.value - measured.pageY, measured.height);
      },
      onUpdate: ({ absoluteY }) => {
        'worklet';
        const height = absoluteY - areaTop.value;
        ghostTop.value = height - grip.value;
        scheduleOnRN(follow, height);
      },
      onDeactivate: () => {
        'worklet';
        scheduleOnRN(letGo);
      },
    }),
    [area, areaTop, follow, ghostTop, grip, letGo, lift, touchedAt],
  );
  return { area, gesture };
}
