/*
 * Draws a shop front from back to front: the wall, window and door, then the awning over the
 * wall's top edge, its stripes and a heart. It takes no position or size, so a surrounding group
 * has to move and scale it.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Colors } from '@/theme/Colors';

/**
 * Only these two colours can vary. The others are fixed and don't follow the palette.
 */
type Props = { wall?: string; awning?: string };

/** A shop, 80 wide, in a square of 100. */
export const Storefront = ({ wall = Colors.White, awning = Colors.Lavender }: Props) => (
  <G>
    <Rect x={16} y={38} width={68} height={50} rx={4} fill={wall} />
    <Rect x={24} y={54} width={26} height={20} rx={3} fill={Colors.LightBlue} />
    <Path d="M58 88V60a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v28Z" fill={Colors.DarkBlue} />
    <Circle cx={63} cy={73} r={1.8} fill={Colors.Yellow} />
    <Path d="M20 18 10 40a8 8 0 0 0 16 0h16a8 8 0 0 0 16 0h16a8 8 0 0 0 16 0L80 18Z" fill={awning} />
    <Path d="M32 18 26 40a8 8 0 0 0 16 0l2-22ZM56 18l2 22a8 8 0 0 0 16 0l-6-22Z" fill={Colors.Purple} />
    <Path d="M37 58c-2-3-7-1-6 3 .6 2.4 3.5 4.3 6 6 2.5-1.7 5.4-3.6 6-6 1-4-4-6-6-3Z" fill={Colors.Rose} />
  </G>
);
