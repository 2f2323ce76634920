/*
 * Draws a decorative vector picture in the colours of the current palette, on a canvas of 280 by
 * 220 units that scales to its container.
 */
import Svg, { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { Bird, usePalette } from '@/modules/common';

/** Illustration: the bird on a rising bar chart, next to a shield. */
export function TrackingPicture() {
  const palette = usePalette();
  const { accent, glow, leaf, ground, paper } = palette;
  // The bars stand on the line y = 204, so the one of height 78 starts at y = 126. `x` is also the
  // React key and must stay unique.
  const bars = [
    { x: 26, width: 22, height: 34, fill: glow },
    { x: 54, width: 22, height: 56, fill: accent },
    { x: 82, width: 62, height: 78, fill: leaf },
  ];
  // Later shapes paint over earlier ones, so the check mark has to follow the shield.
  return (
    <Svg width="100%" height="100%" viewBox="0 0 280 220" aria-hidden>
      <Ellipse cx={140} cy={206} rx={128} ry={7} fill={ground} />
      {bars.map(({ x, width, height, fill }) => (
        <Rect key={x} x={x} y={204 - height} width={width} height={height} rx={7} fill={fill} />
      ))}
      <G transform="translate(36 2) scale(0.9)">
        <Bird {...palette} />
      </G>
      <Path d="M214 82c12 9 24 13 38 14 1 46-8 76-38 96-30-20-39-50-38-96 14-1 26-5 38-14Z" fill={accent} />
      <Path
        d="m198 138 12 13 22-26"
        stroke={paper}
        strokeWidth={9}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
      <Circle cx={214} cy={48} r={7} fill={glow} />
      <Circle cx={244} cy={62} r={4} fill={leaf} />
      <Circle cx={186} cy={60} r={4} fill={accent} />
    </Svg>
  );
}
