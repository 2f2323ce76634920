import { i18nInstance } from '@/i18n/language';
import { Toast } from '@/modules/common';
import { clipboard } from '@/platform/clipboard';

/** Copies the URL and tells the user whether that worked. */
export async function copyUrl(url: string): Promise<void> {
  const { status } = await clipboard.write(url);
  if (status === 'copied') showLinkCopied();
  else Toast.show({ type: 'error', title: i18nInstance.t('Global:share.copyAlertError') });
}

export function showLinkCopied(): void {
  Toast.show({ type: 'success', title: i18nInstance.t('ShareScreens:copySucceed'), timeToDismiss: 3000 });
}
