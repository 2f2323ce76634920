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
const openingDuration = 250;
const speedAfterOpening = 1.3;

/** One for all: where a loader takes over from another, the mark simply goes on turning. */
const turns = makeMutable(0);
let shownMarks = 0;

/** The product's mark, turning and breathing. It sets off calmly and then runs a little faster. */
export function LoadingCorvaView({ width = 81 }: Props) {
  useTurns();
  const turn = useAnimatedStyle(() => {
    const eased = turns.value - Math.sin(2 * Math.PI * turns.value) / (2 * Math.PI);
    const breath = Math.abs(Math.sin(Math.PI * turns.value));
    return { transform: [{ rotate: `${eased * 360}deg` }, { scale: 1 - 0.12 * breath }] };
  });
  return (
    <View style={{ width, height: width, alignItems: 'center', justifyContent: 'center' }}>
      <Animated.View style={turn}>
        <CorvaMark width={width * 0.72} />
      </Animated.View>
    </View>
  );
}

function useTurns(): void {
  const isStill = useReducedMotion();
  useEffect(() => {
    if (isStill) return;
    shownMarks += 1;
    if (shownMarks === 1) setOff();
    return () => {
      shownMarks -= 1;
      if (shownMarks === 0) cancelAnimation(turns);
    };
  }, [isStill]);
}

function setOff(): void {
  const opened = (turns.value % 1) + openingDuration / turnDuration;
  const turnTo = (to: number, duration: number) => withTiming(to, { duration, easing: Easing.linear });
  turns.value %= 1;
  turns.value = withSequence(
    turnTo(opened, openingDuration),
    withRepeat(withSequence(turnTo(opened, 0), turnTo(opened + 1, turnDuration / speedAfterOpening)), -1),
  );
}
