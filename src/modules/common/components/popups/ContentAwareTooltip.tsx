/*
 * Draws a bubble with a triangular tip that points at another view. The first render is only an
 * empty layer; its layout event measures the target, and the stored rectangle triggers the render
 * that adds the bubble. The bubble's vertical place and the tip's horizontal place both come from
 * that rectangle. It is in window coordinates, so the layer has to cover the whole window for the
 * two to line up.
 */
import { useState, type ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { Colors } from '@/theme/Colors';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors, type ThemedColor } from '@/theme/ColorTokens';
import { Shadows } from '@/theme/Shadows';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { measure, type Rect, type ViewRef } from './useAnchor';

export type TooltipProps = {
  targetView: ViewRef;
  children: ReactNode;
  /** Where the tip points: "up" at a target above the bubble. */
  tipDirection?: 'up' | 'down';
  tooltipContentStyle?: 'internal-padding' | 'no-padding';
  /** Moves the tip to the left of the target's middle. */
  tipPaddingXOffset?: number;
  tipColor?: ThemedColor;
};

/**
 * The tip is a box of zero size: two transparent side borders of 10 each make the width of 20, and
 * one colored border of 10 makes the height.
 */
const tip = { width: 20, height: 10 };
const margin = Spacing.MD;

export function ContentAwareTooltip({
  targetView,
  children,
  tipDirection = 'up',
  tooltipContentStyle = 'internal-padding',
  tipPaddingXOffset = 0,
  tipColor,
}: TooltipProps) {
  const styles = useThemedStyleSheet(themedStyles);
  const scheme = useColorScheme();
  const screen = useWindowDimensions();
  // Stays undefined for a target without a size, and then no bubble appears. It is measured again
  // when the layer's layout changes, not when the target alone moves.
  const [target, setTarget] = useState<Rect>();
  // Without `tipColor`, the tip has this fixed color in both schemes, whereas the bubble's
  // background follows the theme.
  const color = tipColor ? getColor(tipColor, scheme) : Colors.Hydrangea;
  return (
    <View onLayout={() => measure(targetView, setTarget)} style={styles.layer}>
      {target && (
        <View style={[styles.bubble, bubblePosition(target, tipDirection, screen.height)]}>
          <View style={[styles.content, tooltipContentStyle === 'internal-padding' && styles.padded]}>{children}</View>
          <View
            style={[
              styles.tip,
              { left: tipLeft(target, tipPaddingXOffset, screen.width) },
              tipDirection === 'up'
                ? { top: -tip.height, borderBottomWidth: tip.height, borderBottomColor: color }
                : { bottom: -tip.height, borderTopWidth: tip.height, borderTopColor: color },
            ]}
          />
        </View>
      )}
    </View>
  );
}

/**
 * Setting `bottom` for a downward tip lets the bubble grow upwards, so its height needn't be
 * known. With a target at y 700 on a screen 844 high, its lower edge is 144 plus the spacing above
 * the screen's bottom.
 */
function bubblePosition({ y, height }: Rect, tipDirection: 'up' | 'down', screenHeight: number) {
  return tipDirection === 'up' ? { top: y + height + Spacing.SMD } : { bottom: screenHeight - y + Spacing.SMD };
}

/** The tip's x position in the bubble: at the target's center, but clear of the rounded corners. */
function tipLeft({ x, width }: Rect, offset: number, screenWidth: number): number {
  // The bubble itself starts at `margin`, which is therefore subtracted from the window position.
  // A target at x 300 with width 40 has its center at 320, so the tip starts at 310 minus the
  // margin.
  const idealLeft = x + width / 2 - offset - tip.width / 2 - margin;
  const rightmost = screenWidth - 2 * margin - tip.width - BorderRadiuses.SM;
  return Math.min(rightmost, Math.max(BorderRadiuses.SM, idealLeft));
}

const themedStyles = ThemedStyleSheet.create({
  layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, pointerEvents: 'box-none' },
  bubble: {
    position: 'absolute',
    left: margin,
    right: margin,
    borderRadius: BorderRadiuses.MD,
    backgroundColor: ThemedColors.neutral,
    ...Shadows.Heavy,
  },
  content: { flexDirection: 'row', justifyContent: 'center', borderRadius: BorderRadiuses.MD, overflow: 'hidden' },
  padded: { padding: Spacing.SM },
  tip: {
    position: 'absolute',
    width: 0,
    height: 0,
    borderLeftWidth: tip.width / 2,
    borderRightWidth: tip.width / 2,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
});
