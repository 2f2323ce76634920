/*
 * Shows a single card with the switch for automatic affiliate links. One hook brings the saved
 * value and its load state, another the function that saves a change, and the card joins them: it
 * shows the switch only once the value has loaded, and an error with a retry if loading failed.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { ScreenFrame } from '@/modules/common';
import { useShopSettings } from '@/modules/shop/shared/useShopSettings';
import { useShopSettingsChanges } from '@/modules/shop/shared/useShopSettingsChanges';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ShopSettingsCard } from './ShopSettingsCard';

/** Whether product links are made to earn commissions. */
export default function CommissionSettingsView() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Until the settings have loaded there may be no value to show. Passing `load` along keeps the
  // card from showing that as a switch that is off.
  const { load, autoAffiliateLinksEnabled } = useShopSettings();
  const { enableCommerceAutoAffiliateLinks } = useShopSettingsChanges();
  return (
    <ScreenFrame style={styles.screen} contentContainerStyle={styles.content}>
      <ShopSettingsCard
        title={t('Settings:commissionScreen.settingTitle')}
        description={t('Settings:commissionScreen.description')}
        load={load}
        toggleValue={autoAffiliateLinksEnabled}
        onPress={enableCommerceAutoAffiliateLinks}
      />
    </ScreenFrame>
  );
}

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemedColors.container },
  content: { padding: Spacing.MD },
});
