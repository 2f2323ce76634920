import { StyleSheet, View } from 'react-native';
import { LoadingView } from '@/modules/common';
import { ConciergeState, isImportingProducts } from '../conciergeState';
import { ShopItems } from '../list/ShopItems';
import { ShopEmptyState } from '../promotions/ShopEmptyState';
import { SwitchLinksModal } from '../promotions/SwitchLinksModal';
import { useSwitchLinksOffer } from '../promotions/useSwitchLinksOffer';
import { useShopSettings } from '../shared/useShopSettings';
import { ShareTooltip } from './ShareTooltip';
import { ShopAddButton } from './ShopAddButton';

/** The storefront as the creator edits it. */
export function EditorTab({ hasStore }: { hasStore: boolean }) {
  const { conciergeShopState } = useShopSettings();
  if (!hasStore && !isImportingProducts(conciergeShopState)) return <ShopEmptyState />;
  return <Storefront isReadySheetDue={conciergeShopState === ConciergeState.ready} />;
}

function Storefront({ isReadySheetDue }: { isReadySheetDue: boolean }) {
  // Read here, not in the tab: the empty shop makes the same offer, and may have stored an answer by now.
  const { offer, isLoading } = useSwitchLinksOffer();
  if (isLoading) return <LoadingView />;
  if (offer) return <SwitchLinksModal {...offer} />;
  return (
    <View style={styles.fill}>
      <ShopItems />
      <ShopAddButton />
      {!isReadySheetDue && <ShareTooltip />}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
