import { appLinks } from '../../core/settings/appLinks';
import { useTranslation } from '../../i18n/useTranslation';
import { Button } from '../../modules/common/components/Button';
import { Wordmark } from '../../modules/common/illustrations/Wordmark';
import { MessagePage } from '../../modules/common/screens/MessagePage';
import { Linking } from '../../services/Linking';

export function AppOutagePrompt() {
  const { t } = useTranslation();
  return (
    <MessagePage
      top={<Wordmark height={50} />}
      picture="storm"
      title={t('AppOutagePrompt:title')}
      caption={t('AppOutagePrompt:caption')}
    >
      <Button
        fullWidth
        testID="get-updates-button"
        title={t('AppOutagePrompt:updateAppButtonTitle')}
        onPress={() => Linking.openURL(appLinks.STATUS)}
      />
    </MessagePage>
  );
}
