/*
 * Draws a still picture as SVG in fixed coordinates, which the viewBox scales to the space the
 * parent gives. The calendar is built from two lists, one for the empty days and one for the
 * planned posts, and both find their place through the same function. Later elements cover earlier
 * ones, so the order of the markup decides what lies on top.
 */
import Svg, { Circle, ClipPath, Defs, G, Path, Rect } from 'react-native-svg';
import { Bird, usePalette } from '@/modules/common';
import { Colors } from '@/theme/Colors';
import { BorderRadiuses } from '@/theme/Sizes';

/**
 * In units of the viewBox, not pixels. Both sides are multiples of 22 (16 × 22 and 9 × 22), so a
 * 16:9 box is filled without margins.
 */
const STAGE = { width: 352, height: 198 };
/**
 * Five columns take 5 × 29 + 4 × 5 = 165 units and three rows 3 × 31 + 2 × 5 = 103.
 */
const DAY = { width: 29, height: 31, gap: 5 };
/**
 * From here the grid reaches x 310 and y 167, inside the paper sheet that ends at 326 and 180.
 * Larger days or gaps have to stay within that.
 */
const FIRST_DAY = { x: 145, y: 64 };

/**
 * Drawn from the top left corner of a day, so a path has to fit into 29 by 31.
 */
const motifs = {
  landscape: 'M4 25 12 14 17 20 20 16 26 25Z',
  heart:
    'M14.500 23C8 18.500 6.500 15.500 8 12.500c1.500-2.500 5-2 6.500 1 1.500-3 5-3.500 6.500-1 1.500 3 0 6-6.500 10.500Z',
  play: 'M11 10.500 20 16 11 21.500Z',
} as const;

/**
 * The color is a key of the palette, looked up when the post is drawn.
 */
type Post = { column: number; row: number; motif: keyof typeof motifs; color: 'accent' | 'leaf' | 'glow' };

/**
 * Columns run from 0 to 4 and rows from 0 to 2. No two posts may share a day, as the position is
 * also the React key.
 */
const posts: readonly Post[] = [
  { column: 0, row: 0, motif: 'landscape', color: 'accent' },
  { column: 2, row: 0, motif: 'play', color: 'glow' },
  { column: 4, row: 0, motif: 'heart', color: 'leaf' },
  { column: 1, row: 1, motif: 'heart', color: 'glow' },
  { column: 3, row: 1, motif: 'landscape', color: 'leaf' },
  { column: 2, row: 2, motif: 'play', color: 'accent' },
];

/**
 * Row by row: index 7 gives column 2, row 1.
 */
const days = Array.from({ length: 15 }, (_, index) => ({ column: index % 5, row: Math.floor(index / 5) }));

/**
 * Column 2, row 1 lies at x = 145 + 2 × 34 = 213 and y = 64 + 1 × 36 = 100.
 */
const cornerOf = ({ column, row }: { column: number; row: number }) => ({
  x: FIRST_DAY.x + column * (DAY.width + DAY.gap),
  y: FIRST_DAY.y + row * (DAY.height + DAY.gap),
});

/** Illustration: the bird beside a calendar with planned posts. */
export function PlannerPicture() {
  // Also kept whole, since posts pick their colour by name and Bird takes the entire palette.
  const palette = usePalette();
  const { ink, paper, accent, glow, ground } = palette;
  return (
    <Svg width="100%" height="100%" viewBox={`0 0 ${STAGE.width} ${STAGE.height}`} aria-hidden>
      <Defs>
        <ClipPath id="frame">
          <Rect {...STAGE} rx={BorderRadiuses.MD} />
        </ClipPath>
      </Defs>
      <G clipPath="url(#frame)">
        <Rect {...STAGE} fill={accent} fillOpacity={0.12} />
        <Circle cx={231} cy={110} r={132} fill={accent} fillOpacity={0.1} />
        <Rect y={180} width={STAGE.width} height={18} fill={accent} fillOpacity={0.16} />

        <Rect x={133} y={28} width={193} height={152} rx={16} fill={paper} />
        <Path d="M133 56V44a16 16 0 0 1 16-16h161a16 16 0 0 1 16 16v12Z" fill={accent} />
        <Path d="M170 20v16M289 20v16" stroke={ink} strokeWidth={6} strokeLinecap="round" />
        <Rect x={200} y={39} width={59} height={6} rx={3} fill={Colors.White} />
        {days.map((day) => (
          <Rect
            key={`${day.column} ${day.row}`}
            {...cornerOf(day)}
            width={DAY.width}
            height={DAY.height}
            rx={7}
            fill={ground}
            fillOpacity={0.45}
          />
        ))}
        {posts.map(({ motif, color, ...day }) => {
          // With motif and color taken out, day holds just the position.
          const { x, y } = cornerOf(day);
          return (
            <G key={`${day.column} ${day.row}`} transform={`translate(${x} ${y})`}>
              <Rect width={DAY.width} height={DAY.height} rx={7} fill={palette[color]} />
              <Path d={motifs[motif]} fill={Colors.White} />
            </G>
          );
        })}

        <G transform="translate(2 43)">
          <Bird {...palette} />
        </G>
        <Circle cx={318} cy={166} r={21} fill={paper} />
        <Circle cx={318} cy={166} r={16} fill={glow} />
        <Path
          d="M318 157v9l6 4"
          stroke={Colors.Black}
          strokeWidth={3.5}
          strokeLinecap="round"
          strokeLinejoin="round"
          fill="none"
        />
      </G>
    </Svg>
  );
}
