/*
 * Places three gears in a chain and turns them without end. Only the left one has a fixed
 * position; the others are computed from their neighbour, so that the teeth fit at the start. They
 * keep fitting because neighbours turn in opposite directions and each tooth takes the same time
 * to pass.
 */
import { View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors } from '@/theme/ColorTokens';
import { gearPath, meshingGear, type Gear } from './gearPath';

const width = 200;
const height = 148;
/**
 * A gear's full turn takes this times its teeth: 10080, 6720 and 8400 ms for 24, 16 and 20 teeth.
 * A fixed time per turn would make the teeth run into each other.
 */
const durationPerTooth = 420;

const left: Gear = { x: 56, y: 62, teeth: 24, startAngle: 0 };
const middle = meshingGear(left, 16, 34);
const right = meshingGear(middle, 20, -38);

/**
 * The tooth counts also serve as React keys, so they have to differ.
 */
const gears = [
  { ...left, color: ThemedColors.gear1, turn: 360 },
  { ...middle, color: ThemedColors.gear2, turn: -360 },
  { ...right, color: ThemedColors.gear3, turn: 360 },
];

/** Three gears turning each other. */
export function ThreeGearsView() {
  const scheme = useColorScheme();
  const reduceMotion = useReducedMotion();
  return (
    <View style={{ width, height }}>
      {gears.map(({ x, y, teeth, startAngle, color, turn }) => (
        <Animated.View
          key={teeth}
          style={{
            position: 'absolute',
            left: x - box / 2,
            top: y - box / 2,
            transform: [{ rotate: `${startAngle}deg` }],
            animationName: reduceMotion ? 'none' : turnBy(startAngle, turn),
            animationDuration: durationPerTooth * teeth,
            animationIterationCount: 'infinite',
            animationTimingFunction: 'linear',
          }}
        >
          <Svg width={box} height={box} viewBox={`${-box / 2} ${-box / 2} ${box} ${box}`}>
            <Path d={gearPath(teeth)} fill={getColor(color, scheme)} fillRule="evenodd" />
          </Svg>
        </Animated.View>
      ))}
    </View>
  );
}

/**
 * Has to hold the largest gear: 24 teeth give an outer radius of about 45.5, so 91 across.
 */
const box = 100;

/**
 * The keyframes replace the style's `transform`, so they have to include the start angle, or the
 * teeth would no longer line up.
 */
const turnBy = (start: number, turn: number) => ({
  from: { transform: [{ rotate: `${start}deg` }] },
  to: { transform: [{ rotate: `${start + turn}deg` }] },
});
