import type { RefreshControlProps } from 'react-native';
import { RefreshControl as PlatformRefreshControl } from '@/platform/RefreshControl';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors, type ThemedColor } from '@/theme/ColorTokens';

type Props = Omit<RefreshControlProps, 'tintColor' | 'titleColor'> & {
  tintColor?: ThemedColor;
  titleColor?: ThemedColor;
};

export function RefreshControl({
  tintColor = ThemedColors.iconDefault,
  titleColor = ThemedColors.textPrimary,
  ...others
}: Props) {
  const scheme = useColorScheme();
  const tint = getColor(tintColor, scheme);
  return (
    <PlatformRefreshControl
      // Android draws the spinner on a disc, white unless told otherwise: in the dark scheme so is the spinner.
      colors={[tint]}
      progressBackgroundColor={getColor(ThemedColors.container, scheme)}
      {...others}
      tintColor={tint}
      titleColor={getColor(titleColor, scheme)}
    />
  );
}
