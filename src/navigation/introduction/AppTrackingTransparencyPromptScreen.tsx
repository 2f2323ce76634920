import { useTranslation } from '@/i18n/useTranslation';
import { Button, LoadingView } from '@/modules/common';
import { permissions } from '@/platform/permissions';
import { AppIntroduction } from './AppIntroduction';
import { AppTrackingTransparencyPrompt } from './introductionSteps';
import { PromptLayout } from './PromptLayout';
import { TrackingPicture } from './TrackingPicture';
import { useQuestion } from './useQuestion';

export function AppTrackingTransparencyPromptScreen() {
  const { t } = useTranslation();
  const isOpen = useQuestion(AppTrackingTransparencyPrompt, isDecided);
  if (!isOpen) return <LoadingView loaderType="loadingCorva" />;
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
          onPress={() => void askAndGoOn()}
        />
      }
    />
  );
}

async function isDecided(): Promise<boolean> {
  const status = await permissions.check('tracking');
  return status === 'granted' || status === 'blocked';
}

/** Whatever the answer, also when the system can't ask. */
async function askAndGoOn(): Promise<void> {
  await permissions.request('tracking').catch(() => undefined);
  await AppIntroduction.goToNextStep();
}
