import { useEffect, useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  cancelAnimation,
  Easing,
  useReducedMotion,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { SceneProps } from './scenes/Piece';

export type Playback = 'playing' | 'paused' | 'rewound';

type Props = {
  Animation: ComponentType<SceneProps>;
  duration: number;
  /** A paused scene holds its frame while it slides away. Playing always restarts from the beginning. */
  playback: Playback;
  onFinish: () => void;
};

const sceneSize = 320;

/** Scales a scene to fit its slide. With reduced motion it shows the final frame. */
export function WelcomeAnimation({ Animation, duration, playback, onFinish }: Props) {
  const progress = useProgress(duration, playback, onFinish);
  const [availableSize, setAvailableSize] = useState(sceneSize);
  return (
    <View
      aria-hidden
      style={styles.container}
      onLayout={({ nativeEvent: { layout } }) => setAvailableSize(Math.min(layout.width, layout.height))}
    >
      <View style={[styles.scene, { transform: [{ scale: Math.min(1.2, availableSize / sceneSize) }] }]}>
        <Animation progress={progress} />
      </View>
    </View>
  );
}

function useProgress(duration: number, playback: Playback, onFinish: () => void): SharedValue<number> {
  const isMotionReduced = useReducedMotion();
  const progress = useSharedValue(isMotionReduced ? 1 : 0);
  useEffect(() => {
    if (isMotionReduced || playback === 'paused') return;
    progress.value = 0;
    if (playback === 'rewound') return;
    progress.value = withTiming(1, { duration, easing: Easing.linear }, (hasFinished) => {
      if (hasFinished) scheduleOnRN(onFinish);
    });
    return () => cancelAnimation(progress);
  }, [duration, playback, isMotionReduced, onFinish, progress]);
  return progress;
}

const styles = StyleSheet.create({
  container: { flex: 1, alignSelf: 'stretch' },
  // Positioned absolutely, so that on a small phone it scales into the space that the title leaves.
  scene: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: sceneSize,
    height: sceneSize,
    marginTop: -sceneSize / 2,
    marginLeft: -sceneSize / 2,
  },
});
