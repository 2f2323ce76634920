import { readFileSync } from 'node:fs';

const SHARED_FILES: Record<string, string> = { 'karla regular': 'karla' };

/**
 * The page's font as a CSS rule for the family "Page". It is embedded: the app's preview renders the page in a
 * sandboxed iframe, and would otherwise flash in another font at every reload.
 */
export function fontFace(fontStyle: string): string {
  const name = (SHARED_FILES[fontStyle] ?? fontStyle).replaceAll(' ', '-');
  const file = readFileSync(`service/areas/publicPage/fonts/${name}.woff2`, 'base64');
  return `@font-face { font-family: Page; font-weight: 400 700; src: url(data:font/woff2;base64,${file}); }`;
}
