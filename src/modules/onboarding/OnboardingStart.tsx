import { useTranslation } from '../../i18n/useTranslation';
import { Button } from '../common/components/Button';
import { useWaiting } from '../common/components/frames/useWaiting';
import { LogOutButton } from '../common/screens/LogOutButton';
import { MessagePage } from '../common/screens/MessagePage';
import { useOpenAccount } from './useOpenAccount';

/** Gives a new creator an account without further questions. */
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
