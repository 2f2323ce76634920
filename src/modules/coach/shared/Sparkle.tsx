/*
 * Draws an icon on a 16 by 16 grid that scales to the given size, in one colour and hidden from
 * screen readers.
 */
import Svg, { Path } from 'react-native-svg';

type Props = { size: number; color: string };

/** Two four-pointed stars, the coach's mark. */
export const Sparkle = ({ size, color }: Props) => (
  <Svg width={size} height={size} viewBox="0 0 16 16" fill={color} aria-hidden>
    <Path d="M4 .6Q4.5 3.5 7.4 4 4.5 4.5 4 7.4 3.5 4.5.6 4 3.5 3.5 4 .6Z" />
    <Path d="M9.8 4.2q.9 4.7 5.6 5.6-4.7.9-5.6 5.6-.9-4.7-5.6-5.6 4.7-.9 5.6-5.6Z" />
  </Svg>
);
