import type { ViewStyle } from 'react-native';

export type Corners = 'slight' | 'rounded' | 'circular' | 'circularLeft';

type Box = {
  /** A `card` is an outline that hides what is behind it. */
  paint: 'solid' | 'outline' | 'card' | 'shadow';
  corners?: Corners;
  /** Without it, the box fills the drawing but for a margin. */
  position?: Pick<ViewStyle, 'top' | 'left' | 'right' | 'bottom' | 'width' | 'height'>;
};

/** A solid shape, drawn in a space of 48 by 28 and stretched to the button. */
type Cutout = { path: string };

export type Layer = Box | Cutout;

const withCorners = (corners: Corners, boxes: readonly Box[]) => boxes.map((box) => ({ ...box, corners }));

const fill: readonly Box[] = [{ paint: 'solid' }];
const outline: readonly Box[] = [{ paint: 'outline' }];
const softShadow: readonly Box[] = [{ paint: 'shadow' }, { paint: 'card' }];
const hardShadow: readonly Box[] = [
  { paint: 'solid', position: { top: 3, left: 3, right: 1, bottom: 1 } },
  { paint: 'card', position: { top: 1, left: 1, right: 3, bottom: 3 } },
];
const corner = { width: 6, height: 6 };

/** What each button style looks like, by the service's key. Later layers cover earlier ones. */
export const buttonDrawings = {
  default: withCorners('slight', fill),
  fill,
  fillrounded: withCorners('rounded', fill),
  fillcircular: withCorners('circular', fill),
  outline,
  outlinerounded: withCorners('rounded', outline),
  outlinecircular: withCorners('circular', outline),
  hardshadow: hardShadow,
  hardshadowrounded: withCorners('rounded', hardShadow),
  hardshadowcircular: withCorners('circular', hardShadow),
  softshadow: softShadow,
  softshadowrounded: withCorners('rounded', softShadow),
  softshadowcircular: withCorners('circular', softShadow),
  'torn-edges': [
    {
      path: 'M0 4l3-3 4 2 3-3 5 4 4-2 3 2 5-4 4 3 3-2 4 3 3-3 4 2 3-1v22l-4 3-3-2-4 3-5-4-3 2-4-2-3 3-5-2-4 3-3-3-4 2-3-3-3 1z',
    },
  ],
  'jiggly-edges': [{ path: 'M0 2.5q3-5 6 0t6 0 6 0 6 0 6 0 6 0 6 0 6 0v23q-3 5-6 0t-6 0-6 0-6 0-6 0-6 0-6 0-6 0z' }],
  'formal-2-stroke': [
    { paint: 'outline', position: { top: 2, left: 5, right: 5, bottom: 2 } },
    { paint: 'outline', position: { top: 5, left: 2, right: 2, bottom: 5 } },
  ],
  frost: withCorners('circular', [{ paint: 'shadow' }, ...fill]),
  vector: [
    { paint: 'outline', position: { top: 4, left: 4, right: 4, bottom: 4 } },
    { paint: 'card', position: { top: 2, left: 2, ...corner } },
    { paint: 'card', position: { bottom: 2, left: 2, ...corner } },
    { paint: 'card', position: { top: 2, right: 2, ...corner } },
    { paint: 'card', position: { bottom: 2, right: 2, ...corner } },
  ],
  'alternating-shapes': withCorners('circularLeft', fill),
} satisfies Record<string, readonly Layer[]>;

export type ButtonStyle = keyof typeof buttonDrawings;
