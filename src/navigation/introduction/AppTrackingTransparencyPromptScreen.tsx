import { useEffect, useState } from 'react';
import { AsyncStorage } from '../../core/storage/AsyncStorage';
import { AsyncStorageKeys } from '../../core/storage/AsyncStorageKeys';
import { useTranslation } from '../../i18n/useTranslation';
import { Button } from '../../modules/common/components/Button';
import { LoadingView } from '../../modules/common/components/loaders/LoadingView';
import { permissions } from '../../platform/permissions';
import { AppIntroduction } from './AppIntroduction';
import { PromptLayout } from './PromptLayout';
import { TrackingPicture } from './TrackingPicture';

export function AppTrackingTransparencyPromptScreen() {
  const { t } = useTranslation();
  const isReady = usePreparation();
  if (!isReady) return <LoadingView loaderType="loadingCorva" />;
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

function usePreparation(): boolean {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    void AsyncStorage.setItem(AsyncStorageKeys.ATTPermissionRequested, 'true').catch(() => undefined);
    void skipWhatIsDecided().finally(() => setIsReady(true));
  }, []);
  return isReady;
}

async function skipWhatIsDecided(): Promise<void> {
  const status = await permissions.check('tracking').catch(() => undefined);
  if (status === 'granted' || status === 'blocked') await AppIntroduction.goToNextStep();
}

/** Whatever the answer, also when the system can't ask. */
async function askAndGoOn(): Promise<void> {
  await permissions.request('tracking').catch(() => undefined);
  await AppIntroduction.goToNextStep();
}
