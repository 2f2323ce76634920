import { useEffect } from 'react';
import { mainFlags } from '@/core/flags/flagProjects';
import { appLinks } from '@/core/settings/appLinks';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, MessagePage, Wordmark } from '@/modules/common';
import { Linking } from '@/services/Linking';

const ASKS_EVERY = 30_000;

export function AppOutagePrompt() {
  const { t } = useTranslation();
  // Whoever waits here gets the app back without having to leave it and return.
  useEffect(() => {
    const timer = setInterval(() => void mainFlags.refresh(), ASKS_EVERY);
    return () => clearInterval(timer);
  }, []);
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
