import { pick } from '../../story/chance.ts';

const COLOURS = ['#0b6e4f', '#b3541e', '#3d5a98', '#8c2f5e', '#5b4b8a'] as const;

/** A link app's icon: its first letter on a colour of its own. */
export const iconOf = (id: string) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48">
  <rect width="48" height="48" rx="12" fill="${pick(COLOURS, 'icon', id)}"/>
  <text x="24" y="32" fill="#fff" font-family="sans-serif" font-size="22" font-weight="700" text-anchor="middle">${letterOf(id)}</text>
</svg>`;

const letterOf = (id: string) => /\w/.exec(id)?.[0].toUpperCase() ?? '';
