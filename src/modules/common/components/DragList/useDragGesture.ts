import { useMemo } from 'react';
import { GestureStateManager, usePanGesture } from 'react-native-gesture-handler';
import { useSharedValue, type SharedValue } from 'react-native-reanimated';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';
import type { ScrollablePanConfig } from '../ScrollablePanConfig';
import type { DragController } from './createDragController';

type Options = Pick<DragController, 'canLift' | 'scrollOffset' | 'lift' | 'moveTo' | 'release'> & {
  ghostTop: SharedValue<number>;
  grabOffset: SharedValue<number>;
};

/** Where the finger came down. `y` is relative to the list. */
type TouchStart = { id: number; handlerTag: number; absoluteX: number; absoluteY: number; y: number };

const longPressDelay = 250;
/** A finger that moves further before the long press is scrolling or swiping. */
const longPressSlop = 10;
const gripSlop = 2;

/**
 * The one gesture behind every drag. It belongs on the list, because a gesture on a row is cancelled when FlashList
 * recycles or unmounts that row.
 *
 * It is activated by hand, and only on a row: an active gesture cancels the presses and scrolling below it, and
 * `activateAfterLongPress` would activate on the header, the footer and the empty state too.
 */
export function useDragGesture({ canLift, scrollOffset, lift, moveTo, release, ghostTop, grabOffset }: Options) {
  const phase = useSharedValue<'idle' | 'pending' | 'dragging'>('idle');
  const start = useSharedValue<TouchStart>({ id: 0, handlerTag: 0, absoluteX: 0, absoluteY: 0, y: 0 });
  const isGripTouched = useSharedValue(false);

  const config = useMemo((): ScrollablePanConfig => {
    const activate = (touchId: number) => {
      'worklet';
      const { id, handlerTag, y } = start.get();
      if (phase.get() !== 'pending' || id !== touchId) return;
      phase.set('dragging');
      GestureStateManager.activate(handlerTag);
      scheduleOnRN(lift, y);
    };

    // On the JS thread, which knows the layout of the rows.
    const awaitLongPress = (touchId: number, y: number) => {
      const offsetAtTouch = scrollOffset();
      setTimeout(() => {
        // When a scroll view takes the touch, iOS only finalizes this gesture once UIKit resets it, which can be late.
        const hasScrolled = Math.abs(scrollOffset() - offsetAtTouch) > longPressSlop;
        if (!hasScrolled && canLift(y)) scheduleOnUI(activate, touchId);
      }, longPressDelay);
    };

    return {
      testID: 'drag-gesture',
      touchAction: 'pan-y',
      manualActivation: true,
      onBegin: ({ handlerTag, absoluteX, absoluteY, y }) => {
        'worklet';
        const id = start.get().id + 1;
        start.set({ id, handlerTag, absoluteX, absoluteY, y });
        phase.set('pending');
        scheduleOnRN(awaitLongPress, id, y);
      },
      onTouchesMove: ({ changedTouches: [touch] }) => {
        'worklet';
        if (!touch || phase.get() !== 'pending') return;
        const { id, handlerTag, absoluteX, absoluteY } = start.get();
        const distance = Math.hypot(touch.absoluteX - absoluteX, touch.absoluteY - absoluteY);
        if (isGripTouched.get() && distance >= gripSlop) {
          activate(id);
        } else if (distance > longPressSlop) {
          phase.set('idle');
          GestureStateManager.fail(handlerTag);
        }
      },
      onUpdate: ({ absoluteY }) => {
        'worklet';
        // Not the event's own `y`, which shifts when a surrounding scroll view moves the list.
        const y = start.get().y + absoluteY - start.get().absoluteY;
        ghostTop.set(y - grabOffset.get());
        scheduleOnRN(moveTo, y);
      },
      // Not `onDeactivate`: iOS reports a manual activation only with the next move, and there may be none.
      onFinalize: () => {
        'worklet';
        if (phase.get() === 'dragging') scheduleOnRN(release);
        phase.set('idle');
        isGripTouched.set(false);
      },
    };
  }, [canLift, scrollOffset, lift, moveTo, release, ghostTop, grabOffset, phase, start, isGripTouched]);

  return { gesture: usePanGesture(config), isGripTouched };
}
