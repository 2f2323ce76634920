import { CrashReporting } from '@/core/monitoring/CrashReporting';

/** Under a code of its own, by which monitoring counts these failures. */
export const reportLoadFailure = (error: unknown): void =>
  CrashReporting.captureError(error, { tags: { error_code: CrashReporting.ErrorCodes.LinksListLoadFailure } });
