import {
  ANIMATION_SOURCE,
  ANIMATION_STATUS,
  KEYBOARD_STATUS,
  useBottomSheet,
  useBottomSheetInternal,
} from '@gorhom/bottom-sheet';
import { State } from 'react-native-gesture-handler';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/**
 * Returns the sheet to the snap point it had before the keyboard raised it, unless the user or a new `index` has moved
 * it meanwhile. The library counts the raised position as the highest snap point, and would leave the sheet there.
 */
export function useRestingIndex(initialIndex = 0, onIndexChange?: (index: number) => void): void {
  const {
    animatedAnimationState,
    animatedContentGestureState,
    animatedDetentsState,
    animatedHandleGestureState,
    animatedKeyboardState,
  } = useBottomSheetInternal();
  const { snapToIndex } = useBottomSheet();
  const restingIndex = useSharedValue(initialIndex);
  const isRaised = useSharedValue(false);

  // Read late: the drag that ends may be about to move the sheet.
  const returnToRest = () => snapToIndex(restingIndex.get());

  useAnimatedReaction(
    () => {
      const { status, source, nextPosition } = animatedAnimationState.get();
      const isMoved = source === ANIMATION_SOURCE.GESTURE || source === ANIMATION_SOURCE.USER;
      return {
        destination: status === ANIMATION_STATUS.RUNNING && isMoved ? nextPosition : undefined,
        isKeyboardOpen: animatedKeyboardState.get().status === KEYBOARD_STATUS.SHOWN,
        isDragged: [animatedContentGestureState.get(), animatedHandleGestureState.get()].some(
          (state) => state === State.BEGAN || state === State.ACTIVE,
        ),
      };
    },
    ({ destination, isKeyboardOpen, isDragged }) => {
      if (isKeyboardOpen) isRaised.set(true);
      if (destination !== undefined) {
        const index = animatedDetentsState.get().detents?.indexOf(destination) ?? -1;
        if (index >= 0) restingIndex.set(index);
        // The sheet closes.
        else isRaised.set(false);
      }
      if (!isRaised.get() || isKeyboardOpen || isDragged) return;
      isRaised.set(false);
      scheduleOnRN(returnToRest);
    },
  );

  useAnimatedReaction(
    () => restingIndex.get(),
    (index, previousIndex) => {
      if (onIndexChange && index !== previousIndex) scheduleOnRN(onIndexChange, index);
    },
  );
}
