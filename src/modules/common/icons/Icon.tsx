import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors, type ThemedColor } from '@/theme/ColorTokens';
import { icons, type IconName } from './iconTable';

type Props = {
  name: IconName;
  /** Width and height in points. */
  size?: number;
  color?: ThemedColor | string;
  /** Thickness of the lines on a grid of 24. */
  strokeWidth?: number;
};

/** One icon of the app's own family. Screen readers pass it over: whatever it stands in carries the label. */
export const Icon = memo(function Icon({ name, size = 24, color = ThemedColors.iconDefault, strokeWidth = 2 }: Props) {
  const scheme = useColorScheme();
  const Drawing = icons[name];
  const shownColor = typeof color === 'string' ? color : getColor(color, scheme);
  return <Drawing size={size} color={shownColor} strokeWidth={strokeWidth} aria-hidden style={styles.icon} />;
});

// Beside a long text the text gives way.
const styles = StyleSheet.create({ icon: { flexShrink: 0 } });
