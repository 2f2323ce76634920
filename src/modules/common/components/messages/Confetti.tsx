/*
 * Animates a burst of coloured pieces from one shared progress value that runs from 0 to 1. The
 * shape of the flight is computed once, when the module loads, so each burst looks the same. Every
 * piece derives its opacity, position and rotation from that value in an animated style, so React
 * doesn't have to re-render during the flight.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { Colors } from '@/theme/Colors';

const width = 280;
const duration = 2200;
const colors = [Colors.Chartreuse, Colors.Pink, Colors.Hydrangea, Colors.Poppy, Colors.Purple, Colors.Canopy];

/** A fan of pieces. They are spread evenly because real random values would clump. */
const pieces = Array.from({ length: 36 }, (_, index) => {
  // 13 and 36 have no common factor, so the remainders visit 0 to 35 once each, and dividing by 35
  // spreads them from -0.5 to 0.5. Index 1 gives 13 / 35 - 0.5, or about -0.129: 36 points to the
  // left, with an `up` of 110 + 63 - 7.7, or about 165.
  const spread = ((index * 13) % 36) / 35 - 0.5;
  return {
    color: colors[index % colors.length],
    across: spread * width,
    up: 110 + ((index * 7) % 10) * 9 - Math.abs(spread) * 60,
    turns: 1 + (index % 4),
    isRound: index % 3 === 0,
  };
});

/** A single burst of confetti, which starts when `isPlaying` turns true. */
export function Confetti({ isPlaying }: { isPlaying: boolean }) {
  const progress = useSharedValue(0);
  useEffect(() => {
    // Nothing sets progress back to 0, so the burst plays once per mount. Until then the pieces
    // are invisible, because their opacity at 0 is 0.
    if (isPlaying) progress.value = withTiming(1, { duration, easing: Easing.out(Easing.quad) });
  }, [isPlaying, progress]);
  return (
    <View aria-hidden style={styles.burst}>
      {pieces.map((piece, index) => (
        <Piece key={index} {...piece} progress={progress} />
      ))}
    </View>
  );
}

type PieceProps = (typeof pieces)[number] & { progress: SharedValue<number> };

function Piece({ color, across, up, turns, isRound, progress }: PieceProps) {
  const flight = useAnimatedStyle(() => {
    // This is eased progress, not clock time: it reaches a third after about 0.4 of the 2.2
    // seconds. With an `up` of 165, the piece is then 110 points above the start, and it ends 330
    // below.
    const time = progress.value;
    // A parabola that peaks after a third of the time and ends below the start.
    const height = up * (4 * time - 6 * time * time);
    return {
      opacity: interpolate(time, [0, 0.02, 0.75, 1], [0, 1, 1, 0]),
      transform: [
        { translateX: across * time },
        { translateY: -height },
        { rotate: `${turns * 360 * time}deg` },
        { rotateX: `${turns * 540 * time}deg` },
      ],
    };
  });
  return <Animated.View style={[styles.piece, isRound && styles.round, { backgroundColor: color }, flight]} />;
}

const styles = StyleSheet.create({
  burst: { width, height: width, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  piece: { position: 'absolute', width: 7, height: 12, borderRadius: 1.5 },
  round: { width: 8, height: 8, borderRadius: 4 },
});
