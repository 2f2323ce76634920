import { failureText } from '@/core/errors/failureText';
import { Toast } from '@/core/handles/toast';
import { i18nInstance } from '@/i18n/language';
import { stringField } from './stringField';

const TOAST_DURATION_MS = 3000;

/** The generic error toast, for a failure without a more specific message. */
export const defaultErrorHandler = (): void => showMessage(i18nInstance.t(failureText('unexpected')));

/** Shows the link-information service's own message about what is wrong with a URL. */
export function linkInfoErrorHandler({ response }: { response?: { data: unknown } }): void {
  const message = stringField(response?.data, 'message');
  if (message) showMessage(message);
  else defaultErrorHandler();
}

/** The toast for a failed link update. `message` adds the reason. */
export const updateLinkErrorHandler = (message?: string): void =>
  Toast.show({
    type: 'error',
    title: i18nInstance.t('LinkOperations:UpdateLink.Error'),
    message,
    timeToDismiss: TOAST_DURATION_MS,
  });

const showMessage = (message: string): void => Toast.show({ type: 'error', message, timeToDismiss: TOAST_DURATION_MS });
