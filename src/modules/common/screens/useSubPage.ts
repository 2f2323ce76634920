import { useDismissKey } from '@/platform/dismissKey';
import { useLayerClosing } from '../components/layers/closeLayers';
import { usePressHold } from '../components/layers/usePressHold';

/** For a page that takes the place of a screen's content without being a route: `onBack` returns to it. */
export function useSubPage(onBack: () => void, isActive?: boolean): void {
  useDismissKey(onBack, isActive);
  useLayerClosing(onBack);
  usePressHold();
}
