import { View } from 'react-native';
import { ColorTokens } from '@/theme/ColorTokens';

type Props = {
  dotActiveColor?: string;
  dotInactiveColor?: string;
  /** Whether there is a value to be the key of. */
  isValid?: boolean;
  marginLeft?: number;
  marginRight?: number;
};

const size = 8;

/** The colour key in front of a value. It has the colours of the chart that it explains, in both schemes. */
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
