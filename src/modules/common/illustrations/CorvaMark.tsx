import Svg, { Circle, Path } from 'react-native-svg';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors, type ThemedColor } from '@/theme/ColorTokens';

type Props = { width: number; color?: ThemedColor; dotColor?: ThemedColor };

/** The product's logo: an open ring with a dot in the gap. */
export function CorvaMark({ width, color = ThemedColors.iconDefault, dotColor = color }: Props) {
  const scheme = useColorScheme();
  return (
    <Svg width={width} height={width} viewBox="-316 -316 632 632" aria-hidden>
      <Path
        d="M203-156a256 256 0 1 0 0 312"
        stroke={getColor(color, scheme)}
        strokeWidth={120}
        strokeLinecap="round"
        fill="none"
      />
      <Circle cx={230} r={74} fill={getColor(dotColor, scheme)} />
    </Svg>
  );
}
