import { appLinks } from '../../core/settings/appLinks';
import { useTranslation } from '../../i18n/useTranslation';
import { Illustration } from '../../modules/common/illustrations/Illustration';
import { Wordmark } from '../../modules/common/illustrations/Wordmark';
import { Linking } from '../../services/Linking';
import { PromptScreen } from './PromptScreen';

export function AppOutagePrompt() {
  const { t } = useTranslation();
  return (
    <PromptScreen
      top={<Wordmark height={50} />}
      picture={<Illustration name="storm" width={260} />}
      title={t('AppOutagePrompt:title')}
      caption={t('AppOutagePrompt:caption')}
      button={{
        title: t('AppOutagePrompt:updateAppButtonTitle'),
        testID: 'get-updates-button',
        onPress: () => Linking.openURL(appLinks.STATUS),
      }}
    />
  );
}
