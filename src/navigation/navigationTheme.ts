/*
 * Builds the React Navigation theme from the app's own colour tokens for the current colour
 * scheme.
 */
import { DarkTheme, DefaultTheme } from '@react-navigation/native';
import { useMemo } from 'react';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors, type ColorSchemeName, type ThemedColor } from '@/theme/ColorTokens';

/** The navigators' own colours, visible behind screens and during transitions. */
export function useNavigationTheme(): typeof DefaultTheme {
  const scheme = useColorScheme();
  // Keeps the same object until the scheme changes, so that unrelated renders don't pass the
  // navigators a new theme.
  return useMemo(() => themeOf(scheme), [scheme]);
}

function themeOf(scheme: ColorSchemeName): typeof DefaultTheme {
  // The library's theme still supplies the colours that aren't replaced below, such as `primary`.
  const theme = scheme === 'dark' ? DarkTheme : DefaultTheme;
  const color = (token: ThemedColor) => getColor(token, scheme);
  return {
    ...theme,
    colors: {
      ...theme.colors,
      background: color(ThemedColors.background),
      card: color(ThemedColors.container),
      text: color(ThemedColors.textPrimary),
      border: color(ThemedColors.divider),
    },
  };
}
