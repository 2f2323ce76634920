import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { Colors } from '@/theme/Colors';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors } from '@/theme/ColorTokens';

const size = 80;

/** In black and white, the opposite of the banner around it. */
export function HeartLogo() {
  const scheme = useColorScheme();
  return (
    <Svg width={size} height={size} viewBox="0 0 80 80" aria-hidden>
      <Circle cx={40} cy={40} r={40} fill={getColor(ThemedColors.textOnBackground, scheme)} />
      <Path
        d="M40 61C27 51 18 43 18 32.500A12 12 0 0 1 40 26 12 12 0 0 1 62 32.500C62 43 53 51 40 61Z"
        fill={getColor(ThemedColors.secondary, scheme)}
      />
    </Svg>
  );
}

/** A ballot on its way into the box. */
export function VoterLogo() {
  return (
    <Svg width={size} height={size} viewBox="0 0 80 80" aria-hidden>
      <Circle cx={40} cy={40} r={40} fill={Colors.DarkBlue} />
      <Rect x={28} y={14} width={24} height={30} rx={3} fill={Colors.White} />
      <Path
        d="m33.500 26 5 5 8-9"
        stroke={Colors.Rose}
        strokeWidth={4}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
      <Rect x={19} y={42} width={42} height={22} rx={4} fill={Colors.PrimaryBlue} />
      <Rect x={16} y={38} width={48} height={8} rx={4} fill={Colors.White} />
    </Svg>
  );
}
