import { ThemedColors } from '@/theme/ColorTokens';
import { FontFamily, ThemedFonts } from '@/theme/Fonts';
import { handleScaleFactor } from '@/theme/Sizes';

/** The line under a title. Lighter and narrower than the kit's, so that more of an address fits. */
export const subline = {
  ...ThemedFonts.LinkBlockURL,
  fontFamily: FontFamily.Regular,
  fontSize: handleScaleFactor(13),
  color: ThemedColors.textSecondary,
};
