import { useTranslation } from '@/i18n/useTranslation';
import { BackButtonIcon } from '../BackButton';
import { HeaderButton } from './HeaderButton';
import { usePressOrGoBack } from './usePressOrGoBack';

export function HeaderBack({ customOnPress }: { customOnPress?: () => void }) {
  const { t } = useTranslation();
  return (
    <HeaderButton
      testID="HeaderBack"
      accessibilityLabel={t('Global:back')}
      isPadded={false}
      onPress={usePressOrGoBack(customOnPress)}
    >
      <BackButtonIcon />
    </HeaderButton>
  );
}
