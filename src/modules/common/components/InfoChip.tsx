/*
 * Shows a short text with an optional icon in a rounded chip, which becomes a button only when it
 * has a press handler. A skeleton takes its place during loading, and the chip fades in when it is
 * mounted afterwards.
 */
import type { ReactNode } from 'react';
import { Text, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { hitSlopProps } from '@/platform/hitSlop';
import { TouchableOpacity } from '@/platform/TouchableOpacity';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { SkeletonLoader } from './SkeletonLoader';

type Props = {
  text?: string;
  /** Read by screen readers instead of the text. */
  'aria-label'?: string;
  loading?: boolean;
  /** Rendered after the text. */
  icon?: ReactNode;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Applied after the themed text style, so it can override font and color.
   */
  textStyle?: StyleProp<TextStyle>;
};

export function InfoChip({
  text,
  'aria-label': ariaLabel,
  loading = false,
  icon,
  onPress,
  containerStyle,
  textStyle,
}: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  // Comes before the text check, so a chip whose text hasn't arrived yet still shows its
  // placeholder.
  if (loading) return <SkeletonLoader width={60} height={20} />;
  // An empty string counts as no text, and then the icon isn't shown either.
  if (!text) return null;
  // Without a handler the touchable is disabled and gets no button role and no slop, so screen
  // readers don't announce a button that does nothing.
  return (
    <TouchableOpacity
      disabled={!onPress}
      onPress={onPress}
      role={onPress ? 'button' : undefined}
      aria-label={ariaLabel}
      {...(onPress && hitSlopProps({ top: 13, bottom: 13 }))}
    >
      <Animated.View entering={FadeIn} style={[styles.chip, containerStyle]}>
        <Text style={[styles.text, textStyle]}>{text}</Text>
        {icon}
      </Animated.View>
    </TouchableOpacity>
  );
}

const themedStyles = ThemedStyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.SM,
    paddingVertical: Spacing.XXS,
    paddingHorizontal: Spacing.SM,
    borderRadius: BorderRadiuses.XL,
    backgroundColor: ThemedColors.divider,
  },
  text: { ...ThemedFonts.Micro, color: ThemedColors.textSecondary },
});
