/*
 * Renders a header's back or close button. isCloseButton changes the icon and the spoken label but
 * not the action, which comes from usePressOrGoBack in both cases.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { BackButtonIcon } from '../BackButton';
import { HeaderButton } from './HeaderButton';
import { usePressOrGoBack } from './usePressOrGoBack';

type Props = {
  customOnPress?: () => void;
  /** For a screen that closes instead of leading back. */
  isCloseButton?: boolean;
};

/**
 * The icon has no text, so the label is what a screen reader announces.
 */
export function HeaderBack({ customOnPress, isCloseButton = false }: Props) {
  const { t } = useTranslation();
  return (
    <HeaderButton
      testID="HeaderBack"
      aria-label={t(isCloseButton ? 'Global:close' : 'Global:back')}
      isPadded={false}
      onPress={usePressOrGoBack(customOnPress)}
    >
      <BackButtonIcon isCloseButton={isCloseButton} />
    </HeaderButton>
  );
}
