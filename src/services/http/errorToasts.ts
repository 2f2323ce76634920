import { failureText } from '@/core/errors/failureText';
import { Toast } from '@/core/handles/toast';
import { i18nInstance } from '@/i18n/language';
import { textIn } from './textIn';

const STAYS_FOR = 3000;

/** For any request that failed and left nothing better to say. */
export const defaultErrorHandler = (): void => showMessage(i18nInstance.t(failureText('unexpected')));

/** The link-information service says itself what is wrong with an address. */
export function linkInfoErrorHandler({ answer }: { answer?: { data: unknown } }): void {
  const message = textIn(answer?.data, 'message');
  if (message) showMessage(message);
  else defaultErrorHandler();
}

/** For a change of a link that wasn't saved, with the reason where it helps. */
export const updateLinkErrorHandler = (message?: string): void =>
  Toast.show({
    type: 'error',
    title: i18nInstance.t('LinkOperations:UpdateLink.Error'),
    message,
    timeToDismiss: STAYS_FOR,
  });

const showMessage = (message: string): void => Toast.show({ type: 'error', message, timeToDismiss: STAYS_FOR });
