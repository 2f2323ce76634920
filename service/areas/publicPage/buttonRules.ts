/*
 * Turns the button style of a page's look into CSS for the page's links. A style with an entry of
 * its own in SPECIAL gets that entry's rules. Otherwise the style's key is split into a family,
 * which gives fill, border and shadow, and a corner, which gives the radius. Both ways end in a
 * map from selector to declarations, which is written out as one rule per line. The radius travels
 * in the custom property --corner.
 */
import type { Look } from '../appearance/look.ts';
import { cssUrl } from './cssUrl.ts';

type Rules = { [selector: string]: string };

/** Each corner's radius, by the end of the style's key. */
const CORNERS = { rounded: '14px', circular: '32px' };

/** The styles that come with each kind of corner. */
const FAMILIES: Record<string, (look: Look) => string> = {
  fill: ({ button }) => `background: ${button};`,
  outline: ({ line }) => `border: 2px solid ${line};`,
  softshadow: ({ button, shadow }) =>
    `background: ${button}; box-shadow: 0 1px 3px rgb(from ${shadow} r g b / 12%), 0 8px 20px rgb(from ${shadow} r g b / 16%);`,
  hardshadow: ({ button, shadow }) =>
    `background: ${button}; border: 2px solid ${shadow}; box-shadow: 5px 5px 0 ${shadow};`,
};

const SPECIAL: Record<string, (look: Look) => Rules> = {
  'torn-edges': ({ button }) =>
    cutOut(
      button,
      'M0 9V5l5-2 4 1 6-3 5 3 3-1 7 2 4-4 6 2 5-1 3 3 7-2 5 1 4-3 6 3 4-1 5 2 6-4 4 3 7-2 5 2 3-2 6 3 5-3 5 3v4z',
    ),
  'jiggly-edges': ({ button }) => cutOut(button, 'M0 9V5Q7.500-2 15 5t15 0 15 0 15 0 15 0 15 0 15 0 15 0v4z'),
  'formal-2-stroke': ({ line }) => frame(line, '<path d="M6 1h28v38H6zM1 6h38v28H1z"/>'),
  vector: ({ line }) =>
    frame(line, '<path d="M5 5h30v30H5z"/><path d="M1 1h8v8H1zM31 1h8v8h-8zM1 31h8v8H1zM31 31h8v8h-8z" fill="#fff"/>'),
  frost: ({ button, shadow }) => ({
    '.link': `--corner: 32px; background: rgb(from ${button} r g b / 62%); backdrop-filter: blur(12px) saturate(1.4); border: 1px solid rgb(255 255 255 / 45%); box-shadow: 0 6px 18px rgb(from ${shadow} r g b / 16%);`,
  }),
  'alternating-shapes': ({ button }) => ({
    '.link': `--corner: 14px; background: ${button}; border-radius: 32px 0 0 32px;`,
    '.link:nth-of-type(even)': 'border-radius: 0 32px 32px 0;',
  }),
};

/** Cuts the upper and lower edge along a path that is 120 wide and 9 high. */
function cutOut(fill: string, edge: string): Rules {
  const upper = cssUrl(`<svg xmlns="http://www.w3.org/2000/svg" width="120" height="9"><path d="${edge}"/></svg>`);
  // The matrix sends a point (x, y) to (120 - x, 9 - y), a half turn, so the solid side of the
  // same edge faces the middle here too.
  const lower = cssUrl(
    `<svg xmlns="http://www.w3.org/2000/svg" width="120" height="9"><path transform="matrix(-1 0 0 -1 120 9)" d="${edge}"/></svg>`,
  );
  // A mask hides whatever its three layers leave uncovered. At 74px high the middle layer is 57px
  // and runs from 8.5 to 65.5, so it overlaps each 9px edge by half a pixel and no seam shows. The
  // focus outline has to move inwards, as the mask would cut it off outside the box.
  return {
    '.link': `min-height: 74px; border-block: 7px solid transparent; background: ${fill}; mask: ${upper} 0 0 repeat-x, ${lower} 0 100% repeat-x, linear-gradient(#000 0 0) 0 50% / 100% calc(100% - 17px) no-repeat;`,
    '.link:focus-visible': 'outline-offset: -14px;',
  };
}

/** Frames the button with a drawing of 40 by 40 that is stretched between its corners. */
function frame(colour: string, shapes: string): Rules {
  const drawing = cssUrl(
    `<svg xmlns="http://www.w3.org/2000/svg" width="40" height="40" fill="none" stroke="${colour}" stroke-width="1.500">${shapes}</svg>`,
  );
  // The slice of 10 keeps the drawing's four 10 by 10 corners in shape and stretches the 20
  // between them. The solid border reserves the room, and without a border style no border image
  // would be painted.
  return { '.link': `min-height: 76px; border: 10px solid transparent; border-image: ${drawing} 10;` };
}

/** The style sheet's part for the page's buttons. */
export function buttonRules(look: Look): string {
  // The lazy first group leaves a corner at the end to the second: "hardshadowcircular" gives
  // "hardshadow" and "circular", while "fill" alone has no corner and gets 0px.
  const [, family = 'fill', corner] = /^(.+?)(rounded|circular)?$/.exec(look.buttonStyle) ?? [];
  const rules = SPECIAL[look.buttonStyle]?.(look) ?? {
    '.link': `--corner: ${corner === 'rounded' || corner === 'circular' ? CORNERS[corner] : '0px'}; ${FAMILIES[family]?.(look)}`,
  };
  return Object.entries(rules)
    .map(([selector, declarations]) => `${selector} { ${declarations} }`)
    .join('\n');
}
