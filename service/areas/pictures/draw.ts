/*
 * Paints a picture from its name, pixel by pixel. The name seeds a random generator and picks a
 * scene, which returns a list of layers; for each pixel the layers are blended from first to last,
 * so later ones lie on top. Shapes are signed distance functions that `edged` turns into coverage.
 * Where a scene draws random numbers, their order matters: adding, removing or moving a `random()`
 * call shifts the later values and so changes existing pictures.
 */
import { encodePng } from './png.ts';

type Colour = readonly [number, number, number];
/** `cover` is the layer's alpha at a point, 0 to 1. Both coordinates are in units of the image's height. */
type Layer = { cover: (x: number, y: number) => number; colour: (x: number, y: number) => Colour };

/**
 * Generates a seed image: "portrait-…" shows a person, "avatar-blue" a friendly creature, "pot-…" a piece of pottery,
 * anything else a landscape. The name seeds the randomness, so the image is the same in every run.
 */
export function drawPicture(name: string, width: number, height: number): Buffer<ArrayBuffer> {
  const random = randomFrom(name);
  const layers = sceneOf(name)(random, width / height);
  return encodePng(width, height, (px, py) => {
    // Dividing both by the height keeps circles round: in a 640 by 360 picture, x runs from 0 to
    // about 1.78 and y from 0 to 1.
    const x = px / height;
    const y = py / height;
    return layers.reduce<Colour>(
      (below, { cover, colour }) => {
        const share = cover(x, y);
        return share === 0 ? below : mix(below, colour(x, y), share);
      },
      [0, 0, 0],
    );
  });
}

type Scene = (random: () => number, ratio: number) => Layer[];

function sceneOf(name: string): Scene {
  if (name.startsWith('portrait')) return portrait;
  const color = name.replace('avatar-', '');
  if (isAvatarColor(color)) return avatar(AVATAR_HUES[color]);
  return name.startsWith('pot') ? pottery : landscape;
}

const landscape: Scene = (random, ratio) => {
  const hue = random() * 360;
  const sun = { x: ratio * (0.2 + random() * 0.6), y: 0.2 + random() * 0.2, radius: 0.08 + random() * 0.05 };
  // The hills go from far to near: each later one has a lower base line, is darker and covers the
  // foot of the one behind.
  const hills = [0.48, 0.62, 0.78].map((top, depth) => {
    const [swing, phase, pace] = [0.05 + random() * 0.06, random() * 6, 2 + random() * 3];
    const ridge = (x: number) =>
      top + swing * Math.sin(x * pace + phase) + swing * 0.3 * Math.sin(x * pace * 2.7 + phase);
    return filled(
      (x, y) => ridge(x) - y,
      gradient(hsl(hue + 20, 0.4, 0.56 - depth * 0.14), hsl(hue, 0.42, 0.42 - depth * 0.13)),
    );
  });
  return [
    background(hsl(hue + 40, 0.62, 0.8), hsl(hue + 80, 0.75, 0.88)),
    filled(circle(sun.x, sun.y, sun.radius), () => hsl(hue + 90, 0.9, 0.94)),
    ...hills,
  ];
};

