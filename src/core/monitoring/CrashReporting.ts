import type { Attributes } from '@/platform/monitoring.types';
import { DataDog, type MonitoredUser } from './DataDog';
import { describeError } from './describeError';

/** Passed in a report's context as `{ tags: { error_code } }`. */
export enum ErrorCodes {
  Unknown = 1000,
  LinksListLoadFailure = 1001,
}

/** Reports errors to monitoring. The user sees none of it: show a toast for that. */
export const CrashReporting = {
  ErrorCodes,

  initialise: (): Promise<void> => DataDog.initialise(),

  /** To try out the reports of native crashes. */
  forceCrash: (): void => DataDog.crash(),

  /** Reports a caught error. Anything but an error object is ignored. */
  captureError(error: unknown, context: Attributes = {}): void {
    if (!(error instanceof Error)) return;
    const { message, stack } = describeError(error);
    DataDog.rum.addError(message, stack, context);
  },

  setExtraEventData: (attributes: Attributes): void => DataDog.setAttributes(attributes),

  setUser: (user: MonitoredUser | null | undefined): void => (user ? DataDog.setUser(user) : DataDog.removeUser()),
};
