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

const defaultTrackColor = { false: ThemedColors.tertiary, true: ThemedColors.success };
// Android's thumb overhangs the track, so in the dark scheme a thumb in the container's color would be invisible.
const defaultThumbColor = { ios: ThemedColors.container, android: ThemedColors.iconOnBackground }[platform];

export function Switch({
  size = 'normal',
  trackColor = defaultTrackColor,
  ios_backgroundColor = ThemedColors.tertiary,
  thumbColor = defaultThumbColor,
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
      // A disabled switch keeps the platform's default colors.
      {...(!others.disabled && colors)}
      style={[{ transform: Array.isArray(transform) ? [scale, ...transform] : [scale] }, otherStyles]}
    />
  );
}
