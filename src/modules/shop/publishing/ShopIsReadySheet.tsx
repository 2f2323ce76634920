import { useEffect, useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EventTracking } from '@/eventTracking/EventTracking';
import { useTranslation } from '@/i18n/useTranslation';
import { BottomSheetModalWrapper, BottomSheetScrollView, SheetFrame, type BottomSheetHandle } from '@/modules/common';
import { useSetShopEnabled } from '../shared/useSetShopEnabled';
import { useShopSettingsChanges } from '../shared/useShopSettingsChanges';
import { ShopIsReadyForm } from './ShopIsReadyForm';

type Props = {
  /** Opens the sheet, after a moment in which the creator sees the shop. */
  isDue: boolean;
  onDismiss: () => void;
};

/** Shows a creator the shop that was made from their products, and offers to publish it. */
export function ShopIsReadySheet({ isDue, onDismiss }: Props) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const { onToggleShopEnabled } = useSetShopEnabled();
  const { setCommerceConciergeShopState, acceptCommerceMonetizationTerms } = useShopSettingsChanges();
  const sheet = useRef<BottomSheetHandle>(null);
  const wasPublished = useRef(false);

  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(() => sheet.current?.present(), 1000);
    return () => clearTimeout(timer);
  }, [isDue]);

  function publish() {
    // A second tap can arrive before the switch is disabled.
    if (!wasPublished.current) void onToggleShopEnabled(true);
    wasPublished.current = true;
    sheet.current?.dismiss();
  }

  async function finish() {
    onDismiss();
    // Both at once, for the same account: they are sent in turn.
    void setCommerceConciergeShopState(null);
    const isAccepted = await acceptCommerceMonetizationTerms();
    if (isAccepted && wasPublished.current) {
      EventTracking.trackEvent('ShopTermsAccepted', { versionAccepted: 'Publish Shop' });
    }
  }

  return (
    <BottomSheetModalWrapper
      ref={sheet}
      topInset={top}
      enableDynamicSizing
      enableOverDrag={false}
      handleComponent={null}
      onDismiss={finish}
    >
      <SheetFrame isModal aria-label={t('ShopScreen:shopIsReady.title')}>
        <BottomSheetScrollView>
          <ShopIsReadyForm onPublish={publish} onClose={() => sheet.current?.dismiss()} />
        </BottomSheetScrollView>
      </SheetFrame>
    </BottomSheetModalWrapper>
  );
}
