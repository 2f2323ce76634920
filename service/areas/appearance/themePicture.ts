/*
 * Draws a theme as SVG, either as a phone-sized page preview or as the background alone. Both
 * start from a theme key, turn the theme's styles into a Look and paint the background from it;
 * the preview then adds a heading and buttons on top. The results have no svg root element, so
 * whoever uses them has to supply it. A key without a theme gives undefined.
 */
import { lookOf, type Look } from './look.ts';
import { themeOf } from './themes.ts';
import { themeStyles } from './themeStyles.ts';

/**
 * themeStyles() falls back to the first theme for an unknown key, so the key is checked first.
 * Otherwise "custom" or a misspelt key would get the picture of Lake White.
 */
const lookOfTheme = (key: string): Look | undefined => (themeOf(key) ? lookOf(themeStyles(key)) : undefined);

/** SVG content for a theme's preview, 400 by 640: the top of a page with this theme, at the size of a phone. */
export function themePicture(key: string): string | undefined {
  const look = lookOfTheme(key);
  if (!look) return undefined;
  // SVG paints in document order, so the background has to come first. The buttons start 80 apart
  // and are 64 high, which leaves gaps of 16; the last one ends at 550 of 640.
  return `${background(look)}
  <g fill="${look.text}"><circle cx="200" cy="104" r="48" opacity=".9"/><rect x="124" y="174" width="152" height="18" rx="9"/><rect x="84" y="208" width="232" height="10" rx="5" opacity=".55"/></g>
  ${[246, 326, 406, 486].map((top) => button(look, top)).join('')}`;
}

/**
 * With a single colour, "to" takes the value of "from", and the gradient comes out as a flat
 * colour.
 */
const background = ({ backgroundColours: [from, to = from], motif = '' }: Look) => `
  <defs><linearGradient id="page" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>
  <path d="M0 0h400v640H0z" fill="url(#page)"/>${motif}`;

export function themeBackgroundPicture(key: string): string | undefined {
  const look = lookOfTheme(key);
  return look && background(look);
}

/** Themes use no special button styles. */
function button({ buttonStyle, button: fill, buttonText, line, shadow }: Look, top: number): string {
  // 32 is half the button's height, which makes the ends semicircles. "hardshadowrounded" gives
  // 14, and plain "outline" gives 0.
  const corner = buttonStyle.endsWith('circular') ? 32 : buttonStyle.endsWith('rounded') ? 14 : 0;
  const box = (attributes: string, [x, y] = [16, top]) =>
    `<rect x="${x}" y="${y}" width="368" height="64" rx="${corner}" ${attributes}/>`;
  // The shadow styles draw a shifted box first, so that the button itself covers most of it. These
  // are functions so that only the chosen style is built.
  const boxes = {
    fill: () => box(`fill="${fill}"`),
    outline: () => box(`fill="none" stroke="${line}" stroke-width="3"`),
    softshadow: () => box(`fill="${shadow}" opacity=".12"`, [16, top + 6]) + box(`fill="${fill}"`),
    hardshadow: () =>
      box(`fill="${shadow}"`, [22, top + 6]) + box(`fill="${fill}" stroke="${shadow}" stroke-width="3"`),
  };
  // "softshadowcircular" gives the family "softshadow". "fillrounded" doesn't match, so family
  // stays undefined and the fill style is drawn; the empty array keeps the destructuring from
  // failing on null.
  const [, family] = /^(outline|softshadow|hardshadow)/.exec(buttonStyle) ?? [];
  const draw = Object.entries(boxes).find(([name]) => name === family)?.[1] ?? boxes.fill;
  // A bar in place of the label, centred in the button: 124 + 152 / 2 is 200, and 27 + 10 / 2 is
  // 32.
  return `${draw()}<rect x="124" y="${top + 27}" width="152" height="10" rx="5" fill="${buttonText}" opacity=".85"/>`;
}
