/*
 * Draws a bordered overlay with a check badge and animates both when isSelected flips. Both
 * animated views stay mounted while unselected, at opacity 0 and scale 0, so that a transition has
 * a value to start from. The icon is mounted only while selected, so on deselecting it goes at
 * once while the badge still shrinks.
 */
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Icon } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** An outline with a tick, over a card that the user has picked. */
export function SelectionMark({ isSelected, isCentred = false }: { isSelected: boolean; isCentred?: boolean }) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <Animated.View
      aria-hidden
      style={[styles.outline, isCentred && styles.centred, fade, { opacity: isSelected ? 1 : 0 }]}
    >
      <Animated.View style={[zoom, { transform: [{ scale: isSelected ? 1 : 0 }] }]}>
        <View style={[styles.badge, isCentred && styles.largeBadge]}>
          {isSelected && (
            <Icon
              name="check"
              size={isCentred ? 20 : 16}
              strokeWidth={3}
              color={ThemedColors.iconPrimaryButtonDefault}
            />
          )}
        </View>
      </Animated.View>
    </Animated.View>
  );
}

/**
 * Reanimated runs the transition by itself when a render changes the opacity in the style; no
 * shared value is needed.
 */
const fade = { transitionProperty: 'opacity', transitionDuration: 150 } as const;
const zoom = { transitionProperty: 'transform', transitionDuration: 150 } as const;

/**
 * The outline takes no touches, so presses reach the card underneath.
 */
const themedStyles = ThemedStyleSheet.create({
  outline: {
    position: 'absolute',
    inset: 0,
    alignItems: 'flex-end',
    padding: Spacing.XSM,
    borderWidth: 2,
    borderRadius: BorderRadiuses.SSM,
    borderColor: ThemedColors.selectionSelectedBorder,
    pointerEvents: 'none',
  },
  centred: { alignItems: 'center', justifyContent: 'center' },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: ThemedColors.selectionSelectedFill,
  },
  largeBadge: { width: 36, height: 36, borderRadius: 18 },
});
