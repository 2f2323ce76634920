/*
 * Fills the screen with a request to update, whose one button opens the store page of the device's
 * platform.
 */
import { useConfig } from '@/core/flags/useConfig';
import { storePages } from '@/core/settings/appLinks';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, MessagePage } from '@/modules/common';
import { platform } from '@/platform/device';
import { Linking } from '@/services/Linking';

export function AppUpdatePrompt() {
  const { t } = useTranslation();
  const { appStoreUrl, playStoreUrl } = useConfig('mobile_app_config');
  // With `||`, an empty address in the config falls back to the built-in page just as a missing
  // one does.
  const store = { ios: appStoreUrl, android: playStoreUrl }[platform] || storePages[platform];
  return (
    <MessagePage picture="newVersion" title={t('AppUpdatePrompt:title')} caption={t('AppUpdatePrompt:caption')}>
      <Button
        fullWidth
        testID="update-app-button"
        title={t('AppUpdatePrompt:updateAppButtonTitle')}
        onPress={() => Linking.openURL(store)}
      />
    </MessagePage>
  );
}
