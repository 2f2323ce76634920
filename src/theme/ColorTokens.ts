/*
 * Gives colours names by purpose and resolves a name to a colour string for the light or the dark
 * scheme. `ColorTokens` holds a pair of colours per name, and `ThemedColors` derives from its keys
 * one marker object per name, which other code can pass around before the scheme is known.
 * `isThemedColor` tells such a marker from a plain colour string, and `getColor` turns it into the
 * colour. The tables are built once, when the module loads. Nothing here reads the current scheme:
 * the caller passes it, and has to resolve the marker again when it changes.
 */
import { Colors, FullySupportedColors as Supported } from './Colors';
import { ColorUtils } from './ColorUtils';

/**
 * These names are also the keys of each pair in `ColorTokens`, so a further scheme would need a
 * colour in every token before the table compiles. `ColorSchemeStore` starts with one of the two:
 * whatever the device reports other than 'dark' becomes 'light'.
 */
export type ColorSchemeName = 'light' | 'dark';

/**
 * `satisfies` checks that each token has a string for both schemes, yet keeps the exact keys.
 * Annotating the constant with the same record type would widen them to `string`, and a misspelt
 * token would then compile. Tokens with equal colours, such as `divider` and `border`, are
 * independent: changing one leaves the other as it is. The pressed error fills are calculated from
 * the unpressed ones by lowering each channel by 20, so they follow a change of those. A test
 * counts the tokens, so adding or removing one means updating its number.
 */
