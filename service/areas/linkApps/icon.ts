import { pick } from '../../story/chance.ts';

const COLOURS = ['#0b6e4f', '#b3541e', '#3d5a98', '#8c2f5e', '#5b4b8a'] as const;

/** Stroked paths in the icon's 48 × 48 viewBox. */
const GLYPHS = new Map([
  ['text-and-media', 'M14 16h20M14 24h20M14 32h12'],
  ['text', 'M14 14h20v13l-7 7H14zM34 27h-7v7M19 21h10'],
  ['opening-hours', 'M24 13a11 11 0 1 0 0 22a11 11 0 1 0 0-22M24 18v6l4 3'],
  ['social', 'M21 15a4 4 0 1 0 0 8a4 4 0 1 0 0-8M13 34a8 7 0 0 1 16 0M30 15.5a4 4 0 0 1 0 7M32 28a7 7 0 0 1 3 6'],
]);

/** A link app's icon: its glyph, or else its first letter, on a colour of its own. */
export const iconOf = (id: string) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48">
  <rect width="48" height="48" rx="12" fill="${pick(COLOURS, 'icon', id)}"/>
  ${markOf(id)}
</svg>`;

function markOf(id: string): string {
  const path = GLYPHS.get(id);
  return path
    ? `<path d="${path}" fill="none" stroke="#fff" stroke-width="2.2" stroke-linecap="round" stroke-linejoin="round"/>`
    : `<text x="24" y="32" fill="#fff" font-family="sans-serif" font-size="22" font-weight="700" text-anchor="middle">${letterOf(id)}</text>`;
}

const letterOf = (id: string) => /\w/.exec(id)?.[0].toUpperCase() ?? '';
