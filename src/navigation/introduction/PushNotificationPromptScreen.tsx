import { useFocusEffect } from '@react-navigation/native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, LoadingView } from '@/modules/common';
import { platform } from '@/platform/device';
import { permissions } from '@/platform/permissions';
import { PushNotifications } from '@/services/push/PushNotifications';
import { AppIntroduction } from './AppIntroduction';
import { PushNotificationPermissionPrompt } from './introductionSteps';
import { NotificationsPicture } from './NotificationsPicture';
import { PromptLayout } from './PromptLayout';
import { useQuestion } from './useQuestion';

const goOn = () => void AppIntroduction.goToNextStep();

export function PushNotificationPromptScreen() {
  const { t } = useTranslation();
  useFocusEffect(goOnOnceAnswered);
  const isOpen = useQuestion(PushNotificationPermissionPrompt, registerIfGranted);
  if (!isOpen) return <LoadingView loaderType="loadingCorva" />;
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

/** The answer to the system's own question leads on, whatever it is. One that comes late must not skip the next question. */
function goOnOnceAnswered(): () => void {
  const subscriptions = [PushNotifications.addPushTokenListener(goOn), PushNotifications.addFailureListener(goOn)];
  return () => subscriptions.forEach((subscription) => subscription.remove());
}

async function registerIfGranted(): Promise<boolean> {
  const isGranted = (await permissions.check('notifications')) === 'granted';
  if (isGranted) PushNotifications.registerForRemoteNotifications();
  return isGranted;
}

async function turnOn(): Promise<void> {
  const status = await permissions.check('notifications').catch(() => undefined);
  if (status !== 'blocked') return PushNotifications.registerForRemoteNotifications();
  await permissions.openSettings().catch(() => undefined);
  // Nobody tells what was chosen there. Whoever comes back finds the app, not the same question.
  goOn();
}
