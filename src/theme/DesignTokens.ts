/*
 * Gathers the theme's colours, fonts, shadows, radiuses and spacing into one object, so that a
 * caller needs a single import.
 */
import { Colors } from './Colors';
import { ColorTokens, ThemedColors } from './ColorTokens';
import { FontFamily, FontFamilyV2, FontSize, ThemedFonts } from './Fonts';
import { Shadows } from './Shadows';
import { BorderRadiuses, Spacing } from './Sizes';

export const DesignTokens = {
  BorderRadiuses,
  ColorTokens,
  Colors,
  FontFamily,
  FontFamilyV2,
  FontSize,
  Shadows,
  Spacing,
  ThemedColors,
  ThemedFonts,
};