export const ColorTokens = {
  primary: { light: Colors.LightPrimary, dark: Supported.Pansy },
  primaryPressed: { light: Supported.LightPrimaryPressed, dark: Supported.DarkPrimaryPressed },
  secondary: { light: Colors.BgLightBlack, dark: Colors.White },
  tertiary: { light: Colors.BgGrey, dark: Supported.Pebble },
  midGrey: { light: Colors.BgLightGrey, dark: Supported.BgDarkGrey },
  divider: { light: Supported.LightDivider, dark: Supported.Stone },
  border: { light: Supported.LightDivider, dark: Supported.Stone },
  field: { light: Colors.BgLightGrey, dark: Supported.Stone },
  inactive: { light: Colors.BgLightGrey, dark: Supported.Stone },
  background: { light: Supported.Marble, dark: Colors.Black },
  webViewContainerBackground: { light: Colors.White, dark: Colors.White },
  lightBackground: { light: Colors.Black, dark: Supported.Marble },
  overlay: { light: Supported.GreyTransparent80, dark: Supported.BlackTransparent70 },
  lightOverlay: { light: Supported.GreyTransparent60, dark: Supported.BlackTransparent50 },
  container: { light: Colors.White, dark: Supported.Charcoal },
  error: { light: Supported.Tulip, dark: Supported.Hibiscus },
  errorLight: { light: Supported.BgRed, dark: Supported.BgRed },
  warning: { light: Supported.Warning, dark: Supported.Marigold },
  warningLight: { light: Colors.BgYellow, dark: Colors.BgYellow },
  success: { light: Colors.BgGreen, dark: Supported.Gladiolus },
  successLight: { light: Supported.Daylily, dark: Supported.Daylily },
  neutral: { light: Colors.Hydrangea, dark: Colors.Hydrangea },
  neutralLight: { light: Supported.Flax, dark: Supported.Flax },
  formFieldsDefault: { light: Colors.LightGrey, dark: Supported.Mortar },
  formFieldsHoverBorder: { light: Colors.Grey, dark: Colors.Black },
  formFieldsFocusBorder: { light: Colors.Black, dark: Colors.White },
  formFieldsSuccessBorder: { light: Colors.BgGreen, dark: Supported.Gladiolus },
  formFieldsErrorBorder: { light: Supported.Tulip, dark: Supported.Hibiscus },
  formFieldsInactive: { light: Colors.Grey, dark: Supported.Stone },
  sectionDefaultFill: { light: Colors.White, dark: Supported.Charcoal },
  sectionStyleFill: { light: Colors.LightGrey, dark: Supported.Mortar },
  sectionFillOnBackground: { light: '#E4E5DE', dark: Supported.Mortar },
  sectionDefaultBorder: { light: Colors.Grey, dark: Supported.Stone },
  selectionDefaultFill: { light: Colors.White, dark: Supported.Charcoal },
  selectionStyleFill: { light: Colors.LightGrey, dark: Supported.Mortar },
  selectionDefaultBorder: { light: Colors.Grey, dark: Supported.Stone },
  selectionHoverFill: { light: Supported.Marble, dark: Supported.Mortar },
  selectionHoverBorder: { light: Colors.Grey, dark: Supported.Stone },
  selectionSelectedBorder: { light: Colors.Black, dark: Colors.White },
  selectionSelectedFill: { light: Colors.Black, dark: Colors.White },
  selectionInactiveFill: { light: Colors.Grey, dark: Supported.Stone },
  buttonPrimaryFill: { light: Colors.LightPrimary, dark: Supported.Pansy },
  buttonNewPrimaryFill: { light: Colors.Black, dark: Colors.White },
  buttonPrimaryFillPressed: {
    light: Supported.LightPrimaryPressed,
    dark: Supported.DarkPrimaryPressed,
  },
  buttonPrimaryDisabled: { light: Colors.LightGrey, dark: Supported.Stone },
  buttonPrimaryFilledOnBackground: { light: Colors.White, dark: Colors.White },
  buttonSecondaryFill: { light: Colors.White, dark: Supported.Charcoal },
  buttonPrimaryOutline: { light: Supported.Charcoal, dark: Colors.White },
  buttonSecondaryBorder: { light: Colors.Grey, dark: Supported.Stone },
  buttonSecondaryFillPressed: {
    light: Supported.NonPrimaryButtonPressed,
    dark: Supported.Charcoal,
  },
  buttonTertiaryFill: { light: Colors.Transparent, dark: Colors.Transparent },
  buttonTertiaryFillPressed: {
    light: Supported.NonPrimaryButtonPressed,
    dark: Supported.NonPrimaryButtonPressed,
  },
  buttonErrorFill: { light: Supported.Tulip, dark: Supported.Hibiscus },
  buttonErrorFillPressed: {
    light: ColorUtils.adjustHexBrightness(Supported.Tulip, -20),
    dark: ColorUtils.adjustHexBrightness(Supported.Hibiscus, -20),
  },
  textPrimary: { light: Colors.Black, dark: Colors.White },
  textSecondary: { light: Supported.TextGrey, dark: Supported.Pebble },
  textDisabled: { light: Supported.Pebble, dark: Colors.BgGrey },
  textHyperlink: { light: Supported.Pansy, dark: Supported.Wisteria },
  textWarning: { light: Supported.Ochre, dark: Supported.Marigold },
  textSuccess: { light: Colors.BgGreen, dark: Supported.Gladiolus },
  textError: { light: Supported.Tulip, dark: Supported.Hibiscus },
  textOnPrimary: { light: Colors.Black, dark: Colors.Black },
  textOnSecondary: { light: Supported.LightBlack, dark: Supported.LightBlack },
  textOnBackground: { light: Colors.White, dark: Colors.Black },
  textOnContainer: { light: Colors.Black, dark: Colors.Black },
  textOnLightContainer: { light: Colors.White, dark: Colors.White },
  textOnLightContainerAlternative: { light: Supported.BlackTransparent50, dark: Colors.White },
  textOnAlerts: { light: Colors.White, dark: Colors.White },
  textOnHyperlink: { light: Colors.White, dark: Colors.White },
  alertNeutralBorder: { light: Colors.Hydrangea, dark: Colors.Hydrangea },
  alertNeutralContainer: { light: Supported.Flax, dark: Supported.Flax },
  alertNegativeBorder: { light: Supported.Tulip, dark: Supported.Hibiscus },
  alertNegativeContainer: { light: Supported.BgRed, dark: Supported.BgRed },
  alertPositiveBorder: { light: Colors.BgGreen, dark: Supported.Gladiolus },
  alertPositiveContainer: { light: Supported.Daylily, dark: Supported.Daylily },
  alertWarningBorder: { light: Supported.Marigold, dark: Supported.Marigold },
  alertWarningContainer: { light: Colors.BgYellow, dark: Colors.BgYellow },
  iconDefault: { light: Colors.Black, dark: Colors.White },
  iconInactive: { light: Colors.BgGrey, dark: Supported.Pebble },
  iconError: { light: Supported.Tulip, dark: Supported.Hibiscus },
  iconLinkEditorDefault: { light: Colors.BgGrey, dark: Supported.Pebble },
  iconLinkEditorActive: { light: Supported.Pansy, dark: Supported.Wisteria },
  iconLinkEditorSelected: { light: Colors.White, dark: Colors.White },
  iconPrimaryButtonDefault: { light: Colors.White, dark: Colors.Black },
  iconOnBackground: { light: Colors.White, dark: Colors.White },
  iconOnLightBackground: { light: Colors.Black, dark: Colors.Black },
  appearanceFill: { light: Colors.BgBlack, dark: Colors.White },
  skeletonLoader: { light: Colors.LightGrey, dark: Supported.Mortar },
  skeletonLoaderOnBackground: { light: '#E4E5DE', dark: Supported.Mortar },
  tabBarBadging: { light: Colors.DarkRed, dark: Colors.DarkRed },
  buttonOnboarding: { light: Colors.Orchid, dark: Colors.Orchid },
  backgroundOnboarding: { light: Colors.Lavender, dark: Colors.Lavender },
  gear1: { light: '#acb5bf', dark: Colors.White },
  gear2: { light: '#96a1ad', dark: Colors.White },
  gear3: { light: '#7f8b99', dark: Colors.White },
  gear4: { light: '#c2c9d1', dark: Colors.BgGrey },
  foregroundAccent: { light: '#9333EA', dark: '#9333EA' },
  backgroundSecondary: { light: '#F4F4F1', dark: '#F4F4F1' },
  borderSubtle: { light: 'rgba(0, 0, 0, 0.05)', dark: 'rgba(0, 0, 0, 0.05)' },
} satisfies Record<string, Record<ColorSchemeName, string>>;

