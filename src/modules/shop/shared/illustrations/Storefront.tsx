import { Circle, G, Path, Rect } from 'react-native-svg';
import { Colors } from '@/theme/Colors';

type Props = { wall?: string; awning?: string };

/** A shop, 80 wide, in a square of 100. */
export const Storefront = ({ wall = Colors.White, awning = Colors.Lavender }: Props) => (
  <G>
    <Rect x={16} y={38} width={68} height={50} rx={4} fill={wall} />
    <Rect x={24} y={54} width={26} height={20} rx={3} fill={Colors.LightBlue} />
    <Path d="M58 88V60a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v28Z" fill={Colors.DarkBlue} />
    <Circle cx={63} cy={73} r={1.8} fill={Colors.Yellow} />
    <Path d="M20 18h60l10 22H10Z" fill={awning} />
    <Path d="M32 18h12l-2 22H26ZM56 18h12l6 22H58Z" fill={Colors.Purple} />
    <Path d="M10 40h16a8 8 0 0 1-16 0ZM42 40h16a8 8 0 0 1-16 0ZM74 40h16a8 8 0 0 1-16 0Z" fill={awning} />
    <Path d="M26 40h16a8 8 0 0 1-16 0ZM58 40h16a8 8 0 0 1-16 0Z" fill={Colors.Purple} />
    <Path d="M37 58c-2-3-7-1-6 3 .6 2.4 3.5 4.3 6 6 2.5-1.7 5.4-3.6 6-6 1-4-4-6-6-3Z" fill={Colors.Rose} />
  </G>
);
