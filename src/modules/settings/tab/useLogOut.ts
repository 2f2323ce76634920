import { useTranslation } from '@/i18n/useTranslation';
import { useConfirmationActionSheet, withLoadingOverlay } from '@/modules/common';
import { Authentication } from '@/services/authentication/Authentication';
import { ThemedColors } from '@/theme/ColorTokens';

/** Logs out if the user confirms it. */
export function useLogOut() {
  const { t } = useTranslation();
  const confirm = useConfirmationActionSheet({
    headerText: t('Settings:logoutConfirm'),
    confirmButton: { text: t('Global:logout'), icon: 'logOut', color: ThemedColors.textPrimary },
  });
  return async () => {
    if (await confirm()) await withLoadingOverlay(() => Authentication.logout({ cancellable: true }));
  };
}
