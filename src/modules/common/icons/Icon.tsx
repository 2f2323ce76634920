import type { LucideIcon } from 'lucide-react-native';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors, type ThemedColor } from '@/theme/ColorTokens';
import { icons, type IconName } from './iconTable';

type Props = {
  /** An icon of the kit, or one that a feature imports for itself, to keep it out of the start bundle. */
  name: IconName | LucideIcon;
  /** Width and height in points. */
  size?: number;
  color?: ThemedColor | string;
  /** Stroke width, relative to the 24 × 24 viewBox. */
  strokeWidth?: number;
};

/** An icon from the app's set. Hidden from screen readers: the parent must have the label. */
export const Icon = memo(function Icon({ name, size = 24, color = ThemedColors.iconDefault, strokeWidth = 2 }: Props) {
  const scheme = useColorScheme();
  const SvgIcon = typeof name === 'string' ? icons[name] : name;
  const resolvedColor = typeof color === 'string' ? color : getColor(color, scheme);
  return <SvgIcon size={size} color={resolvedColor} strokeWidth={strokeWidth} aria-hidden style={styles.icon} />;
});

// Next to a long text, the text shrinks rather than the icon.
const styles = StyleSheet.create({ icon: { flexShrink: 0 } });
