/*
 * Draws one catalogue entry as a pressable square with an icon and a title below it. It keeps no
 * state and leaves the action to `onPress`; `isGroup` changes just its role and adds a small
 * corner icon, as such a tile leads out of the catalogue.
 */
import { Text, useWindowDimensions, View } from 'react-native';
import { Icon } from '@/modules/common';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors } from '@/theme/ColorTokens';
import { maxFixedFontScale, ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { LinkTypeItem } from './categories';
import { LinkAppSmallIcon } from './LinkAppSmallIcon';

type Props = { item: LinkTypeItem; onPress: () => void };

export function LinkTypeTile({ item: { linkTypeId, title, description, isGroup }, onPress }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  // The scale is held between 1 and the cap that the title's text uses as well. A font scale of
  // 0.8 leaves the tile at 87, and 1.2 makes it 104.4 if the cap allows it. The icon stays at 48.
  const { fontScale } = useWindowDimensions();
  // Grows with the title, or a long word would break.
  const size = TILE_SIZE * Math.max(1, Math.min(fontScale, maxFixedFontScale));
  // The label belongs here because the icon is hidden from screen readers. It is the full title,
  // even where the visible text is cut after two lines.
  return (
    <Pressable
      testID={`link-${linkTypeId}`}
      role={isGroup ? 'link' : 'button'}
      aria-label={title}
      accessibilityHint={description}
      onPress={onPress}
      style={[styles.tile, { width: size }]}
    >
      {({ pressed }) => (
        <>
          <View style={[styles.square, { height: size }, pressed && styles.pressed]}>
            <LinkAppSmallIcon linkTypeId={linkTypeId} iconSize={48} />
            {isGroup && (
              <View style={styles.corner}>
                <Icon name="externalLink" size={12} color={ThemedColors.iconInactive} />
              </View>
            )}
          </View>
          <Text numberOfLines={2} maxFontSizeMultiplier={maxFixedFontScale} style={styles.title}>
            {title}
          </Text>
        </>
      )}
    </Pressable>
  );
}

/**
 * The width and the square's height at normal font size.
 */
const TILE_SIZE = 87;

/**
 * Pressing shrinks the square alone; as a transform it doesn't move the title or the neighbouring
 * tiles.
 */
const themedStyles = ThemedStyleSheet.create({
  // The row would clip a browser's focus ring if it were outside the tile.
  tile: { gap: Spacing.XSM, outlineOffset: -2 },
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BorderRadiuses.MD,
    backgroundColor: ThemedColors.selectionHoverFill,
  },
  pressed: { transform: [{ scale: 0.95 }], backgroundColor: ThemedColors.midGrey },
  corner: { position: 'absolute', top: Spacing.SM, right: Spacing.SM },
  title: { ...ThemedFonts.Micro, textAlign: 'center' },
});
