import { StyleSheet, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native';
import { useColorScheme } from './ColorSchemeStore';
import { getColor, isThemedColor, type ColorSchemeName, type ThemedColor } from './ColorTokens';

type Themed<Style> = { [Property in keyof Style]: Style[Property] | ThemedColor };
type ThemedStyles = Record<string, Themed<ViewStyle> | Themed<TextStyle> | Themed<ImageStyle>>;

type ResolvedValue<Value> = Value extends ThemedColor ? string : Value;
export type ResolvedStyles<Styles> = {
  [Name in keyof Styles]: {
    [Property in keyof Styles[Name]]: ResolvedValue<Styles[Name][Property]>;
  };
};

/**
 * Declares styles with colour tokens. Call it outside the component, so that they are resolved only once per scheme.
 */
export const ThemedStyleSheet = {
  create: <Styles extends ThemedStyles>(styles: Styles): Styles => styles,
};

/** Resolves the styles' colour tokens for the current scheme. */
export function useThemedStyleSheet<Styles extends ThemedStyles>(styles: Styles): ResolvedStyles<Styles> {
  return resolveStyles(styles, useColorScheme());
}

const cache: Record<ColorSchemeName, WeakMap<ThemedStyles, object>> = {
  light: new WeakMap(),
  dark: new WeakMap(),
};

export function resolveStyles<Styles extends ThemedStyles>(
  styles: Styles,
  scheme: ColorSchemeName,
): ResolvedStyles<Styles> {
  const cached = cache[scheme].get(styles);
  // Safe: each cache entry was resolved from its own key.
  // oxlint-disable-next-line typescript/no-unsafe-type-assertion
  if (cached) return cached as ResolvedStyles<Styles>;
  // Same names and properties, with colours in place of tokens.
  // oxlint-disable-next-line typescript/no-unsafe-type-assertion
  const sheet = StyleSheet.create(
    Object.fromEntries(Object.entries(styles).map(([name, style]) => [name, resolveStyle(style, scheme)])),
  ) as ResolvedStyles<Styles>;
  cache[scheme].set(styles, sheet);
  return sheet;
}

function resolveStyle(style: object, scheme: ColorSchemeName): object {
  return Object.fromEntries(
    Object.entries(style).map(([property, value]) => [
      property,
      isThemedColor(value) ? getColor(value, scheme) : value,
    ]),
  );
}
