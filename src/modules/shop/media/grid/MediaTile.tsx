/*
 * Draws one square picture as a checkbox, with an overlay and a numbered badge that show while
 * `place` is above 0. It keeps no selection of its own: the place comes from the parent, and a
 * press hands the item back through `onToggle`.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import type { UgcContentInput } from '@/api/generated/types';
import { Pressable } from '@/platform/Pressable';
import { RemoteImage } from '@/platform/RemoteImage';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = {
  item: UgcContentInput;
  label: string;
  /** Its place in the selection, or 0. */
  place: number;
  onToggle: (item: UgcContentInput) => void;
};

/** A photo or video with its number, once it is chosen. */
export const MediaTile = memo(function MediaTile({ item, label, place, onToggle }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  // The place is read out after the label: “Instagram 5”, chosen second, becomes “Instagram 5, 2”.
  // The mark stays mounted at opacity 0, as a transition needs an earlier value to start from.
  return (
    <Pressable
      role="checkbox"
      aria-checked={place > 0}
      aria-label={place > 0 ? `${label}, ${place}` : label}
      onPress={() => onToggle(item)}
      style={styles.tile}
    >
      <View style={styles.picture}>
        <RemoteImage uri={item.thumbnailSrc ?? ''} width="100%" height="100%" fit="cover" />
      </View>
      {/* By its id: in a recycled tile, the mark of the last picture would fade out over the next one. */}
      <Animated.View key={item.contentId} style={[styles.mark, fade, { opacity: place > 0 ? 1 : 0 }]}>
        <View style={styles.badge}>{place > 0 && <Text style={styles.place}>{place}</Text>}</View>
      </Animated.View>
    </Pressable>
  );
});

/**
 * Covers the opacity only. On deselecting, the number goes at once, since it isn't rendered at
 * place 0, while the overlay and the empty badge fade.
 */
const fade = { transitionProperty: 'opacity', transitionDuration: 150 } as const;

/**
 * The mark's inset equals the tile's padding, so the overlay covers just the picture. The badge is
 * a circle of 24 that widens for longer numbers.
 */
const themedStyles = ThemedStyleSheet.create({
  tile: { aspectRatio: 1, padding: Spacing.XXS / 2 },
  picture: { flex: 1, backgroundColor: ThemedColors.skeletonLoader },
  mark: {
    position: 'absolute',
    inset: Spacing.XXS / 2,
    alignItems: 'flex-end',
    padding: Spacing.SM,
    backgroundColor: ThemedColors.lightOverlay,
  },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 24,
    height: 24,
    paddingHorizontal: Spacing.XS,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.White,
    backgroundColor: Colors.Black,
  },
  place: { ...ThemedFonts.Micro, color: Colors.White },
});
