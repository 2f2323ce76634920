import Svg, { Path } from 'react-native-svg';

const sectors = 12;

/** The icon of the theme button. */
export const ColorWheel = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="-1 -1 2 2" aria-hidden>
    {Array.from({ length: sectors }, (_, index) => (
      <Path key={index} d={sectorPath(index)} fill={`hsl(${(index * 360) / sectors}, 85%, 60%)`} />
    ))}
  </Svg>
);

function sectorPath(index: number): string {
  // Sectors overlap slightly, or the background would show through the seams.
  const [x1, y1, x2, y2] = [...pointAt(index), ...pointAt(index + 1.1)];
  return `M0 0L${x1} ${y1}A1 1 0 0 1 ${x2} ${y2}Z`;
}

function pointAt(index: number): [x: number, y: number] {
  const angle = (index * 2 * Math.PI) / sectors;
  return [Math.sin(angle), -Math.cos(angle)];
}
