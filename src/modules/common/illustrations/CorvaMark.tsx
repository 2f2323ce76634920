/*
 * Draws the mark from `markGeometry` in a square view box centred on the origin, so one set of
 * numbers serves any width.
 */
import Svg, { Circle, Path } from 'react-native-svg';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors, type ThemedColor } from '@/theme/ColorTokens';
import { markGeometry } from './markGeometry';

type Props = { width: number; color?: ThemedColor; dotColor?: ThemedColor };

/** The product's logo: an open ring with a dot in the gap. */
export function CorvaMark({ width, color = ThemedColors.iconDefault, dotColor = color }: Props) {
  const scheme = useColorScheme();
  // The view box just holds the stroked ring: 2 * 256 + 120 = 632. A larger radius or stroke needs
  // a larger `size`, or the ring gets clipped.
  const { size, radius, strokeWidth, end, dot } = markGeometry;
  return (
    <Svg width={width} height={width} viewBox={`${-size / 2} ${-size / 2} ${size} ${size}`} aria-hidden>
      <Path
        d={`M${end.x} ${-end.y}A${radius} ${radius} 0 1 0 ${end.x} ${end.y}`}
        stroke={getColor(color, scheme)}
        strokeWidth={strokeWidth}
        strokeLinecap="round"
        fill="none"
      />
      <Circle cx={dot.x} r={dot.radius} fill={getColor(dotColor, scheme)} />
    </Svg>
  );
}
