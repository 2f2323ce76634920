/*
 * A header's cancel button. Its visible text also serves as its accessible name, so it passes no
 * aria-label, and usePressOrGoBack supplies the press handler.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { HeaderButton } from './HeaderButton';
import { HeaderButtonText } from './HeaderButtonText';
import { usePressOrGoBack } from './usePressOrGoBack';

export function HeaderCancel({ inputOnPress }: { inputOnPress?: () => void }) {
  const { t } = useTranslation();
  return (
    <HeaderButton testID="HeaderCancel" onPress={usePressOrGoBack(inputOnPress)}>
      <HeaderButtonText text={t('Global:cancel')} />
    </HeaderButton>
  );
}
