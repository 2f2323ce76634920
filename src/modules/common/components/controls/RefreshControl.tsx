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
      // Android's spinner sits on a circle that is white by default, which would hide the dark scheme's white spinner.
      colors={[tint]}
      progressBackgroundColor={getColor(ThemedColors.container, scheme)}
      {...others}
      tintColor={tint}
      titleColor={getColor(titleColor, scheme)}
    />
  );
}
