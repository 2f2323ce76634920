/*
 * Shows the shop's settings as a column of cards that can be pulled down to refresh. Each of the
 * three switches takes its value and its saving function from hooks, and the cards do the rest. A
 * fourth card, which holds the payouts, depends on a feature flag.
 */
import { useFlag } from '@/core/flags/useFlag';
import { useTranslation } from '@/i18n/useTranslation';
import { RefreshControl, ScreenFrame } from '@/modules/common';
import { useSetShopEnabled } from '@/modules/shop/shared/useSetShopEnabled';
import { useShopSettings } from '@/modules/shop/shared/useShopSettings';
import { useShopSettingsChanges } from '@/modules/shop/shared/useShopSettingsChanges';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ShopPayouts } from './ShopPayouts';
import { ShopSettingsCard } from './ShopSettingsCard';
import { useGetShopDefaultPage } from './useGetShopDefaultPage';
import { useRefresh } from './useRefresh';

/** How the creator's page shows the shop, and how the shop earns. */
export default function ShopSettingsView() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Neither this setting nor the next one comes with a load state, so their switches are there
  // from the start and stay usable when the shop settings fail to load.
  const { isShopEnabled, onToggleShopEnabled } = useSetShopEnabled();
  const { isShopDefaultPage, onToggleShopDefaultPage } = useGetShopDefaultPage();
  // `load` belongs to the entry point on the links page alone. If it fails, only that card shows
  // an error and a retry.
  const { load, shopEntryPointOnLinksEnabled } = useShopSettings();
  const { setShopEntryPointOnLinksEnabled } = useShopSettingsChanges();
  // With the flag off `ShopPayouts` isn't mounted, so the hooks in it, such as the one for the
  // wallet's balance, don't run from here.
  const earnsCommissions = useFlag('mobile_store_enabled');
  // Spread whole into the `RefreshControl`, so what `useRefresh` returns has to fit that
  // component's props.
  const pull = useRefresh();
  return (
    <ScreenFrame
      testID="shop-settings"
      style={styles.screen}
      contentContainerStyle={styles.content}
      refreshControl={<RefreshControl {...pull} />}
    >
      <ShopSettingsCard
        title={t('Settings:shopScreen.publishShopTitle')}
        description={t('Settings:shopScreen.publishShopDescription')}
        toggleValue={isShopEnabled}
        onPress={onToggleShopEnabled}
      />
      <ShopSettingsCard
        title={t('Settings:shopScreen.shopMainTabTitle')}
        description={t('Settings:shopScreen.shopMainTabDescription')}
        toggleValue={isShopDefaultPage}
        onPress={onToggleShopDefaultPage}
      />
      <ShopSettingsCard
        title={t('Settings:shopScreen.shopLinkAppTitle')}
        description={t('Settings:shopScreen.shopLinkAppDescription')}
        load={load}
        toggleValue={shopEntryPointOnLinksEnabled}
        onPress={setShopEntryPointOnLinksEnabled}
      />
      {earnsCommissions && (
        <ShopSettingsCard
          title={t('Settings:shopScreen.socialCommerce.title')}
          description={t('Settings:shopScreen.socialCommerce.description')}
        >
          <ShopPayouts />
        </ShopSettingsCard>
      )}
    </ScreenFrame>
  );
}

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemedColors.container },
  content: { gap: Spacing.MD, padding: Spacing.MD },
});
