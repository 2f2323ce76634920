import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import { useVendorTileSize } from '../useVendorTileSize';

const TILES = 28;

/** Stands for the search field, the title and the retailers while they load. */
export function VendorsListLoader() {
  const size = useVendorTileSize();
  return (
    <View style={styles.list}>
      <SkeletonLoader width="100%" height={50} />
      <SkeletonLoader width={250} height={30} />
      <View style={styles.tiles}>
        {Array.from({ length: TILES }, (_, index) => (
          <SkeletonLoader key={index} width={size} height={size} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, gap: Spacing.MD, padding: Spacing.MD, overflow: 'hidden' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', columnGap: (Spacing.MD * 2) / 3, rowGap: Spacing.MD },
});
