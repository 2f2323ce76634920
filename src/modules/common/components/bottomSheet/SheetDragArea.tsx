import { useBottomSheetGestureHandlers } from '@gorhom/bottom-sheet';
import { useMemo, type PropsWithChildren } from 'react';
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { scheduleOnRN } from 'react-native-worklets';
import { dropClickAfterGesture } from '@/platform/clickAfterGesture';

/** Moves the sheet like its handle does. For a title or a footer in a sheet that `dragsByHandleOnly`. */
export function SheetDragArea({ children }: PropsWithChildren) {
  const { handlePanGestureHandler: handlers } = useBottomSheetGestureHandlers();
  const gesture = useMemo(
    () =>
      Gesture.Pan()
        // Less than the 8 points after which the sheet takes a drag for one on its content.
        .activeOffsetY([-6, 6])
        .failOffsetX([-16, 16])
        .shouldCancelWhenOutside(false)
        .runOnJS(false)
        .onStart((event) => {
          'worklet';
          // The release must not press the tab that the drag began on.
          scheduleOnRN(dropClickAfterGesture);
          handlers.handleOnStart(event);
        })
        .onChange(handlers.handleOnChange)
        .onEnd(handlers.handleOnEnd)
        .onFinalize(handlers.handleOnFinalize),
    [handlers],
  );
  return (
    <GestureDetector gesture={gesture}>
      <View collapsable={false}>{children}</View>
    </GestureDetector>
  );
}
