import { useCallback, useRef, useState } from 'react';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { useLatest } from '@/core/useLatest';
import { prepareChange } from '../graphql/queue';
import { watchAccount } from '../graphql/watchAccount';
import type { SelectionResult } from './selectionResult';

/** The selection counts as loading until the promise that a callback returns has settled. */
export type SelectionCallbacks<ErrorKey> = {
  onSuccess?: (url: string) => unknown;
  /** The error has already been shown as a toast. */
  onError?: (key: ErrorKey) => unknown;
  onCancel?: () => unknown;
};

/** Runs a picker with its upload, and reports the result. An upload goes on after its component has unmounted. */
export function usePicker<ErrorKey extends string, Request>(
  select: (request?: Request) => Promise<SelectionResult<ErrorKey>>,
  callbacks: SelectionCallbacks<ErrorKey>,
) {
  const [isLoading, setIsLoading] = useState(false);
  const latestRun = useRef(0);
  // An action sheet keeps the handlers that it was opened with.
  const latest = useLatest({ select, callbacks });

  const start = useCallback(
    async (request?: Request) => {
      const run = (latestRun.current += 1);
      const hasAccountChanged = watchAccount();
      setIsLoading(true);
      try {
        const selection = await latest.current.select(request);
        if (hasAccountChanged()) return;
        const { onSuccess, onError, onCancel } = latest.current.callbacks;
        if (selection.result === 'success') await prepareChange(async () => onSuccess?.(selection.url));
        else if (selection.result === 'error') await onError?.(selection.key);
        else await onCancel?.();
      } catch (error) {
        CrashReporting.captureError(error);
      } finally {
        if (run === latestRun.current) setIsLoading(false);
      }
    },
    [latest],
  );

  return { isLoading, start };
}
