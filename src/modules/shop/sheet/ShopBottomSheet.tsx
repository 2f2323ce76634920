/*
 * Connects the store's current screen to a bottom sheet. A screen in the store opens the sheet and
 * null closes it, while a local copy of the last screen decides what is drawn. When the sheet has
 * been dismissed, the store is cleared in return.
 */
import { useState, type ComponentType } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheetModalWrapper, useSheetRef } from '@/modules/common';
import type { ShopBottomSheetScreen } from '../shared/ShopBottomSheetScreen';
import { ShopBottomSheetStore, useShopBottomSheetStore } from '../stores/ShopBottomSheetStore';
import { sheetViews, type ScreenOf } from './sheetViews';

/** The shop's one sheet. Open it, or change what it shows, by `ShopBottomSheetStore.getState().navigate(screen)`. */
export function ShopBottomSheet() {
  const { top } = useSafeAreaInsets();
  const currentScreen = useShopBottomSheetStore((state) => state.currentScreen);
  const sheet = useSheetRef(currentScreen !== null);
  // The content stays while the sheet slides away.
  const [shownScreen, setShownScreen] = useState(currentScreen);
  // Setting state while rendering makes React render again at once with the new screen. The
  // comparison ends that loop, and null is skipped so that the last screen remains.
  if (currentScreen && currentScreen !== shownScreen) setShownScreen(currentScreen);

  // After a swipe the store still names a screen and has to be cleared, or the sheet would count
  // as open. After navigate(null) it is already empty. The state is read afresh, not taken from an
  // earlier render.
  function clearStore() {
    const { currentScreen: openScreen, navigate } = ShopBottomSheetStore.getState();
    if (openScreen) navigate(null);
  }

  return (
    <BottomSheetModalWrapper
      ref={sheet}
      topInset={top}
      enableDynamicSizing
      enableOverDrag={false}
      handleComponent={null}
      onDismiss={clearStore}
    >
      {shownScreen && <SheetView key={shownScreen.type} {...shownScreen} />}
    </BottomSheetModalWrapper>
  );
}

function SheetView<Type extends ShopBottomSheetScreen['type']>(screen: ScreenOf<Type>) {
  // A type without a view renders nothing.
  const View: ComponentType<ScreenOf<Type>> | undefined = sheetViews[screen.type];
  return View && <View {...screen} />;
}
