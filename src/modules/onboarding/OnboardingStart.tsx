/*
 * Offers a new creator one button that opens the account, and a way to log out instead. The
 * waiting hook wraps the opening action and supplies both the button's handler and its loading
 * state.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { Button, LogOutButton, MessagePage, useWaiting } from '@/modules/common';
import { useOpenAccount } from './useOpenAccount';

/** A one-step onboarding that creates the new creator's account with default values. */
export default function OnboardingStart() {
  const { t } = useTranslation();
  const { isWaiting, run } = useWaiting(useOpenAccount());
  return (
    <MessagePage picture="party" title={t('thankYou:title')}>
      <Button
        fullWidth
        testID="continue-button"
        title={t('onboarding:continueButton')}
        isLoading={isWaiting}
        onPress={run}
      />
      <LogOutButton />
    </MessagePage>
  );
}