/**
 * Derived from the table, so a new token needs no second list: it joins this union and
 * `ThemedColors` by itself. Renaming or removing one turns its remaining typed uses into compile
 * errors.
 */
export type ColorTokenName = keyof typeof ColorTokens;

/** A colour token, resolved later for the current scheme. Take it from `ThemedColors`; never write one by hand. */
export type ThemedColor = { readonly themedColor: ColorTokenName };

// `fromEntries` loses the type of the keys.
// oxlint-disable-next-line typescript/no-unsafe-type-assertion
export const ThemedColors = Object.fromEntries(
  Object.keys(ColorTokens).map((themedColor) => [themedColor, { themedColor }]),
) as Record<ColorTokenName, ThemedColor>;

/**
 * Checks the shape, not the name: an object with a `themedColor` property passes whatever that
 * property holds. That the name exists in the table rests on markers being taken from
 * `ThemedColors`. A plain colour such as '#F4F4F1' is a string and gives false, so values of both
 * kinds can be told apart before `getColor` is called.
 */
export function isThemedColor(value: unknown): value is ThemedColor {
  // The order matters. `typeof null` is 'object' too, and `in` throws on null and on primitives,
  // so both checks have to come before it.
  return typeof value === 'object' && value !== null && 'themedColor' in value;
}

/**
 * Looks up the name first, then the scheme: `sectionFillOnBackground` gives '#E4E5DE' for 'light'
 * and the value of `Supported.Mortar` for 'dark'. There is no fallback, so both keys must exist,
 * as the types demand. The result is a plain string that no longer follows the scheme. It isn't
 * always a hex colour either: `borderSubtle` gives 'rgba(0, 0, 0, 0.05)', which matters to code
 * that wants to calculate with it.
 */
export function getColor({ themedColor }: ThemedColor, scheme: ColorSchemeName): string {
  return ColorTokens[themedColor][scheme];
}
