import type { ComponentProps } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useCloseScreen } from '../../screens/closeRoute';
import { FullScreenError } from './FullScreenError';

type Props = Pick<ComponentProps<typeof FullScreenError>, 'title' | 'containerStyle'>;

/** For a screen whose record doesn't exist, or has been deleted elsewhere. Its button closes the screen. */
export function NotFound(props: Props) {
  const { t } = useTranslation();
  return <FullScreenError {...props} buttonText={t('Global:back')} onButtonPress={useCloseScreen()} />;
}
