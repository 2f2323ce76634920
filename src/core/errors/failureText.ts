import type { FailureKind } from './Failure';

/** The key of the text that tells the user about a failure: `t(failureText(kindOfFailure(error)))`. */
export const failureText = (kind: FailureKind) =>
  kind === 'offline' ? 'Global:noInternet' : 'Global:defaultErrorMessage';
