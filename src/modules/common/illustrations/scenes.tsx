/*
 * Holds the drawings that `Illustration` picks from by name. Each is a function from a palette to
 * a group with the bird and some props to its right or around it. They share the bird's
 * coordinates, so things that stand on the ground end near y = 136. The order of the children
 * decides what covers what.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Bird } from './Bird';
import type { Palette } from './palette';

/**
 * Scenes are called as plain functions, not rendered as components, so they shouldn't use hooks:
 * those would belong to the caller and change with the scene's name.
 */
type Scene = (palette: Palette) => React.ReactElement;

/**
 * The handle starts 14 right of and 14 below the lens's centre, about 19.8 away, which puts it on
 * the ring of radius 20.
 */
const noResults: Scene = (palette) => (
  <G>
    <Bird {...palette} />
    <Path d="m172 112 14 16" stroke={palette.accent} strokeWidth={8} strokeLinecap="round" />
    <Circle cx={158} cy={98} r={20} fill={palette.accent} fillOpacity={0.2} stroke={palette.accent} strokeWidth={6} />
    <Path d="M148 94c2-5 6-8 12-8" stroke={palette.paper} strokeWidth={4} strokeLinecap="round" fill="none" />
  </G>
);

/**
 * The plug's pins and the socket's slots share x = 165 and x = 175, so they have to move together.
 * The sparks sit in the gap between them, from y = 100 to y = 122.
 */
const unplugged: Scene = (palette) => (
  <G>
    <Bird {...palette} />
    <Path d="M150 52c16 0 22 10 20 24" stroke={palette.accent} strokeWidth={5} strokeLinecap="round" fill="none" />
    <Rect x={160} y={76} width={20} height={16} rx={4} fill={palette.accent} />
    <Path d="M165 92v8M175 92v8" stroke={palette.accent} strokeWidth={4} strokeLinecap="round" />
    <Path d="m152 104-7 5M188 104l7 5M170 109v6" stroke={palette.glow} strokeWidth={4} strokeLinecap="round" />
    <Rect x={152} y={122} width={36} height={14} rx={5} fill={palette.accent} fillOpacity={0.3} />
    <Path d="M165 122v6M175 122v6" stroke={palette.ink} strokeWidth={4} strokeLinecap="round" />
  </G>
);

const computer: Scene = (palette) => (
  <G>
    <Rect x={128} y={78} width={66} height={44} rx={7} fill={palette.accent} />
    <Rect x={134} y={84} width={54} height={32} rx={3} fill={palette.paper} />
    <Path d="M161 122v12M148 136h26" stroke={palette.accent} strokeWidth={6} strokeLinecap="round" />
    <Rect x={141} y={91} width={26} height={5} rx={2.5} fill={palette.glow} />
    <Rect x={141} y={101} width={38} height={5} rx={2.5} fill={palette.ground} />
    <Bird {...palette} />
  </G>
);

/**
 * The hat has to come after the bird to cover its head. Each square turns about its own centre,
 * such as 35, 39 for the one at 30, 34, so moving a square means changing its rotation too.
 */
const party: Scene = (palette) => (
  <G>
    <Bird {...palette} />
    <Path d="m94 27 16-25 12 28Z" fill={palette.glow} />
    <Circle cx={110} cy={3} r={4} fill={palette.accent} />
    <Path d="m101 17 16 3" stroke={palette.accent} strokeWidth={4} />
    <Rect x={30} y={34} width={10} height={10} rx={2} transform="rotate(20 35 39)" fill={palette.accent} />
    <Rect x={150} y={18} width={10} height={10} rx={2} transform="rotate(-24 155 23)" fill={palette.leaf} />
    <Circle cx={58} cy={22} r={5} fill={palette.leaf} />
    <Circle cx={172} cy={54} r={5} fill={palette.accent} />
    <Path d="M164 84c6-4 10 4 16 0" stroke={palette.glow} strokeWidth={4} strokeLinecap="round" fill="none" />
    <Path d="M22 62c6-4 10 4 16 0" stroke={palette.leaf} strokeWidth={4} strokeLinecap="round" fill="none" />
  </G>
);

/**
 * The arrow is one path: the shaft up to 159, 86, then a move to 149, 96 and the two strokes of
 * the head. Its x = 159 is the middle of the device.
 */
const newVersion: Scene = (palette) => (
  <G>
    <Rect x={138} y={66} width={42} height={70} rx={9} fill={palette.accent} />
    <Rect x={144} y={74} width={30} height={50} rx={3} fill={palette.paper} />
    <Path
      d="M159 114V86m-10 10 10-10 10 10"
      stroke={palette.glow}
      strokeWidth={6}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
    <Bird {...palette} />
  </G>
);

/**
 * The bolt starts inside the cloud and ends at y = 130, below the cloud's base at 118, so it has
 * to be drawn after it.
 */
const storm: Scene = (palette) => (
  <G>
    <Bird {...palette} />
    <Path
      d="M150 118c-10 0-14-7-12-14 2-6 8-8 12-7 2-9 10-13 18-10 6 2 9 7 9 12 8 0 12 5 11 11-1 5-5 8-10 8Z"
      fill={palette.accent}
    />
    <Path
      d="m165 96-9 14h12l-8 20"
      stroke={palette.glow}
      strokeWidth={5}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </G>
);

/**
 * Basket, handles and the short line are symmetrical about x = 164.
 */
const emptyBasket: Scene = (palette) => (
  <G>
    <Bird {...palette} />
    <Path d="M138 106h52l-5 26c-1 3-3 4-6 4h-30c-3 0-5-1-6-4Z" fill={palette.glow} />
    <Path d="m138 106 10-12M190 106l-10-12" stroke={palette.glow} strokeWidth={6} strokeLinecap="round" />
    <Path d="M156 120h16" stroke={palette.inkOpposite} strokeWidth={5} strokeLinecap="round" />
  </G>
);

/**
 * A scene added here becomes a valid `name` for `Illustration`, since `SceneName` is derived from
 * the keys.
 */
export const scenes = { noResults, unplugged, computer, party, newVersion, storm, emptyBasket };
export type SceneName = keyof typeof scenes;
