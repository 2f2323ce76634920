import { useCallback, useState } from 'react';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { useLatest } from '@/core/useLatest';
import { prepareChange } from '../graphql/queue';
import { watchAccount } from '../graphql/watchAccount';
import { newChoice, savedChoice, useSavedChoice, type Choice } from './choices';
import type { SelectionResult } from './selectionResult';

/** The selection counts as loading until the promise that a callback returns has settled. */
export type SelectionCallbacks<ErrorKey> = {
  /** Pass `choice` on to `takeTurn` when the URL is saved: the user may have chosen something else during the upload. */
  onSuccess?: (url: string, choice: Choice) => unknown;
  /** The error has already been shown as a toast. */
  onError?: (key: ErrorKey) => unknown;
  onCancel?: () => unknown;
  /** The subject of the choice. Once a later one has been saved, this one is neither loading nor reported as failed. */
  subject?: string;
};

/** `isObsolete` says whether a failure would no longer concern the user. */
type Select<ErrorKey extends string, Request> = (
  isObsolete: () => boolean,
  request?: Request,
) => Promise<SelectionResult<ErrorKey>>;

/** Runs a picker with its upload, and reports the result. An upload goes on after its component has unmounted. */
export function usePicker<ErrorKey extends string, Request>(
  select: Select<ErrorKey, Request>,
  { subject = '', ...callbacks }: SelectionCallbacks<ErrorKey>,
) {
  const [running, setRunning] = useState<readonly Choice[]>([]);
  const saved = useSavedChoice(subject);
  // An action sheet keeps the handlers that it was opened with.
  const latest = useLatest({ select, callbacks });

  const start = useCallback(
    async (request?: Request) => {
      const choice = newChoice();
      const hasAccountChanged = watchAccount();
      const isObsolete = () => hasAccountChanged() || choice < savedChoice(subject);
      setRunning((others) => [...others, choice]);
      try {
        const selection = await latest.current.select(isObsolete, request);
        if (isObsolete()) return;
        const { onSuccess, onError, onCancel } = latest.current.callbacks;
        if (selection.result === 'success') await prepareChange(async () => onSuccess?.(selection.url, choice));
        else if (selection.result === 'error') await onError?.(selection.key);
        else await onCancel?.();
      } catch (error) {
        CrashReporting.captureError(error);
      } finally {
        setRunning((all) => all.filter((other) => other !== choice));
      }
    },
    [latest, subject],
  );

  return { isLoading: running.some((choice) => choice >= saved), start };
}
