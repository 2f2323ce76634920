/*
 * Draws the mascot from flat shapes in the colours it is given. It returns a group and no `Svg`,
 * so the caller has to supply one and can place other shapes in the same coordinates. Later shapes
 * paint over earlier ones, which is why the eye and the wing come after the body.
 */
import { Circle, G, Path } from 'react-native-svg';
import type { Palette } from './palette';

/** The mascot in the app's illustrations. It faces right, with its feet at y = 137. */
export function Bird({ ink, inkOpposite, accent, glow }: Palette) {
  return (
    <G>
      <Path d="M58 92 18 112l8-16-10-4 34-18Z" fill={ink} />
      <Path
        d="M46 88C46 62 66 56 78 44c6-14 18-20 30-18 14 2 22 14 20 28-2 16-8 22-10 34-3 20-18 32-36 32-20 0-36-12-36-32Z"
        fill={ink}
      />
      <Path d="m127 42 23 10-24 8Z" fill={glow} />
      <Circle cx={112} cy={46} r={5.5} fill={inkOpposite} />
      <Circle cx={113.5} cy={46} r={2.5} fill={ink} />
      <Path d="M56 84c6-10 28-12 40-4-2 18-16 26-30 24-8-2-12-10-10-20Z" fill={accent} />
      <Path d="M74 120v16h10M92 119v17h10" stroke={ink} strokeWidth={4} strokeLinecap="round" fill="none" />
    </G>
  );
}
