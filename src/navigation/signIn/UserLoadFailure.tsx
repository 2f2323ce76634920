/*
 * Offers two ways on from a failed user query: trying again or logging out.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { Button, LogOutButton, MessagePage, useWaiting } from '@/modules/common';
import { useUserContext } from '@/services/user/UserContext';

/** Shown when sign-in succeeded but the user query failed. */
export function UserLoadFailure() {
  const { t } = useTranslation();
  // Nothing navigates after a retry: `SignInView` replaces this page once `hasFailedToLoadUser` is
  // false.
  const retry = useWaiting(useUserContext().reFetchUser);
  return (
    <MessagePage picture="unplugged" title={t('Global:error.title')} caption={t('Global:error.checkConnection')}>
      <Button
        fullWidth
        testID="load-user-retry"
        title={t('Global:tryAgain')}
        isLoading={retry.isWaiting}
        onPress={retry.run}
      />
      <LogOutButton />
    </MessagePage>
  );
}
