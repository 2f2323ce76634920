import { useEffect, useEffectEvent, useState } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import type { ToastOptions } from '@/core/handles/toast';
import { announce } from '@/platform/announce';
import { Shadows } from '@/theme/Shadows';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Alert } from './Alert';

type Props = ToastOptions & {
  isNotificationShown?: boolean;
  /** Asks to take the toast away: its time is up. */
  onHide?: () => void;
};

/** Slides in below the status area, stays its time, and slides out once it is no longer shown. */
export function ToastView({ isNotificationShown = false, ...toast }: Props) {
  const [isDrawn, setIsDrawn] = useState(false);
  if (isNotificationShown && !isDrawn) setIsDrawn(true);
  if (!isDrawn) return null;
  return <SlidingToast {...toast} isShown={isNotificationShown} onGone={() => setIsDrawn(false)} />;
}

const entrance = { damping: 16, stiffness: 100, mass: 1 };
const exit = { damping: 16, stiffness: 100, mass: 10, overshootClamping: true };
const gap = 20;

type SlidingProps = ToastOptions & { isShown: boolean; onHide?: () => void; onGone: () => void };

function SlidingToast({ type, title = '', message = '', timeToDismiss = 2000, isShown, onHide, onGone }: SlidingProps) {
  const styles = useThemedStyleSheet(themedStyles);
  const { top } = useSafeAreaInsets();
  const height = useSharedValue(200);
  const place = useSharedValue(0);
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: (place.value - 1) * (top + gap + height.value) }],
  }));

  useEffect(() => announce([title, message].filter(Boolean).join('. ')), [title, message]);

  // A toast that takes this one's place neither enters anew nor stays longer: only coming and going count here.
  const enter = useEffectEvent(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let hasLeft = false;
    const stay = () => {
      if (!hasLeft) timer = setTimeout(() => onHide?.(), timeToDismiss);
    };
    place.value = withSpring(1, entrance, (finished) => {
      if (finished) scheduleOnRN(stay);
    });
    return () => {
      hasLeft = true;
      clearTimeout(timer);
    };
  });
  const leave = useEffectEvent(() => {
    place.value = withSpring(0, exit, (finished) => {
      if (finished) scheduleOnRN(onGone);
    });
  });
  useEffect(() => (isShown ? enter() : leave()), [isShown]);

  return (
    <Animated.View
      testID="toast"
      role="alert"
      onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}
      style={[styles.layer, { top: top + gap }, slide]}
    >
      <Alert type={type} title={title} message={message} containerStyle={Shadows.Light} />
    </Animated.View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  layer: {
    position: 'absolute',
    left: 0,
    right: 0,
    paddingHorizontal: Spacing.MD,
    zIndex: 1000,
    pointerEvents: 'box-none',
  },
});
