import { useTranslation } from '@/i18n/useTranslation';
import { Button, LogOutButton, MessagePage, useWaiting } from '@/modules/common';
import { useUserContext } from '@/services/user/UserContext';

/** Shown when sign-in succeeded but the user query failed. */
export function UserLoadFailure() {
  const { t } = useTranslation();
  const retry = useWaiting(useUserContext().reFetchUser);
  return (
    <MessagePage picture="unplugged" title={t('LinksList:error.title')} caption={t('Analytics:chart.error.tryAgain')}>
      <Button
        fullWidth
        testID="load-user-retry"
        title={t('LinksList:error.buttonText')}
        isLoading={retry.isWaiting}
        onPress={retry.run}
      />
      <LogOutButton />
    </MessagePage>
  );
}
