/*
 * Asks for permission to send push notifications as one step of the app introduction. The prompt
 * hook first checks whether the matter is already decided, and a loader shows until it answers.
 * Pressing the main button starts registration, whose outcome arrives through listeners that lead
 * to the next step. If the permission is blocked, the button opens the system settings instead.
 */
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
import { usePermissionPrompt } from './usePermissionPrompt';

/**
 * Takes no parameters, so a token or press event that a caller passes is dropped.
 */
const goToNextStep = () => void AppIntroduction.goToNextStep();

export function PushNotificationPromptScreen() {
  const { t } = useTranslation();
  // The callback is a module-level function because `useFocusEffect` subscribes again whenever it
  // gets a new one.
  useFocusEffect(continueAfterRegistration);
  const isVisible = usePermissionPrompt(PushNotificationPermissionPrompt, PushNotifications.registerIfGranted);
  if (!isVisible) return <LoadingView loaderType="loadingCorva" />;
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
              onPress={goToNextStep}
            />
          )}
        </>
      }
    />
  );
}

/**
 * Continues when push registration succeeds or fails. Listens only while focused, so that a late result can't skip the
 * next prompt.
 */
function continueAfterRegistration(): () => void {
  const subscriptions = [
    PushNotifications.addPushTokenListener(goToNextStep),
    PushNotifications.addFailureListener(goToNextStep),
  ];
  return () => subscriptions.forEach((subscription) => subscription.remove());
}

async function turnOn(): Promise<void> {
  // A failed check gives `undefined`, which counts as not blocked, so registration is still tried.
  const status = await permissions.check('notifications').catch(() => undefined);
  // Doesn't go to the next step itself: the listeners do that once registration reports its
  // result.
  if (status !== 'blocked') return PushNotifications.registerForRemoteNotifications();
  await permissions.openSettings().catch(() => undefined);
  // The system doesn't report what the user chose in Settings, so continue now instead of showing the prompt again.
  goToNextStep();
}
