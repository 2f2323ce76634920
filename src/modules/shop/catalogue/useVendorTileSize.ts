import { useWindowDimensions } from 'react-native';
import { Spacing } from '@/theme/Sizes';

/** Four retailers fit side by side. */
export const useVendorTileSize = (): number => (useWindowDimensions().width - 4 * Spacing.MD) / 4;
