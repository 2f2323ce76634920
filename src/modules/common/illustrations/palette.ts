/*
 * Resolves theme tokens to plain colour strings, so that the drawings don't need to know the
 * colour scheme.
 */
import { Colors } from '@/theme/Colors';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors, type ColorSchemeName } from '@/theme/ColorTokens';

/** The colours that all illustrations share. */
export type Palette = Record<'ink' | 'inkOpposite' | 'accent' | 'glow' | 'leaf' | 'ground' | 'paper', string>;

export const usePalette = (): Palette => getPalette(useColorScheme());

/**
 * Uses no hook, so it can also be called outside a component. `glow` and `leaf` don't depend on
 * the scheme.
 */
export function getPalette(scheme: ColorSchemeName): Palette {
  return {
    ink: getColor(ThemedColors.iconDefault, scheme),
    inkOpposite: getColor(ThemedColors.iconPrimaryButtonDefault, scheme),
    accent: getColor(ThemedColors.foregroundAccent, scheme),
    glow: Colors.Yellow,
    leaf: Colors.Green,
    ground: getColor(ThemedColors.sectionDefaultBorder, scheme),
    paper: getColor(ThemedColors.container, scheme),
  };
}
