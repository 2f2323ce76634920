/*
 * Builds a film of one clip, from time 0 to 1, in which four products float down by parachute in
 * front of a shop while a bird waits. Each parcel consists of two actors, a canopy and a product,
 * that share one descent at different heights. The order of the final array decides what covers
 * what, from the shop at the back to the sparkles in front.
 */
import { G, Path } from 'react-native-svg';
import { Bird } from '@/modules/common';
import { Colors } from '@/theme/Colors';
import { line } from '../../shared/illustrations/drawing';
import { Canopy } from '../../shared/illustrations/notices';
import { Sparkle } from '../../shared/illustrations/parts';
import { Product, type ProductName } from '../../shared/illustrations/products';
import { Storefront } from '../../shared/illustrations/Storefront';
import { popUp, poses, type Change, type Film } from './film';

/**
 * Stands still until 0.84, then swells to 1.05 and is back at its size at 1, around the last
 * landing at 0.86.
 */
const shop: Film[number] = {
  width: 226,
  height: 196,
  draw: () => (
    <G transform="scale(2.7) translate(-50 -53)">
      <Storefront wall={Colors.LightPurple} awning={Colors.Yellow} />
    </G>
  ),
  moves: poses({ x: 196, y: 282 }, { at: 0.84 }, { at: 0.92, y: 275, size: 1.05 }, { at: 1, y: 282, size: 1 }),
};

/** The bird waits in its sunglasses. */
const bird: Film[number] = {
  width: 122,
  height: 104,
  draw: (palette) => (
    <G transform="scale(0.86) translate(-85 -82)">
      <Bird {...palette} />
      <Path d="M104 44 82 39" stroke={Colors.Pink} strokeWidth={4} {...line} />
      <Path d="M101 39h24c1 9-4 15-11 15s-13-5-13-15Z" fill={Colors.Pink} />
      <Path d="m107 48 5-6" stroke={Colors.White} strokeWidth={2.5} {...line} />
    </G>
  ),
  moves: poses({ x: 56, y: 330 }, { at: 0.1 }, { at: 0.4, turn: -9 }, { at: 0.75 }, { at: 0.9, turn: 0 }),
};

const parcels: { name: ProductName; color: string; x: number }[] = [
  { name: 'plant', color: Colors.Yellow, x: 280 },
  { name: 'sneaker', color: Colors.Rose, x: 126 },
  { name: 'handbag', color: Colors.Green, x: 204 },
  { name: 'headphones', color: Colors.LightBlue, x: 166 },
];

const ground = 356;

/** A product lands by parachute, which then folds up. */
const landing = parcels.flatMap(({ name, color, x }, index): Film => {
  // The starts are 0.14 apart and a descent takes 0.42, so the parcels overlap. The fourth starts
  // at 0.44, lands at 0.86 and has lost its canopy by 0.94, before the clip ends at 1.
  const start = 0.02 + index * 0.14;
  const end = start + 0.42;
  // `below` is 0 for the canopy and 48 for the product, which keeps them 48 apart on the way down.
  // The product's middle stops at 356 - 48 + 48 = 356; the canopy stops at 308 and then sinks to
  // 356 as it shrinks.
  const descent = (below: number, ...later: Change[]) =>
    poses(
      { x: x - 24, y: 42 + below, turn: 8, opacity: 0 },
      { at: start },
      { at: start + 0.06, opacity: 1 },
      { at: start + 0.2, x: x + 14, y: 160 + below, turn: -7 },
      { at: end, x, y: ground - 48 + below, turn: 0 },
      ...later,
    );
  return [
    {
      width: 60,
      height: 72,
      draw: ({ ink }) => (
        <G transform="translate(0 -6)">
          <Canopy color={color} ink={ink} />
        </G>
      ),
      moves: descent(0, { at: end + 0.08, y: ground, size: 0.3, opacity: 0 }),
    },
    {
      width: 46,
      height: 46,
      draw: (palette) => <Product {...palette} name={name} x={0} y={0} size={46} />,
      moves: descent(48),
    },
  ];
});

/**
 * popUp needs 0.16 to settle, so a sparkle at 0.84 is finished exactly at 1.
 */
const sparkleAt = (x: number, y: number, color: string, at: number): Film[number] => ({
  width: 28,
  height: 28,
  draw: () => <Sparkle x={0} y={0} size={28} color={color} />,
  moves: popUp(x, y, at),
});

/** Products are delivered to a shop while its owner takes a break. */
export const delivery: Film = [
  shop,
  bird,
  ...landing,
  sparkleAt(82, 150, Colors.White, 0.8),
  sparkleAt(196, 96, Colors.Yellow, 0.76),
  sparkleAt(290, 150, Colors.White, 0.84),
];
