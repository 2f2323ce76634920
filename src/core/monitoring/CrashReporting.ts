import { monitoring } from '../../platform/monitoring';
import type { Attributes } from '../../platform/monitoring.types';
import type { MonitoredUser } from './MonitoredUser';
import { monitoredIdentity } from './MonitoredUser';

export const ErrorCodes = {
  Unknown: 1000,
  LinksListLoadFailure: 1001,
} as const;

/** Tells what went wrong where nobody looks; what the user must know is a toast. */
export const CrashReporting = {
  ErrorCodes,

  /** Reports a caught error. Anything but an error object is ignored. */
  captureError(error: unknown, context: Attributes = {}): void {
    if (error instanceof Error) monitoring.addError(error.message, error.stack ?? '', context);
  },

  setExtraEventData(attributes: Attributes): void {
    monitoring.addAttributes(attributes);
  },

  setUser(user: MonitoredUser | null | undefined): void {
    if (user) monitoring.setUser(monitoredIdentity(user));
    else monitoring.clearUser();
  },
};
