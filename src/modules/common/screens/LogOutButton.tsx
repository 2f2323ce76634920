import { useTranslation } from '@/i18n/useTranslation';
import { Authentication } from '@/services/authentication/Authentication';
import { Button } from '../components/Button';
import { useWaiting } from '../components/frames/useWaiting';

/** For screens from which a signed-in user can't reach the settings. */
export function LogOutButton() {
  const { t } = useTranslation();
  const { isWaiting, run } = useWaiting(() => Authentication.logout({ cancellable: true }));
  return (
    <Button
      fullWidth
      type="transparent"
      testID="logout-button"
      title={t('Global:logout')}
      isLoading={isWaiting}
      onPress={run}
    />
  );
}
