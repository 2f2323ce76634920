/*
 * Lays out a titled section of vendor tiles that wrap into rows. The tile size and the column gap
 * come from the same module and only fit together.
 */
import { StyleSheet, View } from 'react-native';
import type { VendorFragment } from '@/api/generated/types';
import { Spacing } from '@/theme/Sizes';
import type { AddMode } from '../../shared/AddMode';
import { useVendorTileSize, VENDOR_TILE_GAP } from '../useVendorTileSize';
import { CatalogTitleSection } from './CatalogTitleSection';
import { VendorTile } from './VendorTile';

type Props = {
  /** The section's. */
  id: string;
  title: string | null;
  vendors: readonly VendorFragment[];
  addMode?: AddMode;
  onSeeAllPressed: () => void;
};

/** Retailers, four to a row. Nothing without any. */
export function VendorsGrid({ id, title, vendors, addMode, onSeeAllPressed }: Props) {
  // Called before the early return, because hooks must run in the same order on each render.
  const size = useVendorTileSize();
  if (vendors.length === 0) return null;
  return (
    <View style={styles.section}>
      <CatalogTitleSection title={title} onPress={onSeeAllPressed} />
      <View style={styles.tiles}>
        {vendors.map((vendor) => (
          <VendorTile key={vendor.id} id={id} item={vendor} size={size} addMode={addMode} />
        ))}
      </View>
    </View>
  );
}

/**
 * With a window width W, four tiles take W - 4 MD, three gaps 2 MD and the side paddings 2 MD,
 * which adds up to W.
 */
const styles = StyleSheet.create({
  section: { gap: Spacing.SMD, paddingVertical: Spacing.SMD },
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: VENDOR_TILE_GAP,
    rowGap: Spacing.MD,
    paddingHorizontal: Spacing.MD,
  },
});
