/*
 * Suggests putting the shop first and leads to the shop settings. Whether it shows depends only on
 * the selected account in the user store, so it goes away by itself once the settings change
 * there, with no dismissal to remember.
 */
import { Text, View } from 'react-native';
import { DefaultProfilePage } from '@/api/generated/enumerations';
import { useUserStore } from '@/core/user/UserStore';
import { useTranslation } from '@/i18n/useTranslation';
import { Alert } from '@/modules/common';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { hitSlopProps } from '@/platform/hitSlop';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** Shows until visitors see the shop first. */
export function ShopNotice() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // The selector returns a boolean, so other changes to the user don't make the notice render
  // again.
  const isShopFirst = useUserStore(({ user }) => {
    // Without a user or a selected account both fields are undefined, and the notice shows.
    const { isStoreTabEnabled, defaultProfilePage } = user?.selectedAccount ?? {};
    // A shop that is the default page but isn't enabled still gets the notice.
    return isStoreTabEnabled === true && defaultProfilePage === DefaultProfilePage.Store;
  });
  // Stands after the hooks, which must run in the same order on each render.
  if (isShopFirst) return null;

  return (
    <View style={styles.notice}>
      <Alert
        type="info"
        title={t('ShareScreens:shareShopAlert.title')}
        message={t('ShareScreens:shareShopAlert.message')}
      >
        <Pressable
          role="button"
          {...hitSlopProps(14)}
          onPress={() => navigateTo(RootRoutes.ShopSettings)}
          style={styles.button}
        >
          <Text style={styles.buttonTitle}>{t('ShareScreens:shareShopAlert.button')}</Text>
        </Pressable>
      </Alert>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  notice: { marginTop: Spacing.MD, marginHorizontal: Spacing.MD },
  button: { alignSelf: 'flex-start', marginTop: Spacing.SMD },
  buttonTitle: { ...ThemedFonts.SubH2, color: ThemedColors.textOnContainer, textDecorationLine: 'underline' },
});
