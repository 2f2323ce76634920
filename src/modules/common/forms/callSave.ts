/*
 * Calls a form's save function and turns the different results it may give into one `Outcome`. The
 * call runs through `quietIf` with the caller's test for quiet errors, and its answer through
 * `toOutcome`. An exception is reported and becomes an outcome too, so the caller needs no error
 * handling of its own.
 */
import type { ErrorLike } from '@apollo/client';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { isNotFound } from '@/services/graphql/isNotFound';
import { isOutcomeUnknown, quietIf } from '@/services/graphql/saveChange';
import type { FormOptions, SaveResult } from './formOptions';
import { toMessages, type Messages } from './messages';

export type Outcome<Values> = {
  isSaved: boolean;
  stored?: Partial<Values>;
  /** The service has decided against it. Otherwise nobody knows whether a failed save was made. */
  isRefused: boolean;
  /** The record was deleted, perhaps on another device. */
  isGone: boolean;
  messages: Messages;
};

export async function callSave<Values>(
  { save }: FormOptions<Values>,
  isQuiet: (error: ErrorLike) => boolean,
  ...request: Parameters<FormOptions<Values>['save']>
): Promise<Outcome<Values>> {
  try {
    return toOutcome(await quietIf(isQuiet, () => save(...request)));
  } catch (error) {
    CrashReporting.captureError(error);
    // An empty result has neither data nor error, which gives a save that failed without being
    // refused.
    return toOutcome({});
  }
}

function toOutcome<Values>(result: SaveResult<Values>): Outcome<Values> {
  // The starting point is a failed save whose fate is unknown; the branches below set only what
  // they can tell.
  const outcome = { isSaved: false, isRefused: false, isGone: false, messages: new Map() };
  if (typeof result === 'boolean') return { ...outcome, isSaved: result };
  if ('messages' in result) return { ...outcome, isRefused: true, messages: toMessages(result.messages) };
  if ('stored' in result) return { ...outcome, isSaved: true, stored: result.stored };
  const { data, error } = result;
  // Data counts as saved even if an error comes with it.
  if (data || !error) return { ...outcome, isSaved: Boolean(data) };
  return { ...outcome, isRefused: !isOutcomeUnknown(error), isGone: isNotFound(error) };
}
