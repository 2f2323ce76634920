/*
 * Turns tables of ids and titles into the option lists for the appearance editor, and into sets of
 * the ids the tables contain. The themes come from THEMES with the custom one put first, while the
 * backgrounds, buttons and fonts come from the tables below. The sets at the end are built once,
 * when the module loads, from the same tables, so a new table entry reaches the list and the set
 * together. The world serves only to build image URLs.
 */
import type { World } from '../../base/world.ts';
import { drawingUrl } from '../drawings/url.ts';
import { CUSTOM_THEME, THEMES } from './themes.ts';

/**
 * Spread into each option, so every row carries its own copy of these two fields.
 */
const offered = { featureFlag: null, visibility: 'public' };

/** Titles by background key. Only the patterns have a preview image. */
const BACKGROUNDS = {
  default: 'Default',
  flat: 'Flat color',
  colorup: 'Gradient',
  custom: 'Image',
  polka: 'Polka',
  stripe: 'Stripe',
  waves: 'Waves',
  zigzag: 'Zigzag',
  video: 'Video',
};
/**
 * An id gets an image URL only if it is in here: "polka" gets one for a "pattern" drawing, "flat"
 * gets null. A new pattern therefore needs an entry both here and in BACKGROUNDS.
 */
const PATTERNS = new Set(['polka', 'stripe', 'waves', 'zigzag']);

/**
 * The outer key becomes an option's group and the inner key its id. The key order is also the
 * order of the options. The endings "rounded" and "circular" matter beyond the title, because the
 * theme preview reads the corner radius from them.
 */
const BUTTONS: Record<string, Record<string, string>> = {
  Fill: { fill: 'Fill', fillrounded: 'Fill rounded', fillcircular: 'Fill circular' },
  Outline: { outline: 'Outline', outlinerounded: 'Outline rounded', outlinecircular: 'Outline circular' },
  'Soft shadow': {
    softshadow: 'Soft shadow',
    softshadowrounded: 'Soft shadow rounded',
    softshadowcircular: 'Soft shadow circular',
  },
  'Hard shadow': {
    hardshadow: 'Hard shadow',
    hardshadowrounded: 'Hard shadow rounded',
    hardshadowcircular: 'Hard shadow circular',
  },
  Special: {
    'torn-edges': 'Torn edges',
    'jiggly-edges': 'Jiggly edges',
    'formal-2-stroke': 'Two strokes',
    frost: 'Frost',
    vector: 'Vector',
    'alternating-shapes': 'Alternating shapes',
  },
};

/**
 * Ids are lower case with spaces, and titled() derives the title from them. Themes refer to fonts
 * by these ids as plain strings, so renaming one here means changing it in the themes too.
 */
const FONTS: Record<string, string[]> = {
  Modern: [
    'barlow',
    'capriola',
    'dm sans',
    'gothic a1',
    'ibm plex sans',
    'inter regular',
    'karla',
    'karla regular',
    'lato',
    'montserrat',
    'oswald',
    'poppins',
    'quicksand',
    'raleway',
    'roboto',
    'rubik',
    'work sans',
  ],
  Classic: [
    'arvo',
    'bitter',
    'calistoga',
    'crimson text',
    'eb garamond',
    'ibm plex serif',
    'libre baskerville',
    'lora',
    'merriweather',
    'noto serif',
    'playfair display',
    'pt serif',
    'roboto slab',
    'source serif pro',
    'zilla slab',
  ],
  Unique: [
    'bebas neue',
    'courgette',
    'fredoka one',
    'hepta slab',
    'kite one',
    'nanum pen script',
    'nova round',
    'pacifico',
    'rock salt',
    'space mono',
    'special elite',
  ],
};

/** "ibm plex sans" gives "IBM Plex Sans". */
const titled = (id: string) => id.replace(/\b(?:(?:dm|eb|ibm|pt)\b|[a-z])/g, (start) => start.toUpperCase());

/** Everything that a creator can choose from in the appearance editor. */
export const appearanceOptions = (world: World) => ({
  themes: [
    { id: CUSTOM_THEME, title: 'Custom', ...offered, editable: true },
    ...THEMES.map(({ key, title }) => ({
      id: key,
      title,
      ...offered,
      assetUrl: drawingUrl(world, 'theme', key),
      backgroundAssetUrl: drawingUrl(world, 'theme-background', key),
      editable: false,
    })),
  ],
  backgrounds: Object.entries(BACKGROUNDS).map(([id, title]) => ({
    id,
    title,
    ...offered,
    assetUrl: PATTERNS.has(id) ? drawingUrl(world, 'pattern', id) : null,
  })),
  buttons: Object.entries(BUTTONS).flatMap(([group, styles]) =>
    Object.entries(styles).map(([id, title]) => ({ id, title, group, ...offered })),
  ),
  fonts: Object.entries(FONTS).flatMap(([group, ids]) =>
    ids.map((id) => ({
      id,
      title: titled(id),
      fontSize: '16',
      fontWeight: '400',
      letterSpacing: '0',
      group,
      ...offered,
    })),
  ),
});

/**
 * "colordown" belongs to the set although the editor's list has no row for it. "default" needs no
 * such addition, as it is a key of BACKGROUNDS.
 */
export const BACKGROUND_STYLES = new Set([...Object.keys(BACKGROUNDS), 'colordown']);
/**
 * No button group contains "default", yet themeStyles() writes it as the button style, so it is
 * added by hand.
 */
export const BUTTON_STYLES = new Set(['default', ...Object.values(BUTTONS).flatMap((styles) => Object.keys(styles))]);
export const FONT_STYLES = new Set(Object.values(FONTS).flat());
/**
 * The custom theme is not part of THEMES and has to be added here, as in the option list.
 */
export const THEME_KEYS = new Set([CUSTOM_THEME, ...THEMES.map(({ key }) => key)]);
