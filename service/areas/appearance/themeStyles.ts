import { themeOf } from './themes.ts';

/** Perceived brightness of "#RRGGBB", from 0 to 255. */
export function brightnessOf(colour: string): number {
  const channel = (start: number) => Number.parseInt(colour.slice(start, start + 2), 16);
  return (channel(1) * 299 + channel(3) * 587 + channel(5) * 114) / 1000;
}

/** The page settings that selecting a theme overwrites. Not for the custom theme, which keeps the page's settings. */
export function themeStyles(key: string) {
  const theme = themeOf(key);
  const [backgroundColor] = theme?.background ?? ['#FFFFFF'];
  return {
    backgroundStyle: 'default',
    backgroundColor,
    luminance: brightnessOf(backgroundColor) < 128 ? 'dark' : 'light',
    buttonStyle: 'default',
    buttonColor: (theme?.button ?? '#FFFFFF').slice(0, 7),
    buttonTextColor: theme?.buttonText ?? '#131415',
    shadowColor: theme?.text ?? '#131415',
    fontStyle: theme?.font ?? 'inter regular',
    fontColor: theme?.text ?? '#131415',
  };
}
