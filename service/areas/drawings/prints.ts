/*
 * Builds SVG strings for page patterns, cover art and logos. The pictures share a 400 by 400
 * canvas and come without an outer `<svg>` element, which the caller has to add, while a pattern
 * tile is a complete document. Tiles are drawn in `currentColor`, so one set of shapes serves both
 * the faint page background and the stronger preview.
 */
import { between, intBetween } from '../../story/chance.ts';
import type { Palette } from './palettes.ts';

type Tile = { width: number; height: number; shapes: string };

/**
 * The stroke takes its colour from the `color` attribute of the element around it, which the
 * tile's user sets.
 */
const line = (path: string, width: number) =>
  `<path d="${path}" fill="none" stroke="currentColor" stroke-width="${width}"/>`;

/** Page background patterns by background key, as tiles that repeat without a seam. */
const TILES: Record<string, Tile> = {
  polka: {
    width: 44,
    height: 44,
    shapes: '<g fill="currentColor"><circle cx="11" cy="11" r="5"/><circle cx="33" cy="33" r="5"/></g>',
  },
  stripe: { width: 40, height: 40, shapes: line('M-10 10 10-10M-10 50 50-10M30 50 50 30', 14) },
  waves: { width: 56, height: 28, shapes: line('M-14 14q14 16 28 0t28 0 28 0', 5) },
  zigzag: { width: 40, height: 28, shapes: line('M-20 24 0 4 20 24 40 4 60 24', 5) },
};

/**
 * Own keys only, so an inherited name such as `toString` is not taken for a pattern.
 */
export const isPattern = (name: string): boolean => Object.hasOwn(TILES, name);

/** A pattern's tile as an SVG document, for CSS. It is faint, so that texts stay readable on it. */
export function patternTile(name: string, colour: string): string {
  // An unknown name gives an empty 1 by 1 tile, so the page simply shows no pattern.
  const { width, height, shapes } = TILES[name] ?? { width: 1, height: 1, shapes: '' };
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" color="${colour}" opacity=".09">${shapes}</svg>`;
}

/** SVG content for a pattern's preview. */
export function patternPicture(name: string, { wall, body }: Palette): string | undefined {
  const tile = TILES[name];
  if (!tile) return undefined;
  // The scale doubles the tile: polka dots repeat every 88 units instead of 44.
  return `
  <defs><pattern id="tile" width="${tile.width}" height="${tile.height}" patternUnits="userSpaceOnUse" patternTransform="scale(2)" color="${body}">${tile.shapes}</pattern></defs>
  <path d="M0 0h400v400H0z" fill="${wall}"/><path d="M0 0h400v400H0z" fill="url(#tile)" opacity=".45"/>`;
}

/** Cover art for a record or video: a sun and hills, varied by `seed`. */
export function cover({ wall, table, body, light, dark }: Palette, seed: string): string {
  // The ranges keep the sun inside the picture even at their ends: 90 - 86 = 4 on the left and 310
  // + 86 = 396 on the right.
  const sun = { x: intBetween(90, 310, 'sun', seed), r: intBetween(44, 86, 'size', seed) };
  // A curve from edge to edge, closed along the bottom. For `y` 262 it starts at height 262, is
  // pulled towards 182 and then 322, and ends at 232.
  const hill = (y: number, name: string) =>
    `M0 ${y}C${between(60, 140, name, seed)} ${y - 80} ${between(200, 300, name, seed)} ${y + 60} 400 ${y - 30}V400H0z`;
  // Later paths cover earlier ones, so the hills must go from far to near.
  return `
  <path d="M0 0h400v400H0z" fill="${wall}"/><circle cx="${sun.x}" cy="170" r="${sun.r}" fill="${body}"/><circle cx="${sun.x}" cy="170" r="${sun.r - 16}" fill="${light}" opacity=".35"/>
  <path d="${hill(262, 'far')}" fill="${table}"/><path d="${hill(308, 'middle')}" fill="${body}" opacity=".8"/><path d="${hill(352, 'near')}" fill="${dark}"/>`;
}

/** A retailer's logo, made of its initials. */
export function logo({ body, light, dark }: Palette, name: string): string {
  // Anything but letters separates words, so "Kiln & Co" gives KC and a name without letters gives
  // an empty text.
  const letters = name
    .split(/[^\p{L}]+/u)
    .filter(Boolean)
    .slice(0, 2)
    .map(([first = '']) => first.toUpperCase());
  return `
  <path d="M0 0h400v400H0z" fill="${light}"/><circle cx="200" cy="200" r="132" fill="${body}"/><circle cx="200" cy="200" r="116" fill="none" stroke="${light}" stroke-width="4"/>
  <text x="200" y="240" text-anchor="middle" font-family="Georgia, serif" font-weight="700" font-size="112" letter-spacing="-4" fill="${light}">${letters.join('')}</text>
  <path d="M150 286h100" stroke="${dark}" stroke-width="6" stroke-linecap="round" opacity=".5"/>`;
}
