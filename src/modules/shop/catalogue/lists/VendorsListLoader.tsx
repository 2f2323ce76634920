/*
 * Draws placeholder blocks in the layout of the retailers' list: a bar of full width, a shorter
 * one and a wrapping grid of squares. The squares get their size from `useVendorTileSize`, as the
 * real tiles do, so little moves when the list takes over.
 */
import { View } from 'react-native';
import { SkeletonLoader } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useVendorTileSize, VENDOR_TILE_GAP } from '../useVendorTileSize';

/**
 * Seven rows of four, and as many as `VendorsListView` requests in a page. What doesn't fit is cut
 * off by the `overflow` of the outer view.
 */
const TILES = 28;

/** Stands for the search field, the title and the retailers while they load. */
export function VendorsListLoader() {
  const styles = useThemedStyleSheet(themedStyles);
  const size = useVendorTileSize();
  return (
    <View style={styles.list}>
      <SkeletonLoader width="100%" height={50} containerStyles={styles.block} />
      <SkeletonLoader width={250} height={30} containerStyles={styles.block} />
      <View style={styles.tiles}>
        {Array.from({ length: TILES }, (_, index) => (
          <SkeletonLoader key={index} width={size} height={size} containerStyles={styles.block} />
        ))}
      </View>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  list: { flex: 1, gap: Spacing.MD, padding: Spacing.MD, overflow: 'hidden' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', columnGap: VENDOR_TILE_GAP, rowGap: Spacing.MD },
  block: { borderRadius: BorderRadiuses.SSM, backgroundColor: ThemedColors.skeletonLoaderOnBackground },
});
