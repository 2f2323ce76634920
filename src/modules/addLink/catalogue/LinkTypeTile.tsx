import { Pressable, Text, View } from 'react-native';
import { Icon } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { LinkTypeItem } from './categories';
import { LinkAppSmallIcon } from './LinkAppSmallIcon';

type Props = { item: LinkTypeItem; onPress: () => void };

export function LinkTypeTile({ item: { linkTypeId, title, description, isGroup }, onPress }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <Pressable
      testID={`link-${linkTypeId}`}
      accessibilityRole={isGroup ? 'link' : 'button'}
      accessibilityLabel={title}
      accessibilityHint={description}
      onPress={onPress}
      style={styles.tile}
    >
      {({ pressed }) => (
        <>
          <View style={[styles.square, pressed && styles.pressed]}>
            <LinkAppSmallIcon linkTypeId={linkTypeId} iconSize={48} />
            {isGroup && (
              <View style={styles.corner}>
                <Icon name="externalLink" size={12} color={ThemedColors.iconInactive} />
              </View>
            )}
          </View>
          <Text numberOfLines={2} style={styles.title}>
            {title}
          </Text>
        </>
      )}
    </Pressable>
  );
}

const TILE_WIDTH = 87;

const themedStyles = ThemedStyleSheet.create({
  // The row would clip a browser's focus ring if it were outside the tile.
  tile: { width: TILE_WIDTH, gap: Spacing.XSM, outlineOffset: -2 },
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    height: TILE_WIDTH,
    borderRadius: BorderRadiuses.MD,
    backgroundColor: ThemedColors.selectionHoverFill,
  },
  pressed: { transform: [{ scale: 0.95 }], backgroundColor: ThemedColors.midGrey },
  corner: { position: 'absolute', top: Spacing.SM, right: Spacing.SM },
  title: { ...ThemedFonts.Micro, textAlign: 'center' },
});
