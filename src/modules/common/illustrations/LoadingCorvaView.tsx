import { useCallback, useEffect } from 'react';
import { View } from 'react-native';
import Animated, {
  Easing,
  cancelAnimation,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { CorvaMark } from './CorvaMark';

type Props = { width?: number };

const turnDuration = 1100;
const openingDuration = 250;
const speedAfterOpening = 1.3;

/** The product's mark, turning and breathing. It sets off calmly and then runs a little faster. */
export function LoadingCorvaView({ width = 81 }: Props) {
  const { progress, play } = useTurns();
  const turn = useAnimatedStyle(() => {
    const eased = progress.value - Math.sin(2 * Math.PI * progress.value) / (2 * Math.PI);
    return {
      transform: [{ rotate: `${eased * 360}deg` }, { scale: 1 - 0.12 * Math.sin(Math.PI * progress.value) }],
    };
  });
  return (
    <View style={{ width, height: width, alignItems: 'center', justifyContent: 'center' }} onLayout={play}>
      <Animated.View style={turn}>
        <CorvaMark width={width * 0.72} />
      </Animated.View>
    </View>
  );
}

function useTurns() {
  const progress = useSharedValue(0);
  const isStill = useReducedMotion();

  const play = useCallback(() => {
    if (isStill) return;
    const timing = (to: number, duration: number) => withTiming(to, { duration, easing: Easing.linear });
    const opening = openingDuration / turnDuration;
    const fastTurn = turnDuration / speedAfterOpening;
    progress.value = 0;
    progress.value = withSequence(
      timing(opening, openingDuration),
      timing(1, (1 - opening) * fastTurn),
      withRepeat(withSequence(timing(0, 0), timing(1, fastTurn)), -1),
    );
  }, [isStill, progress]);

  useEffect(() => () => cancelAnimation(progress), [progress]);
  return { progress, play };
}
