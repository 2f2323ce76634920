/*
 * Draws a picture tile in SVG: a coloured ground with a motif on it, both clipped to a frame with
 * rounded corners. The caller gives the frame in its own coordinates, while motifs are drawn
 * around 0,0 and then moved and scaled into it. The result is a fragment without a root, so it has
 * to be placed inside an `Svg`.
 */
import { useId, type ReactElement } from 'react';
import { Circle, ClipPath, Defs, G, Path, Rect } from 'react-native-svg';
import { Colors } from '@/theme/Colors';

type Inks = { ground: string; figure: string; detail: string };

/** Each is centred on 0,0 and fills the 100 units of a tile's shorter side. Grounds reach further, for any ratio. */
const motifs = {
  landscape: ({ figure, detail }) => (
    <>
      <Circle cx={30} cy={-26} r={12} fill={detail} />
      <Path d="M-100 34Q-62-22-26 6T36 22T100 2V100H-100Z" fill={figure} opacity={0.45} />
      <Path d="M-100 46Q-48 12-4 34T100 26V100H-100Z" fill={figure} />
    </>
  ),
  record: ({ ground, figure, detail }) => (
    <>
      <Circle r={38} fill={figure} />
      <Circle r={27} fill="none" stroke={ground} strokeOpacity={0.35} strokeWidth={1.5} />
      <Circle r={13} fill={detail} />
      <Circle r={3} fill={figure} />
    </>
  ),
  person: ({ figure }) => (
    <>
      <Circle cy={-12} r={18} fill={figure} />
      <Path d="M-36 100V48a36 36 0 0 1 72 0V100Z" fill={figure} />
    </>
  ),
  bag: ({ figure, detail }) => (
    <>
      <Path d="M-22-14H22L27 30H-27Z" fill={figure} stroke={figure} strokeWidth={4} strokeLinejoin="round" />
      <Path d="M-11-16v-3a11 11 0 0 1 22 0v3" fill="none" stroke={figure} strokeWidth={4} />
      <Circle cy={9} r={7} fill={detail} />
    </>
  ),
} satisfies Record<string, (inks: Inks) => ReactElement>;

/**
 * Follows the keys above, so a new motif needs no second entry here.
 */
export type Motif = keyof typeof motifs;

/** Tiles stand for photos, so they look the same in both colour schemes. */
const purple: Inks = { ground: Colors.LightPurple, figure: Colors.Dahlia, detail: Colors.Yellow };
const inks: Inks[] = [
  purple,
  { ground: Colors.LightGreen, figure: Colors.Forest, detail: Colors.Chartreuse },
  { ground: Colors.BgYellow, figure: Colors.Poppy, detail: Colors.White },
  { ground: Colors.Lavender, figure: Colors.Currant, detail: Colors.Yellow },
];

type Props = { motif: Motif; index?: number; x: number; y: number; width: number; height: number; radius: number };

/** `index` picks the colours, so that neighbouring tiles differ. */
export function MotifTile({ motif, index = 0, radius, ...frame }: Props) {
  // The clip is found by its id, so each tile needs one that no other tile in the drawing has.
  const clipId = useId();
  // Wraps round: index 5 takes the second entry, as 5 % 4 is 1. A negative index finds nothing and
  // falls back to purple.
  const ink = inks[index % inks.length] ?? purple;
  // A frame of 160 by 90 at 0,0 gives translate(80 45) scale(0.9). About 178 units are then
  // visible across, which the landscape's 200 still cover.
  const { x, y, width, height } = frame;
  return (
    <>
      <Defs>
        <ClipPath id={clipId}>
          <Rect {...frame} rx={radius} />
        </ClipPath>
      </Defs>
      <G clipPath={`url(#${clipId})`}>
        <Rect {...frame} fill={ink.ground} />
        <G transform={`translate(${x + width / 2} ${y + height / 2}) scale(${Math.min(width, height) / 100})`}>
          {motifs[motif](ink)}
        </G>
      </G>
    </>
  );
}
