/*
 * Turns and shrinks the mark in step with one shared value that counts turns. The first animated
 * instance to mount starts the value and the last one to unmount stops it, so instances in between
 * join a rotation that is already running.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, {
  Easing,
  cancelAnimation,
  makeMutable,
  useAnimatedStyle,
  useReducedMotion,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { CorvaMark } from './CorvaMark';

type Props = { width?: number };

const turnDuration = 1100;
const introDuration = 250;
const speedAfterIntro = 1.3;

/** Shared by all instances, so that the rotation doesn't jump when one loader replaces another. */
const turns = makeMutable(0);
let mountedCount = 0;

/** The logo, spinning and pulsing. It starts slowly, then speeds up a little. */
export function LoadingCorvaView({ width = 81 }: Props) {
  useSpin();
  const turn = useAnimatedStyle(() => {
    // The speed is zero at whole turns and highest halfway: a quarter of the way through, the
    // angle is only about 33 degrees, not 90. The scale is 1 at whole turns and 0.88 at half
    // turns.
    const eased = turns.value - Math.sin(2 * Math.PI * turns.value) / (2 * Math.PI);
    const pulse = Math.abs(Math.sin(Math.PI * turns.value));
    return { transform: [{ rotate: `${eased * 360}deg` }, { scale: 1 - 0.12 * pulse }] };
  });
  return (
    <View style={{ width, height: width, alignItems: 'center', justifyContent: 'center' }}>
      <Animated.View style={turn}>
        <CorvaMark width={width * 0.72} />
      </Animated.View>
    </View>
  );
}

function useSpin(): void {
  const reduceMotion = useReducedMotion();
  useEffect(() => {
    // Leaving before the count goes up keeps it balanced, as no cleanup is returned either.
    if (reduceMotion) return;
    mountedCount += 1;
    if (mountedCount === 1) startSpinning();
    return () => {
      mountedCount -= 1;
      if (mountedCount === 0) cancelAnimation(turns);
    };
  }, [reduceMotion]);
}

function startSpinning(): void {
  // The intro covers 250 / 1100, about 0.23 of a turn, from wherever the last spin stopped. Full
  // turns then take 1100 / 1.3, about 846 ms.
  const afterIntro = (turns.value % 1) + introDuration / turnDuration;
  const turnTo = (to: number, duration: number) => withTiming(to, { duration, easing: Easing.linear });
  turns.value %= 1;
  // Each round first sets the value back to `afterIntro` in no time. That can't be seen, because
  // angle and scale look the same one whole turn apart.
  turns.value = withSequence(
    turnTo(afterIntro, introDuration),
    withRepeat(withSequence(turnTo(afterIntro, 0), turnTo(afterIntro + 1, turnDuration / speedAfterIntro)), -1),
  );
}
