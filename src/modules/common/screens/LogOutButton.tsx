/*
 * Shows a transparent button that logs the user out and displays its loading state while
 * `useWaiting` reports the logout as running.
 */
import type { ComponentProps } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { Authentication } from '@/services/authentication/Authentication';
import { Button } from '../components/Button';
import { useWaiting } from '../components/frames/useWaiting';

/**
 * Callers can change the layout only. The fixed props come after the spread in the JSX, so they
 * would win over a prop of the same name.
 */
type Props = Pick<ComponentProps<typeof Button>, 'fullWidth' | 'containerStyles' | 'titleStyles'>;

/** For screens from which a signed-in user can't reach the settings. */
export function LogOutButton({ fullWidth = true, ...styles }: Props) {
  const { t } = useTranslation();
  const { isWaiting, run } = useWaiting(() => Authentication.logout({ cancellable: true }));
  return (
    <Button
      {...styles}
      fullWidth={fullWidth}
      type="transparent"
      testID="logout-button"
      title={t('Global:logout')}
      isLoading={isWaiting}
      onPress={run}
    />
  );
}
