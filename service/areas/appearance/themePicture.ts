import { themeOf, type Theme } from './themes.ts';

/** SVG content for a theme's preview, 400 by 640. */
export function themePicture(key: string): string | undefined {
  const theme = themeOf(key);
  if (!theme) return undefined;
  return `${themeBackground(theme)}
  <circle cx="200" cy="112" r="44" fill="${theme.text}" opacity=".9"/>
  <rect x="130" y="176" width="140" height="16" rx="8" fill="${theme.text}"/><rect x="104" y="206" width="192" height="10" rx="5" fill="${theme.text}" opacity=".55"/>
  ${[262, 348, 434, 520].map((top) => button(theme, top)).join('')}`;
}

const themeBackground = ({ background: [from, to = from] }: Theme) => `
  <defs><linearGradient id="page" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>
  <path d="M0 0h400v640H0z" fill="url(#page)"/>`;

export const themeBackgroundPicture = (key: string): string | undefined => {
  const theme = themeOf(key);
  return theme && themeBackground(theme);
};

function button({ button: colour, buttonText, buttonStyle, text }: Theme, top: number): string {
  const radius = cornerOf(buttonStyle);
  const at = (left: number, y: number, rest: string) =>
    `<rect x="${left}" y="${y}" width="320" height="64" rx="${radius}" ${rest}/>`;
  const shadow = buttonStyle.startsWith('hardshadow') ? at(46, top + 6, `fill="${text}"`) : '';
  const softShadow = buttonStyle.startsWith('softshadow') ? at(40, top + 5, `fill="${text}" opacity=".12"`) : '';
  const edge = /outline|hardshadow/.test(buttonStyle) ? `stroke="${text}" stroke-width="3"` : '';
  return `${shadow}${softShadow}${at(40, top, `fill="${colour}" ${edge}`)}<rect x="130" y="${top + 27}" width="140" height="10" rx="5" fill="${buttonText}" opacity=".85"/>`;
}

function cornerOf(buttonStyle: string): number {
  if (buttonStyle.endsWith('circular')) return 32;
  return buttonStyle.endsWith('rounded') ? 14 : 0;
}
