/*
 * Draws a layout as a small SVG card from its entry in layoutPictures. The frames of the tiles are
 * worked out first, the row with the text bars goes below the lowest of them, and the height
 * follows from that row. Shapes are painted in the order they are written, so the outline comes
 * last, over tiles that reach the edge.
 */
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { usePalette } from '@/modules/common';
import { Colors } from '@/theme/Colors';
import { layoutPictures, type LayoutPictureName, type LayoutSketch } from './layoutPictures';
import { MotifTile } from './MotifTile';

export const PICTURE_WIDTH = 179;

const PADDING = 7;
const GAP = 5;
const ROW_HEIGHT = 30;
const INNER_WIDTH = PICTURE_WIDTH - 2 * PADDING;

/** A decorative sketch of how a layout looks on the public page. */
export function LayoutPicture({ name }: { name: LayoutPictureName }) {
  const { ink, inkOpposite, paper, ground } = usePalette();
  const { motif, thumbnail, isPlayable, tiles }: LayoutSketch = layoutPictures[name];
  // Without tiles there is no first frame, and the play button, if any, moves into the row.
  const frames = tiles ? tileFrames(tiles) : [];
  const [first] = frames;
  // PADDING is the result when there are no frames, for a height of 7 + 30 + 7 = 44. A single tile
  // 100 high gives 7 + 100 + 5 = 112, and a height of 149.
  const rowTop = Math.max(PADDING, ...frames.map(({ y, height }) => y + height + GAP));
  const rowMiddle = rowTop + ROW_HEIGHT / 2;
  const height = Math.round(rowTop + ROW_HEIGHT + PADDING);
  const textLeft = PADDING + (thumbnail ? ROW_HEIGHT + 9 : 3);
  const rowEnd = PICTURE_WIDTH - PADDING - 11;
  // The inset of half a unit keeps the outline, which is centred on the rectangle's edge, inside
  // the picture.
  const card = { x: 0.5, y: 0.5, width: PICTURE_WIDTH - 1, height: height - 1, rx: 12 };

  return (
    <Svg width={PICTURE_WIDTH} height={height} aria-hidden>
      <Rect {...card} fill={paper} />
      {frames.map((frame, index) => (
        <MotifTile key={index} motif={motif} index={index} radius={6} {...frame} />
      ))}
      {isPlayable && first && (
        <PlayButton
          x={first.x + first.width / 2}
          y={first.y + first.height / 2}
          radius={14}
          fill={Colors.Black}
          arrow={Colors.White}
        />
      )}
      {thumbnail && (
        <MotifTile
          motif={thumbnail === 'round' ? 'person' : motif}
          x={PADDING}
          y={rowTop}
          width={ROW_HEIGHT}
          height={ROW_HEIGHT}
          radius={thumbnail === 'round' ? ROW_HEIGHT / 2 : 6}
        />
      )}
      <Rect x={textLeft} y={rowMiddle - 8} width={78} height={6} rx={3} fill={ink} opacity={0.8} />
      <Rect x={textLeft} y={rowMiddle + 3} width={48} height={5} rx={2.5} fill={ink} opacity={0.2} />
      {isPlayable && !first ? (
        <PlayButton x={rowEnd - 2} y={rowMiddle} radius={10} fill={ink} arrow={inkOpposite} />
      ) : (
        [-5, 0, 5].map((dy) => <Circle key={dy} cx={rowEnd + 3} cy={rowMiddle + dy} r={1.4} fill={ink} opacity={0.4} />)
      )}
      <Rect {...card} fill="none" stroke={ground} />
    </Svg>
  );
}

type PlayButtonProps = { x: number; y: number; radius: number; fill: string; arrow: string };

/**
 * Drawn around the origin with radius 10 and then scaled, so the arrow grows with the circle:
 * radius 14 scales both by 1.4.
 */
function PlayButton({ x, y, radius, fill, arrow }: PlayButtonProps) {
  return (
    <G transform={`translate(${x} ${y}) scale(${radius / 10})`}>
      <Circle r={10} fill={fill} />
      <Path d="M-2.5-3.8L4.2 0L-2.5 3.8Z" fill={arrow} stroke={arrow} strokeLinejoin="round" />
    </G>
  );
}

/** A tile that doesn't fit runs past the picture's edge, as in a carousel. */
function tileFrames({ columns, rows = 1, ratio }: NonNullable<LayoutSketch['tiles']>) {
  // A fraction in columns leaves the last tile cut off. For 2.5, three tiles are laid out, each
  // (165 - 10) / 2.5 = 62 wide; the third starts at 141 and would end at 203, beyond the width of
  // 179. For 2, both are 80 wide and end at 172, inside the padding.
  const perRow = Math.ceil(columns);
  const width = (INNER_WIDTH - (perRow - 1) * GAP) / columns;
  const height = width / ratio;
  return Array.from({ length: perRow * rows }, (_, index) => ({
    x: PADDING + (index % perRow) * (width + GAP),
    y: PADDING + Math.floor(index / perRow) * (height + GAP),
    width,
    height,
  }));
}
