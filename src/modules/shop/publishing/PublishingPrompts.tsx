import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { ConciergeState } from '../conciergeState';
import { useHintTurn } from '../shared/useHint';
import { useShopSettings } from '../shared/useShopSettings';
import { useShopBottomSheetStore } from '../stores/ShopBottomSheetStore';
import { PublishShopToggle } from './PublishShopToggle';
import { ShopIsReadySheet } from './ShopIsReadySheet';

/** What leads a creator to publish a hidden shop: a sheet once the service has made one, else a banner. */
export function PublishingPrompts() {
  const { load, conciergeShopState } = useShopSettings();
  if (load.isLoading) return null;
  return <Prompts isShopReady={conciergeShopState === ConciergeState.ready} />;
}

function Prompts({ isShopReady }: { isShopReady: boolean }) {
  const isFocused = useIsFocused();
  // Not asked again if the service refuses to store that the sheet was closed: the state then returns.
  const [wasDismissed, setWasDismissed] = useState(false);
  const isSheetDue = isShopReady && !wasDismissed;
  const isOtherSheetOpen = useShopBottomSheetStore(({ currentScreen }) => currentScreen !== null);
  const isSheetShown = useHintTurn(isSheetDue && isFocused && !isOtherSheetOpen);
  // A banner that already shows stays under the sheet.
  const [startedReady] = useState(isShopReady);
  return (
    <>
      <ShopIsReadySheet isDue={isSheetShown} onDismiss={() => setWasDismissed(true)} />
      {!(startedReady && isSheetDue) && <PublishShopToggle />}
    </>
  );
}
