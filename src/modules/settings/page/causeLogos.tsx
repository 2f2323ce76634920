/*
 * Draws the logos that the support causes show, each on a round 80 by 80 ground and hidden from
 * screen readers. HeartLogo takes its colours from the current scheme, while VoterLogo has the
 * same colours in both.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { Colors } from '@/theme/Colors';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors } from '@/theme/ColorTokens';

/**
 * Matches the sides of the view boxes, so a path unit is one layout unit. Changing it scales the
 * drawings.
 */
const size = 80;

/** In black and white, the opposite of the banner around it. */
export function HeartLogo() {
  const scheme = useColorScheme();
  return (
    <Svg width={size} height={size} viewBox="0 0 80 80" aria-hidden>
      <Circle cx={40} cy={40} r={40} fill={getColor(ThemedColors.textOnBackground, scheme)} />
      <Path
        d="M40 61C27 51 18 43 18 32.5A12 12 0 0 1 40 26 12 12 0 0 1 62 32.5C62 43 53 51 40 61Z"
        fill={getColor(ThemedColors.secondary, scheme)}
      />
    </Svg>
  );
}

/** A ballot on its way into the box. */
export function VoterLogo() {
  // Later shapes cover earlier ones. The ballot ends at y 42, within the slot from 41 to 44, so it
  // looks half inserted.
  return (
    <Svg width={size} height={size} viewBox="0 0 80 80" aria-hidden>
      <Circle cx={40} cy={40} r={40} fill={Colors.DarkBlue} />
      <Rect x={20} y={44} width={40} height={20} rx={3} fill={Colors.White} />
      <Rect x={15} y={37} width={50} height={11} rx={4} fill={Colors.PrimaryBlue} />
      <Rect x={23} y={41} width={34} height={3} rx={1.5} fill={Colors.DarkBlue} />
      <Path d="M27 42V17a3 3 0 0 1 3-3h20a3 3 0 0 1 3 3v25Z" fill={Colors.White} />
      <Path
        d="m33.5 27 5 5 8.5-9.5"
        stroke={Colors.Rose}
        strokeWidth={4}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    </Svg>
  );
}
