import { navigateTo } from '@/navigation/routes/navigateTo';
import type { AppParameters } from '@/navigation/routes/RootParameters';
import { ShopBottomSheetStore } from '../stores/ShopBottomSheetStore';

/** How long the sheet takes to slide away. */
const CLOSING_TIME_MS = 200;

/** Closes the shop's sheet, then opens a screen. */
export const rnNavigate = <Name extends keyof AppParameters>(...route: Parameters<typeof navigateTo<Name>>): void =>
  closeSheetAndThen(() => navigateTo(...route));

export function closeSheetAndThen(open: () => void): void {
  const { currentScreen, navigate } = ShopBottomSheetStore.getState();
  // While the sheet slides away, it can still be pressed.
  if (!currentScreen) return;
  navigate(null);
  setTimeout(open, CLOSING_TIME_MS);
}
