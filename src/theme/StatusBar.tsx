import { StatusBar as PlatformStatusBar, type StatusBarProps } from 'react-native';
import { platform } from '@/platform/device';
import { useColorScheme } from './ColorSchemeStore';

/**
 * Pass the `barStyle` for the light scheme; it is inverted in the dark one. There is no background colour: the app is
 * edge-to-edge, so the header or screen shows through.
 */
export function StatusBar({ barStyle, ...props }: StatusBarProps) {
  const scheme = useColorScheme();
  return <PlatformStatusBar barStyle={scheme === 'dark' ? inverse(barStyle) : barStyle} {...props} />;
}

function inverse(barStyle: StatusBarProps['barStyle']): StatusBarProps['barStyle'] {
  if (barStyle === 'dark-content') return 'light-content';
  if (barStyle === 'light-content') return 'dark-content';
  return platform === 'android' ? 'dark-content' : 'light-content';
}
