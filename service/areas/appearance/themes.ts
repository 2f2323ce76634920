/** A theme's default styles. Two background colours make a top-to-bottom gradient. */
export type Theme = {
  /**
   * Must be unique, because themeOf() returns the first match. It is also the option's id, the
   * name under which the drawings are requested, and the baseTheme of a page's styles.
   */
  key: string;
  title: string;
  /**
   * The first colour is required. It alone becomes the page's backgroundColor and decides whether
   * the page counts as dark or light, so in a gradient the top colour is the one that matters
   * there.
   */
  background: readonly [string, string?];
  /**
   * Six hex digits, optionally followed by two for opacity. themeStyles() keeps the first seven
   * characters, so "#FFFFFF26" becomes "#FFFFFF" in the page settings; a short form such as "#FFF"
   * would not fit that scheme.
   */
  button: string;
  buttonText: string;
  /**
   * One of the button ids from the appearance options. Page settings don't receive it:
   * themeStyles() writes "default" there, which stands for this value.
   */
  buttonStyle: string;
  /**
   * Used for the page's font colour and also for its shadow colour.
   */
  text: string;
  /**
   * A font id from the appearance options, in the same lower-case spelling.
   */
  font: string;
};

/**
 * Keeps the table below to about one row per theme. The button's three values are fill, text and
 * style, in that order; all are strings, so the type checker won't notice if two are swapped.
 */
const theme = (
  key: string,
  title: string,
  background: Theme['background'],
  [button, buttonText, buttonStyle]: [string, string, string],
  text: string,
  font = 'inter regular',
): Theme => ({ key, title, background, button, buttonText, buttonStyle, text, font });

/**
 * Lake Black has the same value written out as its background, so a change here changes the dark
 * text and buttons but not that background.
 */
const INK = '#131415';
const WHITE = '#FFFFFF';

