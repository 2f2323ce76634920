import { StatusBar as PlatformStatusBar, type StatusBarProps } from 'react-native';
import { platform } from '@/platform/device';
import { useColorScheme } from './ColorSchemeStore';

/**
 * The status bar, readable in both schemes: name the style that fits the light one. It has no colour of its own: systems
 * draw apps from edge to edge, so the header or the screen below shows through.
 */
export function StatusBar({ barStyle, ...others }: StatusBarProps) {
  const scheme = useColorScheme();
  return <PlatformStatusBar barStyle={scheme === 'dark' ? inverse(barStyle) : barStyle} {...others} />;
}

function inverse(barStyle: StatusBarProps['barStyle']): StatusBarProps['barStyle'] {
  if (barStyle === 'dark-content') return 'light-content';
  if (barStyle === 'light-content') return 'dark-content';
  return platform === 'android' ? 'dark-content' : 'light-content';
}
