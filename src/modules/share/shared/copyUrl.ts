import { i18nInstance } from '@/i18n/language';
import type { TextKey } from '@/i18n/TextKey';
import { Toast } from '@/modules/common';
import { clipboard } from '@/platform/clipboard';

/** Copies the URL and tells the user whether that worked. Resolves to the same. */
export async function copyUrl(url: string, success?: TextKey): Promise<boolean> {
  const { status } = await clipboard.write(url);
  if (status === 'copied') showLinkCopied(success);
  else Toast.show({ type: 'error', title: i18nInstance.t('Global:share.copyAlertError') });
  return status === 'copied';
}

export function showLinkCopied(text: TextKey = 'ShareScreens:copySucceed'): void {
  Toast.show({ type: 'success', title: i18nInstance.t(text), timeToDismiss: 3000 });
}
