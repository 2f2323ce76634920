import { useWindowDimensions } from 'react-native';
import { Spacing } from '@/theme/Sizes';

/** The tile size closest to the wanted one at which a row is cut off within a tile, so that it looks scrollable. */
export function useRowTileSize(wanted: number): number {
  const room = useWindowDimensions().width - Spacing.MD;
  const wholeTiles = Math.round(room / (wanted + Spacing.MD) - 0.5);
  return (room - wholeTiles * Spacing.MD) / (wholeTiles + 0.5);
}
