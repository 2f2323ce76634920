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
  /** A scene that is paused stays as it is while it slides away; each time it plays, it begins anew. */
  playback: Playback;
  onFinish: () => void;
};

const side = 320;

/** A scene in the size that the slide has room for. Who wants no motion sees how it ends. */
export function WelcomeAnimation({ Animation, duration, playback, onFinish }: Props) {
  const progress = useProgress(duration, playback, onFinish);
  const [room, setRoom] = useState(side);
  return (
    <View
      aria-hidden
      style={styles.room}
      onLayout={({ nativeEvent: { layout } }) => setRoom(Math.min(layout.width, layout.height))}
    >
      <View style={[styles.scene, { transform: [{ scale: Math.min(1.2, room / side) }] }]}>
        <Animation progress={progress} />
      </View>
    </View>
  );
}

function useProgress(duration: number, playback: Playback, onFinish: () => void): SharedValue<number> {
  const isStill = useReducedMotion();
  const progress = useSharedValue(isStill ? 1 : 0);
  useEffect(() => {
    if (isStill || playback === 'paused') return;
    progress.value = 0;
    if (playback === 'rewound') return;
    progress.value = withTiming(1, { duration, easing: Easing.linear }, (hasFinished) => {
      if (hasFinished) scheduleOnRN(onFinish);
    });
    return () => cancelAnimation(progress);
  }, [duration, playback, isStill, onFinish, progress]);
  return progress;
}

const styles = StyleSheet.create({
  room: { flex: 1, alignSelf: 'stretch' },
  // Takes no room of its own: on a small phone it shrinks into what the title leaves.
  scene: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: side,
    height: side,
    marginTop: -side / 2,
    marginLeft: -side / 2,
  },
});
