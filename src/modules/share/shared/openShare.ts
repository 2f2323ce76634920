import { EventBus, Events } from '@/core/eventBus';
import { i18nInstance } from '@/i18n/language';
import { Toast } from '@/modules/common';
import { shareSheet } from '@/platform/shareSheet';
import { showLinkCopied } from './copyUrl';

/** Opens the system's share sheet, and resolves to whether the URL was shared. It shows its own errors and never rejects. */
export async function openShare({ username, uri }: { username: string; uri: string }): Promise<boolean> {
  const result = await shareSheet.share({ title: `@${username}`, url: uri });
  if (result.status === 'cancelled') return false;
  if (result.status === 'failed') {
    const title = i18nInstance.t('ShareScreens:error');
    Toast.show({ type: 'error', title, message: result.message, timeToDismiss: 3000 });
    return false;
  }
  if (result.status === 'copied') showLinkCopied();
  EventBus.publish(Events.CorvessaProfileShared);
  return true;
}
