/*
 * Defines the theme's font families, text sizes and ready-made text styles. Sizes pass through
 * `handleScaleFactor` once, when this module loads, so they don't follow a window that is resized
 * later. A text style joins a family, a scaled size and a line height. Its colour is a token, not
 * a colour, so it has to go through `useThemedStyleSheet` or `resolveStyles` before it is drawn.
 */
import { platform } from '@/platform/device';
import { fontName } from '@/platform/fontName';
import { ThemedColors } from './ColorTokens';
import { handleScaleFactor } from './Sizes';

/**
 * Each value must be a key of `typefaces`, or the test of the theme's font files fails. The same
 * goes for `FontFamilyV2`.
 */
export const FontFamily = {
  Regular: 'Inter-Regular',
  Bold: 'Inter-Bold',
  Medium: 'Inter-Medium',
  SemiBold: 'Inter-SemiBold',
  Black: 'Inter-Black',
  Light: 'Inter-Light',
} as const;

export const FontFamilyV2 = {
  Light: fontName('CorvessaSansv2.0-light'),
  Regular: fontName('CorvessaSansv2.0-Regular'),
  Medium: fontName('CorvessaSansv2.0-Medium'),
  Bold: fontName('CorvessaSansv2.0-Bold'),
  ExtraBold: fontName('CorvessaSansv2.0-ExtraBold'),
} as const;

/**
 * In a phone's window 320 wide, 16 becomes 16 * 320 / 375 = 13.65; from 375 on it stays 16.
 */
export const FontSize = {
  ExtraExtraSmall: handleScaleFactor(10),
  ExtraSmall: handleScaleFactor(12),
  Small: handleScaleFactor(14),
  Regular: handleScaleFactor(16),
  Large: handleScaleFactor(20),
  MediumLarge: handleScaleFactor(24),
  ExtraLarge: handleScaleFactor(32),
  ExtraExtraLarge: handleScaleFactor(40),
};

/**
 * The `maxFontSizeMultiplier` of `H0` headings, and of texts in bars, wheels and other places that can't grow with the
 * system's text size.
 */
export const maxFixedFontScale = 1.2;

/**
 * Spreading `undefined` adds no property, so elsewhere the weight comes from the family alone.
 */
const extraBoldOnIos = platform === 'ios' ? ({ fontWeight: '800' } as const) : undefined;

export const ThemedFonts = {
  H0: {
    ...style({ ios: FontFamily.SemiBold, android: FontFamily.Black }[platform], FontSize.ExtraLarge, 40),
    ...extraBoldOnIos,
  },
  SubH0: style(FontFamily.Bold, FontSize.MediumLarge, 24),
  H1: style(FontFamily.Bold, FontSize.Large, 20),
  SubH1: style(FontFamily.SemiBold, FontSize.Regular, 19.2),
  SubH2: style(FontFamily.SemiBold, FontSize.Small, 16.8),
  Nav1: style(FontFamily.SemiBold, FontSize.Regular, 16),
  Nav2: style(FontFamily.SemiBold, FontSize.Small, 14),
  Nav3: style(FontFamily.SemiBold, FontSize.ExtraExtraSmall, 15),
  Button: style(FontFamily.SemiBold, FontSize.Regular, 16),
  Button2: style(FontFamily.SemiBold, FontSize.Small, 14),
  LinkBlockTitle: style(FontFamily.SemiBold, FontSize.Regular, 19.2),
  LinkBlockTitle2: style(FontFamily.SemiBold, FontSize.Large, 24),
  LinkBlockURL: style(FontFamily.Medium, FontSize.Small, 16.8),
  LinkBlockURL2: style(FontFamily.Medium, FontSize.Regular, 19.2),
  P1: style(FontFamily.Medium, FontSize.Regular, 24),
  P2: style(FontFamily.Medium, FontSize.Small, 21),
  FieldText: style(FontFamily.Medium, FontSize.Small, 21),
  FieldText2: style(FontFamily.Light, FontSize.Small, 18),
  FieldLabel: style(FontFamily.Medium, FontSize.ExtraSmall, 12),
  FieldLabel2: style(FontFamily.Light, FontSize.ExtraSmall, 16),
  Micro: style(FontFamily.Medium, FontSize.ExtraSmall, 18),
  H0V2: { ...style(FontFamilyV2.Medium, FontSize.ExtraLarge, 40), ...extraBoldOnIos },
  H1V2: style(FontFamilyV2.Bold, FontSize.Large, 20),
  P2V2: style(FontFamilyV2.Medium, FontSize.Small, 21),
  Nav1V2: style(FontFamilyV2.Medium, FontSize.Regular, 16),
  P1V2: style(FontFamilyV2.Medium, FontSize.Regular, 24),
};

/**
 * Takes a size from `FontSize`, which is already scaled, but a line height that isn't. Both end up
 * scaled by the same factor, so P1 keeps its ratio of 24 / 16 = 1.5 on any screen.
 */
function style(fontFamily: string, fontSize: number, lineHeight: number) {
  return {
    fontFamily,
    fontSize,
    lineHeight: handleScaleFactor(lineHeight),
    color: ThemedColors.textPrimary,
  };
}
