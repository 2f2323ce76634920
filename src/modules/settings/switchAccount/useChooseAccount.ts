/*
 * Wraps the account switch for the screens: the overlay lasts as long as the promise from
 * `choose`. That promise resolves even after a failure, so a caller may drop it without an
 * unhandled rejection.
 */
import { useApolloClient } from '@apollo/client/react';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { useTranslation } from '@/i18n/useTranslation';
import { withLoadingOverlay } from '@/modules/common';
import { Authentication } from '@/services/authentication/Authentication';
import { defaultErrorHandler } from '@/services/http/errorToasts';
import { switchAccount } from '@/services/user/switchAccount';

/** Returns a function that switches to another account, covers the app meanwhile, and says if that fails. */
export function useChooseAccount() {
  const { t } = useTranslation();
  const client = useApolloClient();

  const choose = async (id: number) => {
    try {
      await switchAccount(client, id);
    } catch (error) {
      // If the session ended during the switch, the failure needs neither a report nor a toast.
      if (!Authentication.isAuthenticated()) return;
      CrashReporting.captureError(error);
      defaultErrorHandler();
    }
  };

  return (id: number) => withLoadingOverlay(() => choose(id), t('Settings:AccountSwitcher.switchingCorvessa'));
}
