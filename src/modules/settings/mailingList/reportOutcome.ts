import { Failure, kindOfFailure } from '@/core/errors/Failure';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { markPageChanged } from '@/modules/appearance/shared/pageChanges';
import { defaultErrorHandler } from '@/services/http/errorToasts';

/** For every change of a mailing list. */
export const reportOutcome = {
  onSaved: markPageChanged,
  onFailed(error: unknown) {
    // The service's own message can repeat a key or a secret URL.
    const kind = kindOfFailure(error);
    CrashReporting.captureError(new Failure(kind, `A mailing list was not saved: ${kind}`));
    defaultErrorHandler();
  },
};
