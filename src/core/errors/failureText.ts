import type { FailureKind } from './Failure';

/** The translation key of a failure's message: `t(failureText(kindOfFailure(error)))`. */
export const failureText = (kind: FailureKind) =>
  kind === 'offline' ? 'Global:noInternet' : 'Global:defaultErrorMessage';
