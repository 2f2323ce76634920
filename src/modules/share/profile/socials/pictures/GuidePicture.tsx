/*
 * Draws a stylised profile page as vector shapes and lays two ordinary views over it, the logo
 * disc and the brand's tile. The drawing takes its size from STAGE, so its coordinates and those
 * given to Placed are in the same units, and Scene scales both together. Later shapes paint over
 * earlier ones, so the wide link field has to follow the page and its text lines.
 */
import { StyleSheet } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { usePalette } from '@/modules/common';
import { Colors } from '@/theme/Colors';
import { LogoDisc } from '../../parts/LogoDisc';
import { brandColors, BrandTile } from '../../parts/tiles';
import { Placed, Scene, STAGE } from './Scene';

/** A profile on the platform, with our link in its website field. */
export function GuidePicture({ brand }: { brand: string }) {
  const { paper, ground, ink, accent } = usePalette();
  // Colours both the scene's background and the ring round the avatar, and falls back to Slate
  // when brandColors yields no fill.
  const tint = brandColors(brand)?.fill ?? Colors.Slate;
  return (
    <Scene tint={tint}>
      <Svg {...STAGE} style={StyleSheet.absoluteFill}>
        <Rect x={96} y={22} width={160} height={200} rx={20} fill={paper} />
        <Circle cx={176} cy={60} r={24} fill="none" stroke={tint} strokeWidth={2.5} />
        <G fill={ground}>
          <Circle cx={176} cy={54} r={8} />
          <Path d="M162 73a15 12 0 0 1 28 0 19 19 0 0 1-28 0Z" />
          <Rect x={130} y={108} width={92} height={6} rx={3} />
          {[110, 156, 202].map((x) => (
            <Rect key={x} x={x} y={174} width={40} height={40} rx={8} />
          ))}
        </G>
        <Rect x={148} y={93} width={56} height={8} rx={4} fill={ink} />
        <Rect x={78} y={125} width={196} height={38} rx={19} fill={paper} stroke={accent} strokeWidth={2} />
        <Rect x={118} y={140} width={112} height={8} rx={4} fill={accent} />
        <Path d="m243 144 5 5 9-10" fill="none" stroke={accent} strokeWidth={2.5} strokeLinecap="round" />
      </Svg>
      <Placed x={97} y={144} size={26}>
        <LogoDisc size={26} />
      </Placed>
      <Placed x={262} y={52} size={56} degrees={10}>
        <BrandTile brand={brand} size={56} />
      </Placed>
    </Scene>
  );
}
