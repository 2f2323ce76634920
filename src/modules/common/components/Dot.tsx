import { View } from 'react-native';
import { ColorTokens } from '@/theme/ColorTokens';

type Props = {
  dotActiveColor?: string;
  dotInactiveColor?: string;
  /** Whether the value exists. If not, the dot has the inactive color. */
  isValid?: boolean;
  marginLeft?: number;
  marginRight?: number;
};

const size = 8;

/** A chart legend's dot. Its colors match the chart's, so they don't change with the color scheme. */
export function Dot({
  dotActiveColor,
  dotInactiveColor = ColorTokens.inactive.light,
  isValid = false,
  marginLeft = 0,
  marginRight = 0,
}: Props) {
  const backgroundColor = isValid ? dotActiveColor : dotInactiveColor;
  return (
    <View style={{ width: size, height: size, borderRadius: size / 2, marginLeft, marginRight, backgroundColor }} />
  );
}
