/*
 * Builds the CSS that differs from page to page: the font, the custom properties on :root and the
 * button rules. The page is first resolved to a look, from which background, text colours and
 * buttons are taken, while the font and the hero colour come from the page itself.
 */
import type { Page } from '../account/page.ts';
import { brightnessOf, readableOn } from '../appearance/colours.ts';
import { lookOf, type Look } from '../appearance/look.ts';
import { isPattern, patternTile } from '../drawings/prints.ts';
import { buttonRules } from './buttonRules.ts';
import { cssUrl } from './cssUrl.ts';
import { fontFace } from './font.ts';

function backgroundOf({ background, backgroundColours: [from, to = from], motif, text }: Look): string {
  if (isPattern(background)) return `${cssUrl(patternTile(background, text))} ${from}`;
  // A neighbouring hue keeps bright colours from turning muddy.
  const isDark = brightnessOf(from) < 128;
  const shaded = `oklch(from ${from} calc(l ${isDark ? '+ 0.2' : '- 0.16'}) c calc(h - 30))`;
  // The darker colour comes first whichever of the two was derived, so "colorup" is dark at the
  // bottom and "colordown" dark at the top.
  const darkToLight = isDark ? `${from}, ${shaded}` : `${shaded}, ${from}`;
  if (background === 'colorup') return `linear-gradient(to top, ${darkToLight})`;
  if (background === 'colordown') return `linear-gradient(to bottom, ${darkToLight})`;
  const gradient = `linear-gradient(to bottom, ${from}, ${to})`;
  if (!motif) return gradient;
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 640" preserveAspectRatio="xMidYMid slice">${motif}</svg>`;
  // The first layer is painted on top, so the motif has to come before the gradient.
  return `${cssUrl(drawing)} center / 100% 100%, ${gradient}`;
}

/** The part of the style sheet that follows the page's appearance settings. */
export function lookStyle(page: Page): string {
  const look = lookOf(page);
  return `
${fontFace(page.fontStyle)}
:root {
  --page: ${backgroundOf(look)}; --behind: ${look.backgroundColours[0]};
  --text: ${look.text}; --on-text: ${readableOn(look.text, look.backgroundColours[0])}; --button-text: ${look.buttonText};
  --hero: ${page.backgroundHeroColor || 'transparent'};
}
${buttonRules(look)}`;
}
