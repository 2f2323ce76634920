/*
 * Wraps the platform's activity indicator, so that its color comes from the theme and follows the
 * color scheme.
 */
import type { ActivityIndicatorProps } from 'react-native';
import { ActivityIndicator as PlatformActivityIndicator } from '@/platform/ActivityIndicator';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors, type ThemedColor } from '@/theme/ColorTokens';

type Props = ActivityIndicatorProps & { themedColor?: ThemedColor };

export function ActivityIndicator({ themedColor = ThemedColors.iconDefault, ...others }: Props) {
  // The other props are spread last, so an explicit `color` wins over `themedColor`.
  return <PlatformActivityIndicator color={getColor(themedColor, useColorScheme())} {...others} />;
}
