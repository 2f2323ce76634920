import { CombinedGraphQLErrors, type ErrorLike } from '@apollo/client';
import { kindOfFailure } from '@/core/errors/Failure';
import { failureText } from '@/core/errors/failureText';
import { i18nInstance } from '@/i18n/language';
import { Toast } from '@/modules/common';
import { updateLinkErrorHandler } from '@/services/http/errorToasts';

export const showSaveError = (): void => updateLinkErrorHandler();

/** For a change to a link that was deleted on the web. */
export const showDeletedError = (): void =>
  Toast.show({ type: 'error', title: i18nInstance.t('LinkOperations:UpdateLink.Deleted') });

/** When offline, a lookup has just failed with the generic toast. One toast is enough. */
export const showAddError = (): void =>
  Toast.show({
    type: 'error',
    title: i18nInstance.t('AddNewLink:errorMessage'),
    timeToDismiss: 3000,
    replaces: i18nInstance.t(failureText('unexpected')),
  });

/** Adds the reason to the toast if it is a GraphQL error or the device is offline. */
export function showMoveError(error: ErrorLike): void {
  const offlineText = kindOfFailure(error) === 'offline' ? i18nInstance.t(failureText('offline')) : undefined;
  updateLinkErrorHandler(CombinedGraphQLErrors.is(error) ? error.message : offlineText);
}
