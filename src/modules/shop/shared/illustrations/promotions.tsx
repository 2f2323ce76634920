/*
 * Pictures that promote parts of the shop, each a function that turns a palette into one SVG
 * group. Later shapes cover earlier ones, so the order of the elements makes the depth: the plant
 * and the bottle come before the shopping bag and stand in it, while the headphones come after and
 * hang in front. In `upgradeLinks` a short piece of the plain link is painted again over the
 * golden one, at 72 to 94 on its lower edge, so that the two look interlocked. Moving either link
 * means moving that piece too.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { Bird } from '@/modules/common';
import { Colors } from '@/theme/Colors';
import { line, type Drawing } from './drawing';
import { Coin, Heart, Post, Sparkle } from './parts';
import { Product, ProductTile } from './products';
import { Storefront } from './Storefront';

/** The bird fills a shopping bag. */
export const addProducts: Drawing = (palette) => (
  <G>
    <Circle cx={100} cy={96} r={90} fill={palette.accent} fillOpacity={0.1} />
    <Ellipse cx={100} cy={187} rx={96} ry={6} fill={palette.ground} />
    <Rect x={32} y={152} width={66} height={34} rx={5} fill={Colors.Orange} />
    <Rect x={58} y={152} width={14} height={14} fill={Colors.BgYellow} />
    <G transform="translate(-10 40) scale(0.82)">
      <Bird {...palette} />
    </G>
    <Product {...palette} name="plant" x={156} y={110} size={48} turn={-8} />
    <Product {...palette} name="bottle" x={179} y={106} size={46} turn={10} />
    <Path d="M118 120h70l5 57a8 8 0 0 1-8 9h-64a8 8 0 0 1-8-9Z" fill={Colors.LightBlue} />
    <Path d="M138 132c0 20 30 20 30 0" stroke={Colors.White} strokeWidth={6} {...line} />
    <Product {...palette} name="headphones" x={122} y={94} size={42} turn={-12} />
    <Sparkle x={154} y={44} color={palette.glow} size={22} />
    <Sparkle x={178} y={66} color={palette.leaf} size={14} />
  </G>
);

/** A plain link joined to a golden one. */
export const upgradeLinks: Drawing = (palette) => (
  <G>
    <Circle cx={100} cy={96} r={88} fill={Colors.White} fillOpacity={0.35} />
    <Rect x={21} y={122} width={96} height={40} rx={20} stroke={palette.accent} strokeWidth={14} fill="none" />
    <Rect x={83} y={142} width={96} height={40} rx={20} stroke={palette.glow} strokeWidth={14} fill="none" />
    <Path d="M72 162h22" stroke={palette.accent} strokeWidth={14} />
    <G transform="translate(-4 5.5) scale(0.8)">
      <Bird {...palette} />
    </G>
    <Coin x={126} y={48} size={28} />
    <Coin x={158} y={82} />
    <Coin x={164} y={36} size={18} />
    <Sparkle x={182} y={124} color={Colors.White} size={20} />
    <Sparkle x={34} y={186} color={Colors.White} />
  </G>
);

/** Balloons lift a shop, on whose roof the bird sits. */
export const claimShop: Drawing = (palette) => (
  <G>
    <Path d="M69 40 98 98M121 50 98 98M97 40l1 58" stroke={palette.ink} strokeWidth={1.5} />
    <Ellipse cx={68} cy={28} rx={16} ry={19} fill={palette.glow} />
    <Ellipse cx={122} cy={38} rx={16} ry={19} fill={palette.leaf} />
    <Ellipse cx={97} cy={22} rx={18} ry={22} fill={palette.accent} />
    <G transform="translate(-3 70) scale(1.45)">
      <Storefront wall={Colors.LightPurple} />
    </G>
    <G transform="translate(16 41) scale(0.4)">
      <Bird {...palette} />
    </G>
  </G>
);

/** A paper plane leaves the shop. */
export const shareShop: Drawing = () => (
  <G>
    <G transform="translate(-8 11)">
      <Storefront awning={Colors.Yellow} />
    </G>
    <Path d="M50 24c4-10 10-13 18-12" stroke={Colors.Black} strokeWidth={2.5} strokeDasharray="1 5" {...line} />
    <Path d="M98 2 66 12l11 6Z" fill={Colors.White} />
    <Path d="M98 2 77 18l4 14Z" fill={Colors.LightBlue} />
  </G>
);

/**
 * The post of 120 × 192 is scaled to about 113 × 180, then turned by 5 degrees around 60,96, and
 * finally moved by 22,10, which keeps it within the scene's 160 × 200. The heart and the handbag's
 * tile come last because they overlap the post's edges. The palette goes on to both the post and
 * the tile, since each draws a product with it.
 */
export const shoppablePost: Drawing = (palette) => (
  <G>
    <G transform="translate(22 10) rotate(5 60 96) scale(0.94)">
      <Post {...palette} />
    </G>
    <Heart x={134} y={30} size={34} />
    <ProductTile {...palette} name="handbag" x={30} y={162} size={48} turn={-8} />
  </G>
);