const pottery: Scene = (random, ratio) => {
  const hue = 10 + random() * 40;
  const glaze = random() < 0.5 ? 190 + random() * 40 : 15 + random() * 30;
  const centre = ratio / 2;
  const [top, foot] = [0.24 + random() * 0.14, 0.8];
  const widths = [
    0.08 + random() * 0.1,
    0.05 + random() * 0.12,
    0.15 + random() * 0.09,
    0.13 + random() * 0.08,
    0.08 + random() * 0.05,
  ];
  const halfWidth = (y: number) => interpolate(widths, (y - top) / (foot - top));
  // Taking the largest distance intersects the shapes: a point is inside only if it is within the
  // width at its height, below the rim and above the foot.
  const body = (x: number, y: number) => Math.max(Math.abs(x - centre) - halfWidth(y), top - y, y - foot);
  const dip = top + (foot - top) * (0.35 + random() * 0.3);
  // The cosine peaks where the offset from the centre is -0.4 half-widths, so the brightest strip
  // lies a little left of the middle and follows the pot's outline.
  const lit = (x: number, y: number) => 0.16 * Math.cos(((x - centre) / halfWidth(y)) * 1.5 + 0.6);
  return [
    background(hsl(hue, 0.3, 0.9), hsl(hue, 0.28, 0.82)),
    filled((_x, y) => 0.72 - y, gradient(hsl(hue, 0.24, 0.72), hsl(hue, 0.22, 0.62))),
    softened(ellipse(centre + 0.06, foot, 0.24, 0.035), () => hsl(hue, 0.25, 0.4)),
    filled(body, (x, y) => hsl(hue + 8, 0.3, 0.58 + lit(x, y))),
    filled(
      (x, y) => Math.max(body(x, y), y - dip - 0.012 * Math.sin(x * 40)),
      (x, y) => hsl(glaze, 0.38, 0.36 + lit(x, y)),
    ),
    filled(ellipse(centre, top, halfWidth(top), 0.018), () => hsl(glaze, 0.3, 0.2)),
  ];
};

/**
 * The layer order hides what lies behind: hair first, then shoulders, neck and face over it, and
 * finally a slanted fringe over the forehead.
 */
const portrait: Scene = (random, ratio) => {
  const hue = random() * 360;
  const skin = hsl(18 + random() * 12, 0.42, 0.36 + random() * 0.38);
  const hair = hsl(20, 0.35, 0.1 + random() * 0.22);
  const centre = ratio / 2;
  const long = random() < 0.6;
  return [
    background(hsl(hue, 0.55, 0.78), hsl(hue + 40, 0.55, 0.66)),
    filled(long ? ellipse(centre, 0.5, 0.2, 0.28) : ellipse(centre, 0.42, 0.2, 0.2), () => hair),
    filled(ellipse(centre, 1.06, 0.36, 0.34), gradient(hsl(hue + 180, 0.35, 0.45), hsl(hue + 180, 0.4, 0.32))),
    filled(ellipse(centre, 0.7, 0.075, 0.14), () => mix(skin, [0, 0, 0], 0.12)),
    filled(ellipse(centre, 0.47, 0.145, 0.185), () => skin),
    filled(
      (x, y) => Math.max(ellipse(centre, 0.4, 0.175, 0.17)(x, y), y - 0.36 - (x - centre) * 0.35),
      () => hair,
    ),
  ];
};

const AVATAR_HUES = { blue: 216, green: 96, purple: 276 };
type AvatarColor = keyof typeof AVATAR_HUES;
export const isAvatarColor = (name: string): name is AvatarColor => Object.hasOwn(AVATAR_HUES, name);

/** A round creature that looks up over the picture's lower edge. */
const avatar =
  (hue: number): Scene =>
  () => {
    const ink = hsl(hue + 16, 0.6, 0.16);
    const body = ellipse(0.5, 0.74, 0.34, 0.42);
    // A ring of radius 0.085 and half-thickness 0.014, cut to the part below y = 0.62, which
    // leaves the curve of a mouth.
    const smile: Distance = (x, y) => Math.max(Math.abs(Math.hypot(x - 0.5, y - 0.6) - 0.085) - 0.014, 0.62 - y);
    const eyes = [0.39, 0.61].flatMap((x) => [
      filled(circle(x, 0.54, 0.062), () => [255, 255, 255]),
      filled(circle(x + 0.008, 0.528, 0.034), () => ink),
      filled(circle(x + 0.02, 0.514, 0.011), () => [255, 255, 255]),
    ]);
    return [
      background(hsl(hue - 18, 0.82, 0.87), hsl(hue + 12, 0.74, 0.76)),
      filled(circle(0.82, 0.2, 0.09), () => hsl(44, 0.95, 0.72)),
      ...[0.3, 0.7].map((x) => filled(circle(x, 0.4, 0.085), () => hsl(hue, 0.62, 0.46))),
      filled(body, gradient(hsl(hue - 10, 0.72, 0.64), hsl(hue + 8, 0.66, 0.42))),
      ...[0.31, 0.69].map((x) => softened(ellipse(x, 0.635, 0.05, 0.03), () => hsl(345, 0.85, 0.74))),
      ...eyes,
      filled(smile, () => ink),
    ];
  };

