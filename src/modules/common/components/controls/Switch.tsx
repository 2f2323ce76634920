import { StyleSheet, type SwitchProps } from 'react-native';
import { platform } from '@/platform/device';
import { Switch as PlatformSwitch } from '@/platform/Switch';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors, type ThemedColor } from '@/theme/ColorTokens';

const scales = { 'extra-small': 0.75, small: 0.85, normal: 1 };

/** The scale of each size. "compact" is for tight rows, where the larger iOS switch has to shrink further. */
export const SwitchSizeValues = { ...scales, compact: { ios: scales['extra-small'], android: scales.small }[platform] };

type Props = Omit<SwitchProps, 'trackColor' | 'thumbColor' | 'ios_backgroundColor'> & {
  size?: keyof typeof SwitchSizeValues;
  trackColor?: { false: ThemedColor; true: ThemedColor };
  ios_backgroundColor?: ThemedColor;
  thumbColor?: ThemedColor;
};

const usualTrack = { false: ThemedColors.tertiary, true: ThemedColors.success };
// Android's knob stands out over its track: in the dark scheme, one in the colour of the surface couldn't be seen.
const usualThumb = { ios: ThemedColors.container, android: ThemedColors.iconOnBackground }[platform];

export function Switch({
  size = 'normal',
  trackColor = usualTrack,
  ios_backgroundColor = ThemedColors.tertiary,
  thumbColor = usualThumb,
  style,
  ...others
}: Props) {
  const scheme = useColorScheme();
  const { transform = [], ...otherStyles } = StyleSheet.flatten(style) ?? {};
  const colors = {
    trackColor: { false: getColor(trackColor.false, scheme), true: getColor(trackColor.true, scheme) },
    ios_backgroundColor: getColor(ios_backgroundColor, scheme),
    thumbColor: getColor(thumbColor, scheme),
  };
  const scale = { scale: SwitchSizeValues[size] };
  return (
    <PlatformSwitch
      {...others}
      // A disabled switch shows in the platform's own colours.
      {...(!others.disabled && colors)}
      style={[{ transform: Array.isArray(transform) ? [scale, ...transform] : [scale] }, otherStyles]}
    />
  );
}
