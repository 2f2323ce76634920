import { isVisibleOn, readableOn } from './colours.ts';
import { MOTIFS } from './motifs.ts';
import { THEMES, themeOf } from './themes.ts';
import { themeStyles, type Styles } from './themeStyles.ts';

/** What a page looks like once the defaults of its theme are filled in. */
export type Look = {
  /** A key of `BACKGROUND_STYLES` other than "default". */
  background: string;
  /** Two colours make a top-to-bottom gradient. */
  backgroundColours: readonly [string, string?];
  /** The theme's drawing on its own background, as SVG content of 400 by 640. */
  motif?: string;
  text: string;
  /** A key of `BUTTON_STYLES` other than "default". */
  buttonStyle: string;
  button: string;
  buttonText: string;
  /** The colour of a button's lines. */
  line: string;
  shadow: string;
};

/** Button styles without a fill. */
const LINES_ONLY = /^(outline|vector|formal)/;

/**
 * A colour that the creator chose always shows. Those that are still the theme's adapt, so that text and outlines
 * stay visible on a background or a button that was changed since.
 */
export function lookOf(page: Styles): Look {
  const theme = themeOf(page.baseTheme) ?? THEMES[0];
  const defaults = themeStyles(theme.key);
  const isChosen = (name: keyof Styles) => page[name] !== '' && page[name] !== defaults[name];

  const keepsBackground = page.backgroundStyle === 'default' && !isChosen('backgroundColor');
  const backgroundColours: Look['backgroundColours'] = keepsBackground
    ? theme.background
    : [page.backgroundColor || defaults.backgroundColor];
  const [behind] = backgroundColours;
  const text = isChosen('fontColor') ? page.fontColor : readableOn(behind, theme.text);

  const buttonStyle = page.buttonStyle === 'default' ? theme.buttonStyle : page.buttonStyle;
  const button = isChosen('buttonColor') ? page.buttonColor : theme.button;
  const isSeeThrough = button.length > 7;
  const onButton = LINES_ONLY.test(buttonStyle) ? text : readableOn(isSeeThrough ? behind : button, theme.buttonText);
  return {
    background: page.backgroundStyle === 'default' ? 'flat' : page.backgroundStyle,
    backgroundColours,
    motif: keepsBackground ? MOTIFS[theme.key] : undefined,
    text,
    buttonStyle,
    button,
    buttonText: isChosen('buttonTextColor') ? page.buttonTextColor : onButton,
    line: isChosen('buttonColor') && isVisibleOn(behind, button) ? button : text,
    shadow: page.shadowColor || theme.text,
  };
}
