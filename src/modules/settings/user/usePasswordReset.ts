/*
 * Asks for confirmation in an action sheet, then requests the e-mail under a loading overlay and
 * tells the result in a toast. The caller gets a flag for whether to offer this and one handler
 * that runs the whole sequence.
 */
import type { ErrorLike } from '@apollo/client';
import { RequestPasswordResetDocument } from '@/api/generated/operations';
import { useUserStore } from '@/core/user/UserStore';
import { useTranslation } from '@/i18n/useTranslation';
import { Toast, useConfirmActionSheet, withLoadingOverlay } from '@/modules/common';
import { hasErrorCode } from '@/services/graphql/hasErrorCode';
import { useSaveChange } from '@/services/graphql/useSaveChange';
import { userQueue } from '@/services/user/userQueue';
import { ThemedColors } from '@/theme/ColorTokens';

/** Lets the user ask for an e-mail that resets the password. */
export function usePasswordReset() {
  const { t } = useTranslation();
  const user = useUserStore((state) => state.user);
  const saveChange = useSaveChange();
  const { confirm } = useConfirmActionSheet(
    { headerText: t('Settings:accountGroup.resetPassword.confirmResetPasswordTitle') },
    {
      text: t('Settings:accountGroup.resetPassword.confirmResetPasswordButton'),
      icon: 'lock',
      color: ThemedColors.textPrimary,
    },
  );

  const requestEmail = () =>
    saveChange({
      mutation: RequestPasswordResetDocument,
      variables: { requestPasswordReset: { username: user?.username ?? '' } },
      queue: userQueue,
      // A response without errors can still carry another result, such as 'ERROR'. That counts as
      // a failure and leads to `showFailure`.
      isSaved: ({ requestPasswordReset }) => requestPasswordReset?.result === 'SUCCESS',
      onSaved: () =>
        Toast.show({ type: 'success', title: t('Settings:accountGroup.resetPassword.success'), timeToDismiss: 3000 }),
      onFailed: showFailure,
    });

  function showFailure(error: ErrorLike) {
    // Who signed up by phone logs in with one-time codes.
    if (hasErrorCode(error, 'OTP_USER_CANT_RESET_PASSWORD_REQUEST')) {
      // Shown as information, because there is no password to reset and trying again wouldn't
      // help.
      Toast.show({ type: 'info', title: t('Settings:accountGroup.resetPassword.errors.otp') });
    } else {
      // Covers the rest, such as a lost connection or a result other than 'SUCCESS'.
      Toast.show({ type: 'error', title: t('Settings:accountGroup.resetPassword.errors.generic') });
    }
  }

  return {
    canRequestPasswordReset: user?.canResetPassword === true,
    // The overlay starts only after the answer, so it can't cover the sheet. Cancelling ends here
    // with nothing sent.
    async handlePasswordReset() {
      if (await confirm()) await withLoadingOverlay(requestEmail);
    },
  };
}
