import { between, intBetween } from '../../story/chance.ts';
import type { Palette } from './palettes.ts';

const range = (count: number) => Array.from({ length: count }, (_, index) => index);

/** Page background patterns by background key. */
export const PATTERNS: Record<string, (palette: Palette) => string> = {
  polka: ({ wall, body }) =>
    `<path d="M0 0h400v400H0z" fill="${wall}"/><g fill="${body}">${range(49)
      .map((n) => `<circle cx="${(n % 7) * 66 + (Math.floor(n / 7) % 2) * 33}" cy="${Math.floor(n / 7) * 66}" r="12"/>`)
      .join('')}</g>`,
  stripe: ({ wall, body }) =>
    `<path d="M0 0h400v400H0z" fill="${wall}"/><g stroke="${body}" stroke-width="28">${range(10)
      .map((n) => `<path d="M${n * 80 - 400} 400l400-400"/>`)
      .join('')}</g>`,
  waves: ({ wall, body }) =>
    `<path d="M0 0h400v400H0z" fill="${wall}"/><g fill="none" stroke="${body}" stroke-width="14">${range(9)
      .map((n) => `<path d="M-20 ${n * 52}q35-36 70 0t70 0 70 0 70 0 70 0 70 0"/>`)
      .join('')}</g>`,
  zigzag: ({ wall, body }) =>
    `<path d="M0 0h400v400H0z" fill="${wall}"/><g fill="none" stroke="${body}" stroke-width="14">${range(9)
      .map(
        (n) =>
          `<path d="M-20 ${n * 52 + 20}l35-30 35 30 35-30 35 30 35-30 35 30 35-30 35 30 35-30 35 30 35-30 35 30"/>`,
      )
      .join('')}</g>`,
};

/** Cover art for a record or video: a sun and hills, varied by `seed`. */
export function cover({ wall, table, body, light, dark }: Palette, seed: string): string {
  const sun = { x: intBetween(90, 310, 'sun', seed), r: intBetween(44, 86, 'size', seed) };
  const hill = (y: number, name: string) =>
    `M0 ${y}C${between(60, 140, name, seed)} ${y - 80} ${between(200, 300, name, seed)} ${y + 60} 400 ${y - 30}V400H0z`;
  return `
  <path d="M0 0h400v400H0z" fill="${wall}"/><circle cx="${sun.x}" cy="170" r="${sun.r}" fill="${body}"/><circle cx="${sun.x}" cy="170" r="${sun.r - 16}" fill="${light}" opacity=".35"/>
  <path d="${hill(262, 'far')}" fill="${table}"/><path d="${hill(308, 'middle')}" fill="${body}" opacity=".8"/><path d="${hill(352, 'near')}" fill="${dark}"/>`;
}

/** A retailer's logo, made of its initials. */
export function logo({ body, light, dark }: Palette, name: string): string {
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