/** In the order in which the editor shows them. */
export const THEMES: readonly [Theme, ...Theme[]] = [
  theme('lake-white', 'Lake White', ['#F4F6F6'], [WHITE, INK, 'softshadowrounded'], INK),
  theme('lake-black', 'Lake Black', ['#131415'], ['#2A2C2E', WHITE, 'fillrounded'], WHITE),
  theme('air-white', 'Air White', ['#FFFFFF'], [WHITE, INK, 'outline'], INK),
  theme('air-grey', 'Air Grey', ['#E9ECEF'], [WHITE, INK, 'fill'], INK),
  theme('air-black', 'Air Black', ['#000000'], ['#000000', WHITE, 'outline'], WHITE),
  theme('noir', 'Noir', ['#1C1C1E', '#3A3A3C'], ['#F5F6F8', INK, 'fillcircular'], WHITE, 'playfair display'),
  theme('smoke', 'Smoke', ['#515D62', '#1E2330'], ['#FFFFFF26', WHITE, 'fillrounded'], WHITE),
  theme('snow', 'Snow', ['#FFFFFF', '#DCE6EC'], ['#1E2330', WHITE, 'fillrounded'], '#1E2330'),
  theme('leaf', 'Leaf', ['#D2E823'], ['#254F1A', '#D2E823', 'fillcircular'], '#254F1A'),
  theme('mint', 'Mint', ['#D6F5E3', '#9ADDB8'], [WHITE, '#254F1A', 'fillrounded'], '#254F1A'),
  theme('spray', 'Spray', ['#BFD7FF', '#7FA6F2'], [WHITE, '#061492', 'hardshadowrounded'], '#061492'),
  theme('moon', 'Moon', ['#E2E7FA', '#A8B4E8'], ['#061492', WHITE, 'fillcircular'], '#061492', 'dm sans'),
  theme('miami', 'Miami', ['#FFB199', '#FF4B6E'], ['#780016', WHITE, 'fillrounded'], '#780016'),
  theme('poppy', 'Poppy', ['#FF5A36'], [WHITE, '#1E2330', 'hardshadow'], '#1E2330', 'bitter'),
  theme('iris', 'Iris', ['#502274'], ['#D2E823', '#502274', 'fillcircular'], '#D2E823'),
  theme('hydrangea', 'Hydrangea', ['#5B6BC0', '#9C6ADE'], ['#FFFFFF33', WHITE, 'fillcircular'], WHITE),
  theme('orrindale', 'Orrindale', ['#7EDBED', '#D9F5FA'], ['#061492', WHITE, 'fillrounded'], '#061492', 'lora'),
  theme(
    'vesperine',
    'Vesperine',
    ['#2B1B4D', '#7A3E6B'],
    ['#F5D7B2', '#2B1B4D', 'fillcircular'],
    '#F5D7B2',
    'eb garamond',
  ),
  theme('starry-night', 'Starry Night', ['#0B1437', '#27407A'], ['#FFFFFF1F', WHITE, 'outlinerounded'], WHITE),
  theme(
    'confetti',
    'Confetti',
    ['#FFF1BF', '#FFC6DD'],
    [WHITE, '#1E2330', 'hardshadowcircular'],
    '#1E2330',
    'fredoka one',
  ),
  theme('block-colors', 'Block Colors', ['#F7B5E3'], ['#502274', WHITE, 'fill'], '#502274'),
  theme('rainbow', 'Rainbow', ['#FF8A8A', '#8AB6FF'], ['#FFF1BF', INK, 'fillcircular'], INK),
  theme('mineral-blue', 'Mineral Blue', ['#CFE0F2'], ['#061492', WHITE, 'fill'], '#061492'),
  theme('mineral-green', 'Mineral Green', ['#CFE3CF'], ['#254F1A', WHITE, 'fill'], '#254F1A'),
  theme('mineral-orange', 'Mineral Orange', ['#FBD9C2'], ['#780016', WHITE, 'fill'], '#780016'),
  theme('mineral-yellow', 'Mineral Yellow', ['#FCEBA9'], [INK, '#FCEBA9', 'fill'], INK),
  theme('cloud-blue', 'Cloud Blue', ['#EAF2FF', '#BBD3FA'], [WHITE, '#061492', 'softshadowcircular'], '#061492'),
  theme('cloud-green', 'Cloud Green', ['#ECF8EE', '#BCE3C3'], [WHITE, '#254F1A', 'softshadowcircular'], '#254F1A'),
  theme('cloud-red', 'Cloud Red', ['#FFEDEB', '#F8BDB6'], [WHITE, '#780016', 'softshadowcircular'], '#780016'),
  theme('pebble-blue', 'Pebble Blue', ['#A9C1E8'], ['#A9C1E8', '#061492', 'outlinecircular'], '#061492'),
  theme('pebble-pink', 'Pebble Pink', ['#F3C9DA'], ['#F3C9DA', '#502274', 'outlinecircular'], '#502274'),
  theme('pebble-yellow', 'Pebble Yellow', ['#F6DF8E'], ['#F6DF8E', INK, 'outlinecircular'], INK),
  theme('breeze-pink', 'Breeze Pink', ['#FBE3EC', '#E8A9C4'], [WHITE, '#502274', 'fillrounded'], '#502274'),
  theme('breeze-orange', 'Breeze Orange', ['#FFEBD6', '#FFB976'], [WHITE, INK, 'fillrounded'], INK),
  theme('breeze-green', 'Breeze Green', ['#E6F2D8', '#A9CB7E'], [WHITE, '#254F1A', 'fillrounded'], '#254F1A'),
  theme('bloom', 'Bloom', ['#F9D2EC', '#C58BE0'], ['#502274', WHITE, 'fillcircular'], '#502274', 'quicksand'),
];

/**
 * Has no entry in THEMES, because it has no default styles of its own. Code that lists or accepts
 * themes adds it separately.
 */
export const CUSTOM_THEME = 'custom';

/**
 * Compares the key exactly and gives undefined for "custom" and for unknown keys. Callers choose
 * what that means: themeStyles() falls back to the first theme, while the preview draws nothing.
 */
export const themeOf = (key: string): Theme | undefined => THEMES.find((known) => known.key === key);
