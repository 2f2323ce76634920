import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Animated, { FadeIn, ZoomIn } from 'react-native-reanimated';
import { ActivityIndicator, Icon } from '@/modules/common';
import { Pressable } from '@/platform/Pressable';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = {
  title: string;
  /** False leaves the title to screen readers. */
  showsTitle?: boolean;
  width: number;
  height: number;
  isRound?: boolean;
  /** Leave it out for a button among the options. */
  isSelected?: boolean;
  /** The choice is being saved. */
  isLoading?: boolean;
  onPress: () => void;
  /** A dashed border invites to add something. */
  isDashed?: boolean;
  /** Adds a check mark to the frame of the selected option. */
  hasCheckMark?: boolean;
  /** The option's picture, clipped to the tile. */
  children?: ReactNode;
};

/** How far the selected frame stands off its tile. */
const frameGap = Spacing.SM / 2;

/** One option of a `StageCarousel`: its picture, its title, and a frame while it is the one in use. */
export function StageCarouselItem({
  title,
  showsTitle = true,
  width,
  height,
  isRound = false,
  isSelected,
  isLoading = false,
  onPress,
  isDashed,
  hasCheckMark = false,
  children,
}: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const isOption = isSelected !== undefined;
  const borderRadius = isRound ? height / 2 : BorderRadiuses.MD;
  return (
    <Pressable
      role={isOption ? 'radio' : 'button'}
      aria-checked={isSelected}
      aria-busy={isLoading}
      aria-label={title}
      disabled={!isOption && isLoading}
      onPress={onPress}
      style={({ pressed }) => [{ width }, pressed && staticStyles.pressed]}
    >
      <View style={{ height }}>
        <View style={[styles.box, { borderRadius }, isDashed && styles.dashedBox]}>{children}</View>
        {isLoading && (
          <Animated.View entering={FadeIn} style={[staticStyles.veil, { borderRadius }]}>
            <ActivityIndicator color={Colors.White} />
          </Animated.View>
        )}
        {isSelected && (
          <Animated.View entering={FadeIn} style={[styles.frame, { borderRadius: borderRadius + frameGap }]} />
        )}
        {hasCheckMark && isSelected && !isLoading && (
          <Animated.View entering={ZoomIn} style={styles.checkMark}>
            <Icon name="check" size={14} strokeWidth={3} color={ThemedColors.selectionDefaultFill} />
          </Animated.View>
        )}
      </View>
      {showsTitle && (
        <Text numberOfLines={2} adjustsFontSizeToFit minimumFontScale={0.6} style={styles.title}>
          {title}
        </Text>
      )}
    </Pressable>
  );
}

const staticStyles = StyleSheet.create({
  pressed: { opacity: 0.7, transform: [{ scale: 0.95 }] },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.BlackTransparent50,
  },
});

const themedStyles = ThemedStyleSheet.create({
  box: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: ThemedColors.midGrey,
  },
  dashedBox: { borderStyle: 'dashed', borderColor: ThemedColors.tertiary },
  frame: {
    position: 'absolute',
    inset: -frameGap,
    borderWidth: 1.5,
    borderColor: ThemedColors.selectionSelectedBorder,
    pointerEvents: 'none',
  },
  checkMark: {
    position: 'absolute',
    top: -frameGap,
    right: -frameGap,
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderRadius: BorderRadiuses.SSM,
    backgroundColor: ThemedColors.selectionSelectedFill,
  },
  title: { ...ThemedFonts.FieldLabel, lineHeight: 16, marginTop: Spacing.SM, textAlign: 'center' },
});
