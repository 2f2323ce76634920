import { failureText } from '@/core/errors/failureText';
import { Toast } from '@/core/handles/toast';
import { i18nInstance } from '@/i18n/language';

/** Tells the user why an input wasn't saved, once its field is gone. */
export const showLostInput = (message: string | undefined): void =>
  Toast.show({
    type: 'error',
    title: i18nInstance.t('Global:unsavedWork.message'),
    message,
    timeToDismiss: 3000,
    // What the failed save has just reported.
    replaces: [
      i18nInstance.t(failureText('unexpected')),
      i18nInstance.t('LinkOperations:UpdateLink.Error'),
      i18nInstance.t('Appearance:updateError'),
    ],
  });
