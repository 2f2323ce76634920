import { Fragment, useCallback, useEffect, useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useTranslation } from '@/i18n/useTranslation';
import { dropClickAfterGesture } from '@/platform/clickAfterGesture';
import { useIsFlung } from '../frames/fling';
import type { ScrollablePanConfig } from '../ScrollablePanConfig';
import { leaveOpenPlace, takeOpenPlace } from './openRow';

type Props = {
  /** What the row shows. A list that uses its rows again gives them another one: the row starts closed. */
  id: string;
  children: ReactNode;
  /** The buttons under the row, at its right. */
  actions: (close: () => void) => ReactNode;
  actionsWidth: number;
  onOpenChange?: (isOpen: boolean) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const spring = { damping: 26, stiffness: 260, overshootClamping: true };

/** A row that slides to the left over its buttons. In the whole app one row at most stands open. */
export function SwipeRow({
  id,
  children,
  actions,
  actionsWidth,
  onOpenChange,
  disabled = false,
  style,
  testID,
}: Props) {
  const { t } = useTranslation();
  const isFlung = useIsFlung();
  const { isOpen, offset, open, close } = useOpening(id, actionsWidth, onOpenChange);

  const start = useSharedValue(0);
  const sliding: ScrollablePanConfig = {
    touchAction: 'pan-y',
    testID,
    enabled: !disabled,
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
      const heading = offset.value + velocityX * 0.1;
      scheduleOnRN(heading < -actionsWidth / 2 ? open : close);
    },
  };
  const pan = usePanGesture(sliding);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: offset.value }] }));
  // The buttons' colours would else show as a thin line around the row's round corners.
  const uncover = useAnimatedStyle(() => ({ opacity: offset.value < 0 ? 1 : 0 }));

  return (
    <View style={[styles.row, style]}>
      <GestureDetector gesture={pan}>
        <Animated.View style={[styles.front, slide]}>
          {children}
          {isOpen && (
            <Pressable
              testID="open-row-cover"
              accessibilityRole="button"
              accessibilityLabel={t('Global:close')}
              onPress={close}
              style={styles.cover}
            />
          )}
        </Animated.View>
      </GestureDetector>
      {/* A keyboard reaches the buttons without a swipe, and then has to see them. */}
      <Animated.View style={[styles.actions, { width: actionsWidth }, uncover]} onFocus={open} onBlur={close}>
        {/* Keyed, or a button would keep the focus while the list gives its row to another item. */}
        {(isOpen || !isFlung) && <Fragment key={id}>{actions(close)}</Fragment>}
      </Animated.View>
    </View>
  );
}

function useOpening(id: string, width: number, onOpenChange?: (isOpen: boolean) => void) {
  const offset = useSharedValue(0);
  const [isOpen, setIsOpen] = useState(false);
  const report = useRef(onOpenChange);
  useEffect(() => {
    report.current = onOpenChange;
  });

  const close = useCallback(() => {
    leaveOpenPlace(offset);
    offset.value = withSpring(0, spring);
    setIsOpen(false);
    report.current?.(false);
  }, [offset]);

  const open = () => {
    takeOpenPlace(offset, close);
    offset.value = withSpring(-width, spring);
    setIsOpen(true);
    report.current?.(true);
  };

  useLayoutEffect(
    () => () => {
      leaveOpenPlace(offset);
      offset.value = 0;
      setIsOpen(false);
    },
    [id, offset],
  );

  return { isOpen, offset, open, close };
}

const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  // Over the buttons, though keyboards and screen readers come to it first.
  front: { zIndex: 1 },
  actions: { position: 'absolute', top: 0, bottom: 0, right: 0 },
  cover: { position: 'absolute', inset: 0 },
});
