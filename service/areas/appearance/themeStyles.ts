import { brightnessOf } from './colours.ts';
import { THEMES, themeOf } from './themes.ts';

/** The styles of a page. "default" stands for the base theme's own. */
export type Styles = {
  /** The last theme that was chosen, also while the page has the custom theme. */
  baseTheme: string;
  backgroundStyle: string;
  backgroundColor: string;
  luminance: string;
  buttonStyle: string;
  buttonColor: string;
  buttonTextColor: string;
  shadowColor: string;
  fontStyle: string;
  fontColor: string;
};

/** The page settings that selecting a theme overwrites. Not for the custom theme, which keeps the page's settings. */
export function themeStyles(key: string): Styles {
  const theme = themeOf(key) ?? THEMES[0];
  const [backgroundColor] = theme.background;
  return {
    baseTheme: theme.key,
    backgroundStyle: 'default',
    backgroundColor,
    luminance: brightnessOf(backgroundColor) < 128 ? 'dark' : 'light',
    buttonStyle: 'default',
    buttonColor: theme.button.slice(0, 7),
    buttonTextColor: theme.buttonText,
    shadowColor: theme.text,
    fontStyle: theme.font,
    fontColor: theme.text,
  };
}
