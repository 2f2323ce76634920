import { useConfig } from '../../core/flags/useConfig';
import { storePages } from '../../core/settings/publicSite';
import { useTranslation } from '../../i18n/useTranslation';
import { Illustration } from '../../modules/common/illustrations/Illustration';
import { platform } from '../../platform/device';
import { Linking } from '../../services/Linking';
import { PromptScreen } from './PromptScreen';

export function AppUpdatePrompt() {
  const { t } = useTranslation();
  const { appStoreUrl, playStoreUrl } = useConfig('mobile_app_config');
  const store = { ios: appStoreUrl, android: playStoreUrl }[platform] || storePages[platform];
  return (
    <PromptScreen
      picture={<Illustration name="newVersion" width={260} />}
      title={t('AppUpdatePrompt:title')}
      caption={t('AppUpdatePrompt:caption')}
      button={{
        title: t('AppUpdatePrompt:updateAppButtonTitle'),
        testID: 'update-app-button',
        onPress: () => Linking.openURL(store),
      }}
    />
  );
}
