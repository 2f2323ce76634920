import { useTranslation } from '@/i18n/useTranslation';
import { useConfirmActionSheet, withLoadingOverlay } from '@/modules/common';
import { Authentication } from '@/services/authentication/Authentication';
import { runBetweenWrites } from '@/services/graphql/queue';
import { ThemedColors } from '@/theme/ColorTokens';

/** How long changes that are still on their way may hold up the log-out. */
const PATIENCE_MS = 10_000;

/** Logs out if the user confirms it. */
export function useLogOut() {
  const { t } = useTranslation();
  const { confirm } = useConfirmActionSheet(
    { headerText: t('Settings:logoutConfirm') },
    { text: t('Global:logout'), icon: 'logOut', color: ThemedColors.textPrimary },
  );
  return async () => {
    if (!(await confirm())) return;
    await withLoadingOverlay(async () => {
      // Otherwise they would be lost.
      await runBetweenWrites(() => Promise.resolve(), PATIENCE_MS).catch(() => undefined);
      await Authentication.logout({ cancellable: true });
    });
  };
}
