import { useWindowDimensions } from 'react-native';
import { Spacing } from '@/theme/Sizes';

/** Four retailers fit side by side. */
export const useVendorTileSize = (): number => (useWindowDimensions().width - 4 * Spacing.MD) / 4;

/** Four tiles leave two side margins of the width, which the three gaps between them share. */
export const VENDOR_TILE_GAP = (Spacing.MD * 2) / 3;
