import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring, type SharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import type { ToastOptions } from '@/core/handles/toast';
import { announce } from '@/platform/announce';
import { Shadows } from '@/theme/Shadows';
import { Spacing } from '@/theme/Sizes';
import { Alert } from './Alert';
import { ToastPortal } from './layers/ToastOutlet';

type Props = ToastOptions & {
  isNotificationShown?: boolean;
  /** A new value restarts the timer. New content alone keeps the running one. */
  timerKey?: number;
  /** Called when the toast's time is up. */
  onHide?: () => void;
};

type Content = Pick<ToastOptions, 'type' | 'title' | 'message'>;

const entrance = { damping: 16, stiffness: 100, mass: 1 };
const exit = { damping: 16, stiffness: 100, mass: 10, overshootClamping: true };
const gap = 20;

/**
 * Slides in below the status bar, and out after `timeToDismiss`. The timer and the animation live here and not in
 * the card, which remounts when a sheet or dialog opens or closes.
 */
export function ToastView({ isNotificationShown = false, timerKey, timeToDismiss = 2000, onHide, ...props }: Props) {
  const { type, title = '', message = '' } = props;
  const progress = useSharedValue(0);
  // Outlives the props while the toast slides out.
  const [content, setContent] = useState<Content>();
  const isUpToDate = content?.title === title && content.message === message && content.type === type;
  if (isNotificationShown && !isUpToDate) setContent({ type, title, message });

  useEffect(() => {
    if (isNotificationShown) announce([title, message].filter(Boolean).join('. '));
  }, [isNotificationShown, timerKey, title, message]);

  const slideIn = useEffectEvent(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isCancelled = false;
    const startTimer = () => {
      if (!isCancelled) timer = setTimeout(() => onHide?.(), timeToDismiss);
    };
    progress.value = withSpring(1, entrance, (finished) => {
      if (finished) scheduleOnRN(startTimer);
    });
    return () => {
      isCancelled = true;
      clearTimeout(timer);
    };
  });
  const slideOut = useEffectEvent(() => {
    if (!content) return;
    const removeCard = () => setContent(undefined);
    progress.value = withSpring(0, exit, (finished) => {
      if (finished) scheduleOnRN(removeCard);
    });
  });
  useEffect(() => (isNotificationShown ? slideIn() : slideOut()), [isNotificationShown, timerKey]);

  if (!content) return null;
  return (
    <ToastPortal>
      <ToastCard {...content} progress={progress} />
    </ToastPortal>
  );
}

function ToastCard({ progress, ...content }: Content & { progress: SharedValue<number> }) {
  const { top } = useSafeAreaInsets();
  const height = useSharedValue(200);
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: (progress.value - 1) * (top + gap + height.value) }],
  }));
  return (
    <Animated.View
      testID="toast"
      role="alert"
      onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}
      style={[styles.card, { top: top + gap }, slide]}
    >
      <Alert {...content} containerStyle={Shadows.Light} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    left: 0,
    right: 0,
    paddingHorizontal: Spacing.MD,
    zIndex: 1000,
    // The toast has no controls, and must not block the header buttons under it.
    pointerEvents: 'none',
  },
});
