import { useEffect, useState } from 'react';
import { AsyncStorage } from '../../core/storage/AsyncStorage';
import { AsyncStorageKeys } from '../../core/storage/AsyncStorageKeys';
import { useTranslation } from '../../i18n/useTranslation';
import { Button } from '../../modules/common/components/Button';
import { LoadingView } from '../../modules/common/components/loaders/LoadingView';
import { platform } from '../../platform/device';
import { permissions } from '../../platform/permissions';
import { PushNotifications } from '../../services/push/PushNotifications';
import { AppIntroduction } from './AppIntroduction';
import { NotificationsPicture } from './NotificationsPicture';
import { PromptLayout } from './PromptLayout';

const goOn = () => void AppIntroduction.goToNextStep();

export function PushNotificationPromptScreen() {
  const { t } = useTranslation();
  const isReady = usePreparation();
  if (!isReady) return <LoadingView loaderType="loadingCorva" />;
  return (
    <PromptLayout
      picture={<NotificationsPicture />}
      title={t('preNotifications:title')}
      subTitle={t('preNotifications:subTitle')}
      buttons={
        <>
          <Button
            fullWidth
            testID="turn-on-notifications-button"
            title={t(platform === 'ios' ? 'preNotifications:turnOnButtonContinue' : 'preNotifications:turnOnButton')}
            onPress={() => void turnOn()}
          />
          {platform === 'android' && (
            <Button
              fullWidth
              type="transparent"
              testID="skip-button"
              title={t('preNotifications:skipButton')}
              onPress={goOn}
            />
          )}
        </>
      }
    />
  );
}

/** The answer to the system's own question leads on, whatever it is. */
function usePreparation(): boolean {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    void AsyncStorage.setItem(AsyncStorageKeys.PushNotificationPermissionRequested, 'true').catch(() => undefined);
    const subscriptions = [PushNotifications.addPushTokenListener(goOn), PushNotifications.addFailureListener(goOn)];
    void skipWhatIsGranted().finally(() => setIsReady(true));
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);
  return isReady;
}

async function skipWhatIsGranted(): Promise<void> {
  const status = await permissions.check('notifications').catch(() => undefined);
  if (status !== 'granted') return;
  PushNotifications.registerForRemoteNotifications();
  goOn();
}

async function turnOn(): Promise<void> {
  const status = await permissions.check('notifications').catch(() => undefined);
  if (status !== 'blocked') return PushNotifications.registerForRemoteNotifications();
  await permissions.openSettings().catch(() => undefined);
  // Nobody tells what was chosen there. Whoever comes back finds the app, not the same question.
  goOn();
}
