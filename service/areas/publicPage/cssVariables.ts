/*
 * Works out a page's background, font, colours and button look, and returns them as one line of
 * custom property declarations. The button style is settled first, because fill, text colour,
 * corner, edge and shadow are all read from its name. Theme values step in where the page's own
 * setting is "default".
 */
import type { World } from '../../base/world.ts';
import type { Page } from '../account/page.ts';
import { themeOf } from '../appearance/themes.ts';
import { drawingUrl } from '../drawings/url.ts';

const SERIF =
  /arvo|bitter|calistoga|crimson|garamond|plex serif|baskerville|lora|merriweather|noto serif|playfair|pt serif|slab|source serif/;
const HAND = /courgette|pacifico|pen script|rock salt|kite/;

/**
 * Quotes and other signs are dropped so that the name can't end its CSS string early. Capitals
 * would be dropped too, so names have to come in lower case. The serif test runs first, and a font
 * that matches no test falls back to sans-serif.
 */
function fontFamily(font: string): string {
  const known = `'${font.replace(/[^a-z\d ]/g, '')}'`;
  if (SERIF.test(font)) return `${known}, Georgia, 'Times New Roman', serif`;
  if (HAND.test(font)) return `${known}, 'Brush Script MT', cursive`;
  return font.includes('mono') ? `${known}, monospace` : `${known}, Inter, system-ui, sans-serif`;
}

const PATTERNS = new Set(['polka', 'stripe', 'waves', 'zigzag']);

function background(page: Page, world: World): string {
  const { backgroundStyle: style, backgroundColor: colour } = page;
  // Mixes in 35% white on a dark page and 35% black on any other, so black on a dark page becomes
  // #595959.
  const shaded = `color-mix(in srgb, ${colour}, ${page.luminance === 'dark' ? '#fff' : '#000'} 35%)`;
  if (style === 'colorup') return `linear-gradient(to top, ${colour}, ${shaded})`;
  if (style === 'colordown') return `linear-gradient(to bottom, ${colour}, ${shaded})`;
  if (PATTERNS.has(style)) return `url('${drawingUrl(world, 'pattern', style)}') 0 0 / 320px`;
  // Only the style "default" looks at the theme. A single colour serves as both ends, which makes
  // the gradient flat.
  const [from, to = from] = (style === 'default' ? themeOf(page.theme)?.background : undefined) ?? [colour];
  return `linear-gradient(to bottom, ${from}, ${to})`;
}

/** The page's appearance settings as CSS custom properties for the style sheet. */
export function cssVariablesOf(page: Page, world: World): string {
  const theme = themeOf(page.theme);
  // Style and colour fall back separately: with a default style and no known theme, the button is
  // "fillrounded" in the page's own button colour.
  const buttonStyle = page.buttonStyle === 'default' ? (theme?.buttonStyle ?? 'fillrounded') : page.buttonStyle;
  const buttonColour = page.buttonStyle === 'default' && theme ? theme.button : page.buttonColor;
  const isOutline = /outline|vector|stroke/.test(buttonStyle);
  const shadow = page.shadowColor;
  // The style's name is read from both ends: "hardshadowcircular" gets a 32px corner from its
  // ending, and a 5px offset shadow from its beginning. It also matches the edge test, so it gets
  // a 2px border in the font colour.
  const values = {
    page: background(page, world),
    text: page.fontColor || '#131415',
    font: fontFamily(page.fontStyle),
    button: isOutline ? 'transparent' : buttonColour,
    'button-text': isOutline ? page.fontColor : page.buttonTextColor,
    corner: buttonStyle.endsWith('circular') ? '32px' : buttonStyle.endsWith('rounded') ? '14px' : '2px',
    edge: /outline|hardshadow|vector|stroke/.test(buttonStyle) ? `2px solid ${page.fontColor}` : '0',
    shadow: buttonStyle.startsWith('hardshadow')
      ? `5px 5px 0 ${shadow}`
      : buttonStyle.startsWith('softshadow')
        ? `0 6px 18px color-mix(in srgb, ${shadow}, transparent 82%)`
        : 'none',
  };
  return Object.entries(values)
    .map(([name, value]) => `--${name}: ${value};`)
    .join(' ');
}
