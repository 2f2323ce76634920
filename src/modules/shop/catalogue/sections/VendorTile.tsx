import type { VendorFragment } from '@/api/generated/types';
import type { AddMode } from '@/navigation/routes/shopParameters';

type Props = {
  /** Of the section or list that the tile is in. */
  id: string;
  item: VendorFragment;
  size: number;
  addMode?: AddMode;
};

/** A retailer. A press opens its products. */
export function VendorTile(_props: Props) {
  return null;
}
