/*
 * Draws the button that leaves a screen, and exports its icon alone for use without the pressable.
 * The button sets the touch area and the label, and the icon picks its symbol by platform.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { platform } from '@/platform/device';
import { hitSlopProps } from '@/platform/hitSlop';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors, type ThemedColor } from '@/theme/ColorTokens';
import { Icon } from '../icons/Icon';

type IconProps = {
  /** Shows a close icon instead of the back chevron. Android always shows its back arrow. */
  isCloseButton?: boolean;
  width?: number;
  height?: number;
  fillColor?: ThemedColor;
};

export function BackButton({ onPress, ...icon }: IconProps & { onPress?: () => void }) {
  const { t } = useTranslation();
  // `BackButtonIcon` gets the props without these defaults and applies its own, so the two must
  // stay equal.
  const { width = 24, height = 24, isCloseButton } = icon;
  // Brings the shorter side up to 44: at 24 by 24, (44 - 24) / 2 adds 10 on each side. From 44 on,
  // `Math.max` keeps the slop at 0 instead of negative.
  return (
    <Pressable
      onPress={onPress}
      {...hitSlopProps(Math.max(0, (44 - Math.min(width, height)) / 2))}
      role="button"
      aria-label={t(isCloseButton ? 'Global:close' : 'Global:back')}
      style={[styles.button, { width, height }]}
    >
      <BackButtonIcon {...icon} />
    </Pressable>
  );
}

export function BackButtonIcon({
  isCloseButton = false,
  width = 24,
  height = 24,
  fillColor = ThemedColors.iconDefault,
}: IconProps) {
  // The icon is square, so the shorter side decides and it fits the box.
  return <Icon name={getIconName(isCloseButton)} size={Math.min(width, height)} color={fillColor} />;
}

function getIconName(isCloseButton: boolean) {
  if (platform === 'android') return 'arrowLeft';
  return isCloseButton ? 'close' : 'chevronLeft';
}

const styles = StyleSheet.create({ button: { alignItems: 'center', justifyContent: 'center' } });
