import { ThemedColors } from '@/theme/ColorTokens';
import { FontFamily, ThemedFonts } from '@/theme/Fonts';
import { handleScaleFactor } from '@/theme/Sizes';

/** Text style of the line below a title. Lighter and smaller than the kit's font, so that more of a URL fits. */
export const subline = {
  ...ThemedFonts.LinkBlockURL,
  fontFamily: FontFamily.Regular,
  fontSize: handleScaleFactor(13),
  color: ThemedColors.textSecondary,
};
