import { CombinedGraphQLErrors, type ErrorLike } from '@apollo/client';
import { kindOfFailure } from '../../../../core/errors/Failure';
import { failureText } from '../../../../core/errors/failureText';
import { i18nInstance } from '../../../../i18n/language';
import { updateLinkErrorHandler } from '../../../../services/http/errorToasts';

export const tellNotSaved = (): void => updateLinkErrorHandler();

/** A link that can't go where it was put needs a reason: the service's own words, if it has answered. */
export const tellNotMoved = (error: ErrorLike): void =>
  updateLinkErrorHandler(
    CombinedGraphQLErrors.is(error) ? error.message : i18nInstance.t(failureText(kindOfFailure(error))),
  );
