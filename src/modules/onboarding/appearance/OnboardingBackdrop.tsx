/*
 * Draws a decorative landscape as an SVG that fills its parent and is hidden from screen readers.
 * Each colour scheme has its own palette, while the shapes stay the same.
 */
import { StyleSheet } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { useColorScheme } from '@/theme/ColorSchemeStore';

const palettes = {
  light: { sky: '#F3E3FB', horizon: '#FFE9D6', sun: '#FFD65C', hill: '#D9C2F5', field: '#FFC9A8', confetti: '#8B34CE' },
  dark: { sky: '#2A1740', horizon: '#14101C', sun: '#E0A93B', hill: '#43236B', field: '#5A2A4D', confetti: '#B65EFC' },
};

/** Hills behind the preview, which leaves only the edges to see. The theme's tint lies over them. */
export function OnboardingBackdrop() {
  // The drawing is scaled until it covers the view, with its top edge kept and the sides cropped
  // evenly. On a view of 780 by 844 the scale is 2, so only the upper half shows. Both hill paths
  // run down to 844, the bottom of the drawing, and leave no gap.
  const { sky, horizon, sun, hill, field, confetti } = palettes[useColorScheme()];
  return (
    <Svg style={StyleSheet.absoluteFill} viewBox="0 0 390 844" preserveAspectRatio="xMidYMin slice" aria-hidden>
      <Defs>
        <LinearGradient id="onboarding-sky" x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={sky} />
          <Stop offset="0.5" stopColor={horizon} />
        </LinearGradient>
      </Defs>
      <Rect width={390} height={844} fill="url(#onboarding-sky)" />
      <Circle cx={64} cy={70} r={40} fill={sun} />
      <Circle cx={168} cy={30} r={5} fill={confetti} fillOpacity={0.5} />
      <Circle cx={374} cy={150} r={7} fill={confetti} fillOpacity={0.5} />
      <Path
        d="M222 38c8-10 16 8 24-2s16 8 24-2"
        stroke={confetti}
        strokeOpacity={0.5}
        strokeWidth={4}
        strokeLinecap="round"
        fill="none"
      />
      <Path d="M0 236c60-58 128-64 196-26s134 34 194-22v656H0Z" fill={hill} />
      <Path d="M0 352c70 34 130 20 190-14s140-44 200 6v500H0Z" fill={field} />
    </Svg>
  );
}
