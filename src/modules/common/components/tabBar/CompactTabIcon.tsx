/*
 * Draws the compact tab bar's icons as vector shapes in the colors of the current scheme. The
 * component works out one set of colors from the scheme and the selected state, and hands it to
 * the drawing function that it looks up by name. The group around the drawing supplies the
 * stroke's width and round ends, so a shape sets these only to deviate from them.
 */
import type { ReactNode } from 'react';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors } from '@/theme/ColorTokens';

type IconColors = {
  /** Stroke and fill of the main shape. */
  shape: { stroke: string; fill: string };
  /** Color of the details on top of the shape. */
  detail: string;
};

/** Each icon uses a 24×24 viewBox, and works both outlined and filled. */
const icons = {
  linkInBio: ({ shape, detail }: IconColors) => (
    <>
      <Rect x={5} y={2.5} width={14} height={19} rx={3.5} {...shape} />
      <Circle cx={12} cy={8} r={1.8} fill={detail} />
      <Path d="M9 13.2h6M9 17h6" stroke={detail} />
    </>
  ),
  // The handle takes only the stroke and stays unfilled, so it remains an open arch when the bag
  // is filled.
  shop: ({ shape, detail }: IconColors) => (
    <>
      <Path d="M8.2 8V6.6a3.8 3.8 0 0 1 7.6 0V8" stroke={shape.stroke} fill="none" />
      <Path d="M5.4 8h13.2l1.2 11a2.2 2.2 0 0 1-2.2 2.5H6.4A2.2 2.2 0 0 1 4.2 19Z" {...shape} />
      <Path d="M8.8 12a3.3 3.3 0 0 0 6.4 0" stroke={detail} fill="none" />
    </>
  ),
  // With half of the stroke's width of 2 added to the radius, the circle spans 1.5 to 22.5 and
  // stays inside the viewBox. The sign on top has a thinner stroke than the group's.
  earnings: ({ shape, detail }: IconColors) => (
    <>
      <Circle cx={12} cy={12} r={9.5} {...shape} />
      <Path
        d="M14.9 9.4c-.4-1.1-1.5-1.7-2.9-1.7-1.7 0-2.9.8-2.9 2.1 0 2.9 5.9 1.5 5.9 4.4 0 1.3-1.3 2.1-3 2.1-1.5 0-2.6-.6-3.1-1.7M12 6v1.7M12 16.3V18"
        stroke={detail}
        strokeWidth={1.7}
        fill="none"
      />
    </>
  ),
  // Has no details, so selecting it just fills the three bars.
  analytics: ({ shape }: IconColors) => (
    <>
      <Rect x={3} y={12.5} width={4.4} height={8.5} rx={1.4} {...shape} />
      <Rect x={9.8} y={3} width={4.4} height={18} rx={1.4} {...shape} />
      <Rect x={16.6} y={8} width={4.4} height={13} rx={1.4} {...shape} />
    </>
  ),
  more: ({ shape, detail }: IconColors) => (
    <>
      <Circle cx={12} cy={12} r={9.5} {...shape} />
      <G fill={detail}>
        <Circle cx={7.8} cy={12} r={1.3} />
        <Circle cx={12} cy={12} r={1.3} />
        <Circle cx={16.2} cy={12} r={1.3} />
      </G>
    </>
  ),
} satisfies Record<string, (colors: IconColors) => ReactNode>;

/**
 * Derived from the table, so a new icon there extends the accepted names.
 */
export type CompactTabIconName = keyof typeof icons;

/** An icon of the compact tab bar, filled when its tab is selected. */
export function CompactTabIcon({ name, isFilled }: { name: CompactTabIconName; isFilled: boolean }) {
  const scheme = useColorScheme();
  const foreground = getColor(ThemedColors.iconDefault, scheme);
  const background = getColor(ThemedColors.container, scheme);
  // On a filled shape, details in the foreground color would vanish, so they switch to the
  // background color.
  const colors = {
    shape: { stroke: foreground, fill: isFilled ? foreground : 'none' },
    detail: isFilled ? background : foreground,
  };
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" aria-hidden>
      <G strokeWidth={2} strokeLinecap="round" strokeLinejoin="round">
        {icons[name](colors)}
      </G>
    </Svg>
  );
}
