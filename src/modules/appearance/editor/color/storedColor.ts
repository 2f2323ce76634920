import { Colors } from '@/theme/Colors';
import type { AppearanceState } from '../../shared/useAppearanceStore';
import type { ColorKey } from '../AppearanceEditorStore';

/** Selects one of the page's colours from the appearance store, in capitals. */
export const storedColor =
  (key: ColorKey) =>
  ({ state }: { state: AppearanceState }): string =>
    (state[key] || Colors.BgBlack).toUpperCase();
