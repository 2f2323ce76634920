import type { VendorFragment } from '@/api/generated/types';
import type { AddMode } from '@/navigation/routes/shopParameters';

type Props = {
  /** The section's. */
  id: string;
  title: string;
  vendors: readonly VendorFragment[];
  addMode?: AddMode;
  onSeeAllPressed?: () => void;
};

/** Retailers, four to a row. Nothing without any. */
export function VendorsGrid(_props: Props) {
  return null;
}
