import { createAccountStore, hookFor } from '@/core/stores';
import { EventTracking } from '@/eventTracking/EventTracking';
import { Haptics } from '@/modules/common';
import type { ShopBottomSheetScreen } from '../shared/ShopBottomSheetScreen';

type State = {
  /** The sheet is open while there is one. */
  currentScreen: ShopBottomSheetScreen | null;
  previousScreen: ShopBottomSheetScreen | null;
  /** Null closes the sheet. */
  navigate: (screen: ShopBottomSheetScreen | null) => void;
};

/** What the shop's bottom sheet shows. Any screen can open it. */
export const ShopBottomSheetStore = createAccountStore<State>((set) => ({
  currentScreen: null,
  previousScreen: null,
  navigate(screen) {
    Haptics.light();
    if (screen) trackScreen(screen);
    set(({ currentScreen }) => ({ currentScreen: screen, previousScreen: screen && currentScreen }));
  },
}));

export const useShopBottomSheetStore = hookFor(ShopBottomSheetStore);

function trackScreen(screen: ShopBottomSheetScreen): void {
  const screenName = `Corvessa.ShopBottomSheet.${screen.type}`;
  const products = 'products' in screen ? screen.products : undefined;
  EventTracking.trackEvent('ScreenViewed', { screenName, interactionFeatures: { eventTitle: screenName, products } });
}
