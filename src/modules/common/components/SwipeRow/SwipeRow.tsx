import { Fragment, useCallback, useLayoutEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useTranslation } from '@/i18n/useTranslation';
import { dropClickAfterGesture } from '@/platform/clickAfterGesture';
import { isKeyboardFocus } from '@/platform/focus';
import { Pressable } from '@/platform/Pressable';
import { holdPresses } from '@/platform/pressHold';
import { useIsListBusy } from '../frames/listBusy';
import type { ScrollablePanConfig } from '../ScrollablePanConfig';
import { unregisterOpenRow, registerOpenRow } from './openRow';

type Props = {
  /** The item's id. When a list recycles the row for another item, it resets to closed. */
  id: string;
  /** A function if a button in the row opens it, for those who don't know that they can swipe. */
  children: ReactNode | ((open: () => void) => ReactNode);
  /** The buttons under the row, at its right. */
  actions: (close: () => void) => ReactNode;
  actionsWidth: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const spring = { damping: 26, stiffness: 260, overshootClamping: true };

/** A row that is swiped left to reveal its buttons. At most one row in the whole app is open. */
export function SwipeRow({ id, children, actions, actionsWidth, style, testID }: Props) {
  const { t } = useTranslation();
  const isListBusy = useIsListBusy();
  const { isOpen, offset, open, close } = useOpenState(id, actionsWidth);

  const start = useSharedValue(0);
  const panConfig: ScrollablePanConfig = {
    touchAction: 'pan-y',
    testID,
    activeOffsetX: [-20, 20],
    failOffsetY: [-12, 12],
    onActivate: () => {
      'worklet';
      start.value = offset.value;
      scheduleOnRN(dropClickAfterGesture);
    },
    onUpdate: ({ translationX }) => {
      'worklet';
      offset.value = Math.min(0, Math.max(-actionsWidth, start.value + translationX));
    },
    onDeactivate: ({ velocityX }) => {
      'worklet';
      const projectedOffset = offset.value + velocityX * 0.1;
      scheduleOnRN(projectedOffset < -actionsWidth / 2 ? open : close);
    },
  };
  const pan = usePanGesture(panConfig);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: offset.value }] }));
  // Hidden while closed, or the buttons' colours would bleed around the row's rounded corners.
  const reveal = useAnimatedStyle(() => ({ opacity: offset.value < 0 ? 1 : 0 }));

  return (
    <View style={[styles.row, style]}>
      <GestureDetector gesture={pan}>
        <Animated.View style={[styles.front, slide]}>
          {typeof children === 'function' ? children(byPress(open)) : children}
          {isOpen && (
            <Pressable
              testID="open-row-cover"
              role="button"
              aria-label={t('Global:close')}
              onPress={byPress(close)}
              style={styles.cover}
            />
          )}
        </Animated.View>
      </GestureDetector>
      {/* Keyboard focus reaches the buttons without a swipe, so it opens the row. */}
      <Animated.View
        style={[styles.actions, { width: actionsWidth }, reveal]}
        onFocus={(event) => isKeyboardFocus(event) && open()}
        onBlur={close}
      >
        {/* Keyed, or a button would keep the focus when the row is recycled. */}
        {(isOpen || !isListBusy) && <Fragment key={id}>{actions(byPress(close))}</Fragment>}
      </Animated.View>
    </View>
  );
}

/** A row that a press opens or closes puts something else under the finger. */
const byPress = (change: () => void) => () => {
  holdPresses();
  change();
};

function useOpenState(id: string, width: number) {
  const offset = useSharedValue(0);
  const [isOpen, setIsOpen] = useState(false);

  const close = useCallback(() => {
    unregisterOpenRow(offset);
    offset.value = withSpring(0, spring);
    setIsOpen(false);
  }, [offset]);

  const open = () => {
    registerOpenRow(offset, close);
    offset.value = withSpring(-width, spring);
    setIsOpen(true);
  };

  useLayoutEffect(
    () => () => {
      unregisterOpenRow(offset);
      offset.value = 0;
      setIsOpen(false);
    },
    [id, offset],
  );

  return { isOpen, offset, open, close };
}

const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  // Above the buttons, although it comes first in focus order.
  front: { zIndex: 1 },
  actions: { position: 'absolute', top: 0, bottom: 0, right: 0 },
  cover: { position: 'absolute', inset: 0 },
});
