import { useDismissKey } from '@/platform/dismissKey';
import { usePressHold } from '@/platform/usePressHold';
import { useLayerClosing } from '../components/layers/closeLayers';

/** For a page that takes the place of a screen's content without being a route: `onBack` returns to it. */
export function useSubPage(onBack: () => void, isActive?: boolean): void {
  useDismissKey(onBack, isActive);
  useLayerClosing(onBack);
  usePressHold();
}