/** Signed distance to a shape's edge: negative inside. */
type Distance = (x: number, y: number) => number;

const circle = (cx: number, cy: number, radius: number): Distance => ellipse(cx, cy, radius, radius);
/**
 * Exact for circles, approximate for other ellipses, but zero on the edge in both. For a circle of
 * radius 0.2, a point 0.3 from the centre gives (1.5 - 1) * 0.2 = 0.1.
 */
const ellipse =
  (cx: number, cy: number, rx: number, ry: number): Distance =>
  (x, y) =>
    (Math.hypot((x - cx) / rx, (y - cy) / ry) - 1) * Math.min(rx, ry);

/**
 * Turns a distance into alpha with a ramp centred on the edge. With softness 0.06, a distance of 0
 * gives 0.5, -0.03 gives 1 and 0.03 gives 0.
 */
const edged =
  (softness: number) =>
  (distance: Distance, colour: Layer['colour']): Layer => ({
    cover: (x, y) => Math.min(1, Math.max(0, 0.5 - distance(x, y) / softness)),
    colour,
  });
const filled = edged(0.004);
const softened = edged(0.06);

/**
 * The blend spans the whole picture's height, not the shape's: at y = 0.5 it is half of each
 * colour, wherever the shape begins.
 */
const gradient =
  (above: Colour, below: Colour): Layer['colour'] =>
  (_x, y) =>
    mix(above, below, Math.min(1, y));
const background = (above: Colour, below: Colour): Layer => ({ cover: () => 1, colour: gradient(above, below) });

const mix = (from: Colour, to: Colour, share: number): Colour => [
  from[0] + (to[0] - from[0]) * share,
  from[1] + (to[1] - from[1]) * share,
  from[2] + (to[2] - from[2]) * share,
];

function hsl(hue: number, saturation: number, lightness: number): Colour {
  const channel = (offset: number) => {
    // The double remainder wraps hues outside 0 to 360, since scenes add offsets without wrapping:
    // 400 becomes 40, and -20 would become 340.
    const k = (offset + (((hue % 360) + 360) % 360) / 30) % 12;
    return (
      255 * (lightness - saturation * Math.min(lightness, 1 - lightness) * Math.max(-1, Math.min(k - 3, 9 - k, 1)))
    );
  };
  return [channel(0), channel(8), channel(4)];
}

/** Cosine interpolation between evenly spaced values; `at` runs from 0 to 1. */
function interpolate(values: number[], at: number): number {
  const position = Math.min(1, Math.max(0, at)) * (values.length - 1);
  // Capped so that a next value exists: with five values, an `at` of 1 gives position 4 but index
  // 3, and the full step lands on the last value.
  const index = Math.min(values.length - 2, Math.floor(position));
  const [from = 0, to = 0] = [values[index], values[index + 1]];
  return from + (to - from) * (0.5 - 0.5 * Math.cos((position - index) * Math.PI));
}

function randomFrom(name: string): () => number {
  let state = Array.from(name).reduce((hash, letter) => Math.imul(hash ^ letter.charCodeAt(0), 16777619), 2166136261);
  return () => {
    state = Math.imul(state ^ (state >>> 15), state | 1) + 0x6d2b79f5;
    // `>>> 0` makes the 32 bits unsigned, so the result is at least 0 and below 1.
    return ((state ^ (state >>> 13)) >>> 0) / 2 ** 32;
  };
}
