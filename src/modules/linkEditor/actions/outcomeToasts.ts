import { i18nInstance } from '@/i18n/language';
import type { TextKey } from '@/i18n/TextKey';
import { Toast } from '@/modules/common';
import type { FailureOptions } from '@/modules/links/shared/changes/useSaveLinkChange';

export const showSuccess = (title: TextKey): void => Toast.show({ type: 'success', title: i18nInstance.t(title) });

/** Options for a link change that name the failed action, in place of the general error toast. */
export const withErrorToast = (title: TextKey): FailureOptions => ({
  onFailed: () => Toast.show({ type: 'error', title: i18nInstance.t(title) }),
});
