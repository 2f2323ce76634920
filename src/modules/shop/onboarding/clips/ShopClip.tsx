/*
 * Plays a stretch of a film by running one shared time value that the drawings take their poses
 * from. The clip's name gives the film and the end time, and the layout gives the scale; the
 * actors and the timing wait until that is known. Each drawing reads the time in a worklet, so
 * frames advance without React rendering again.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import Svg, { Circle, Ellipse } from 'react-native-svg';
import { getPalette } from '@/modules/common';
import { Colors } from '@/theme/Colors';
import { delivery } from './delivery';
import type { Actor } from './film';
import { tour } from './tour';

/** Which film each clip belongs to, and where it ends. */
const clips = {
  addProducts: { film: tour, end: 1 },
  organizeProducts: { film: tour, end: 2 },
  addPosts: { film: tour, end: 3 },
  skipSetupProcess: { film: delivery, end: 1 },
};

const width = 320;
const height = 400;
const duration = 2800;

/**
 * A short animation about the shop that plays once, on a light background. If `name` changes, the film goes on from the
 * picture that shows, backwards to an earlier clip.
 */
export function ShopClip({ name }: { name: keyof typeof clips }) {
  const { film, end } = clips[name];
  const reducesMotion = useReducedMotion();
  // A clip starts one unit before its end: organizeProducts runs from 1 to 2. With reduced motion
  // it starts at its end and shows the last picture at once.
  const time = useSharedValue(reducesMotion ? end : end - 1);
  const [scale, setScale] = useState(0);
  const isMeasured = scale > 0;

  useEffect(() => {
    // Linear, because easeBetween already eases each movement by itself.
    if (isMeasured) time.value = withTiming(end, { duration, easing: Easing.linear });
  }, [isMeasured, end, time]);

  return (
    <View aria-hidden style={styles.clip} onLayout={({ nativeEvent }) => setScale(nativeEvent.layout.width / width)}>
      <Svg style={StyleSheet.absoluteFill} viewBox={`0 0 ${width} ${height}`}>
        <Circle cx={160} cy={206} r={154} fill={Colors.White} fillOpacity={0.35} />
        <Ellipse cx={160} cy={384} rx={150} ry={9} fill={Colors.Dahlia} fillOpacity={0.18} />
      </Svg>
      {isMeasured && film.map((actor, index) => <MovingDrawing key={index} {...actor} scale={scale} time={time} />)}
    </View>
  );
}

const palette = getPalette('light');

/** Starts and ends each movement gently. */
function easeBetween(stops: number[], time: number): number {
  'worklet';
  // With stops 0, 0.84 and 0.92, time 0.86 lies a quarter of the way from 0.84 to 0.92 and is
  // eased to 0.8525. Before the first stop or from the last one on, a neighbor is undefined and
  // the time is returned as it is; the clamped interpolation then holds the outermost pose. The
  // stops have to ascend.
  const next = stops.findIndex((stop) => stop > time);
  const from = stops[next - 1];
  const to = stops[next];
  if (from === undefined || to === undefined) return time;
  const share = (time - from) / (to - from);
  return from + (to - from) * share * share * (3 - 2 * share);
}

type MovingDrawingProps = Actor & { scale: number; time: SharedValue<number> };

function MovingDrawing({ width, height, draw, moves, scale, time }: MovingDrawingProps) {
  // The translations come first, so the turn and the size don't alter the path.
  const motion = useAnimatedStyle(() => {
    const { at, x, y, turn, size, opacity } = moves;
    const moment = easeBetween(at, time.value);
    return {
      opacity: interpolate(moment, at, opacity, 'clamp'),
      transform: [
        { translateX: interpolate(moment, at, x, 'clamp') * scale },
        { translateY: interpolate(moment, at, y, 'clamp') * scale },
        { rotate: `${interpolate(moment, at, turn, 'clamp')}deg` },
        { scale: interpolate(moment, at, size, 'clamp') },
      ],
    };
  });
  // Shifted by half its size, so that the drawing's middle lies at the pose's x and y.
  const box = { width: width * scale, height: height * scale, left: (-width * scale) / 2, top: (-height * scale) / 2 };
  return (
    <Animated.View style={[styles.drawing, box, motion]}>
      <Svg width="100%" height="100%" viewBox={`${-width / 2} ${-height / 2} ${width} ${height}`}>
        {draw(palette)}
      </Svg>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  clip: { width: '100%', aspectRatio: width / height },
  drawing: { position: 'absolute' },
});
