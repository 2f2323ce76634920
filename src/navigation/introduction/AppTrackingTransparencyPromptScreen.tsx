/*
 * Shows the prompt for tracking permission and requests it when the button is pressed.
 * `usePermissionPrompt` receives the step and `isDecided`, and a loading view stands in until it
 * reports the prompt as visible. After the request, `AppIntroduction` opens the next step that is
 * due or ends the introduction.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { Button, LoadingView } from '@/modules/common';
import { permissions } from '@/platform/permissions';
import { AppIntroduction } from './AppIntroduction';
import { AppTrackingTransparencyPrompt } from './introductionSteps';
import { PromptLayout } from './PromptLayout';
import { TrackingPicture } from './TrackingPicture';
import { usePermissionPrompt } from './usePermissionPrompt';

export function AppTrackingTransparencyPromptScreen() {
  const { t } = useTranslation();
  const isVisible = usePermissionPrompt(AppTrackingTransparencyPrompt, isDecided);
  if (!isVisible) return <LoadingView loaderType="loadingCorva" />;
  return (
    <PromptLayout
      picture={<TrackingPicture />}
      title={t('appTrackingTransparency:title')}
      subTitle={t('appTrackingTransparency:subTitle')}
      buttons={
        <Button
          fullWidth
          testID="allow-app-tracking-button"
          title={t('appTrackingTransparency:turnOnButton')}
          onPress={() => void requestAndContinue()}
        />
      }
    />
  );
}

/**
 * Any status other than these two counts as undecided, also `denied`.
 */
async function isDecided(): Promise<boolean> {
  const status = await permissions.check('tracking');
  return status === 'granted' || status === 'blocked';
}

/** Continues whatever the user chooses, and also if the request fails. */
async function requestAndContinue(): Promise<void> {
  // A rejection would skip the next line and leave the user on this screen. The request is awaited
  // because `goToNextStep` checks the steps afresh, so the answer must be in before it runs.
  await permissions.request('tracking').catch(() => undefined);
  await AppIntroduction.goToNextStep();
}
