import { StatusBar as PlatformStatusBar, StyleSheet, View, type StatusBarProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { platform } from '../platform/device';
import { useColorScheme } from './ColorSchemeStore';
import { getColor, type ThemedColor } from './ColorTokens';

type Props = StatusBarProps & { backgroundColor?: ThemedColor };

/** The status bar, readable in both schemes: name the style that fits the light one. */
export function StatusBar({ backgroundColor, barStyle, ...others }: Props) {
  const scheme = useColorScheme();
  return (
    <>
      {platform === 'android' && backgroundColor && <Backdrop color={getColor(backgroundColor, scheme)} />}
      <PlatformStatusBar barStyle={scheme === 'dark' ? inverse(barStyle) : barStyle} {...others} />
    </>
  );
}

/** Android draws apps from edge to edge and gives its status bar no colour any more. */
function Backdrop({ color }: { color: string }) {
  const { top } = useSafeAreaInsets();
  return <View pointerEvents="none" style={[styles.backdrop, { height: top, backgroundColor: color }]} />;
}

function inverse(barStyle: StatusBarProps['barStyle']): StatusBarProps['barStyle'] {
  if (barStyle === 'dark-content') return 'light-content';
  if (barStyle === 'light-content') return 'dark-content';
  return platform === 'android' ? 'dark-content' : 'light-content';
}

const styles = StyleSheet.create({ backdrop: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 } });
