import { Colors } from '@/theme/Colors';

const tints: Readonly<Record<string, string>> = {
  'lake-black': 'rgba(54, 56, 60, 0.25)',
  spray: 'rgba(32, 76, 136, 0.25)',
  noir: 'rgba(81, 93, 98, 0.25)',
  'air-black': 'rgba(54, 56, 60, 0.25)',
  smoke: 'rgba(81, 93, 98, 0.25)',
  'air-white': 'rgba(186, 186, 179, 0.25)',
  orrindale: 'rgba(126, 219, 237, 0.25)',
};

/** A tint that matches the page's theme, shown behind or instead of its preview. Transparent for most themes. */
export const getThemeBackgroundColour = (theme: string): string =>
  Object.hasOwn(tints, theme) ? (tints[theme] ?? Colors.Transparent) : Colors.Transparent;
