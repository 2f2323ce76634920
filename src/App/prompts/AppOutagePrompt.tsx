/*
 * Fills the screen with an outage notice whose one button opens the status page. AppPromptManager
 * decides by a flag whether it is mounted.
 */
import { useEffect } from 'react';
import { mainFlags } from '@/core/flags/flagProjects';
import { appLinks } from '@/core/settings/appLinks';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, MessagePage, Wordmark } from '@/modules/common';
import { Linking } from '@/services/Linking';

/**
 * In milliseconds. The first refresh comes 30 seconds after mounting, since an interval doesn't
 * fire at once.
 */
const ASKS_EVERY = 30_000;

export function AppOutagePrompt() {
  const { t } = useTranslation();
  // Polls the flags, so that the prompt goes away by itself when the outage ends.
  useEffect(() => {
    const timer = setInterval(() => void mainFlags.refresh(), ASKS_EVERY);
    // Without this, the polling would go on after the prompt has gone.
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
