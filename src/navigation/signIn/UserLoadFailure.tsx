import { useTranslation } from '@/i18n/useTranslation';
import { Button, LogOutButton, MessagePage, useWaiting } from '@/modules/common';
import { useUserContext } from '@/services/user/UserContext';

/** Somebody is signed in, but their record can't be read. */
export function UserLoadFailure() {
  const { t } = useTranslation();
  const again = useWaiting(useUserContext().reFetchUser);
  return (
    <MessagePage picture="unplugged" title={t('LinksList:error.title')} caption={t('Analytics:chart.error.tryAgain')}>
      <Button
        fullWidth
        testID="load-user-again"
        title={t('LinksList:error.buttonText')}
        isLoading={again.isWaiting}
        onPress={again.run}
      />
      <LogOutButton />
    </MessagePage>
  );
}
