/*
 * A header's done button, which shows a check icon on Android and text elsewhere.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { platform } from '@/platform/device';
import { Icon } from '../../icons/Icon';
import { HeaderButton } from './HeaderButton';
import { HeaderButtonText } from './HeaderButtonText';
import { usePressOrGoBack } from './usePressOrGoBack';

/**
 * The label is set on both platforms because the Android icon has no text to announce.
 */
export function HeaderDone({ inputOnPress }: { inputOnPress?: () => void }) {
  const { t } = useTranslation();
  return (
    <HeaderButton testID="HeaderDone" aria-label={t('Global:done')} onPress={usePressOrGoBack(inputOnPress)}>
      {platform === 'android' ? <Icon name="check" /> : <HeaderButtonText text={t('Global:done')} />}
    </HeaderButton>
  );
}
