import { onConnected } from './networkState';

const FIRST_RETRY_MS = 5000;

/**
 * Calls `task` until it resolves to true: again after five seconds, then less and less often, and as soon as the
 * connection returns. Resolves when it is done, or when `signal` is aborted.
 */
export function retryUntilDone(task: () => Promise<boolean>, signal: AbortSignal): Promise<void> {
  return new Promise((resolve) => {
    let isRunning = false;
    let delay = FIRST_RETRY_MS;
    let timer: ReturnType<typeof setTimeout> | undefined;

    async function attempt() {
      if (isRunning) return;
      isRunning = true;
      clearTimeout(timer);
      const isDone = await task().catch(() => false);
      isRunning = false;
      if (signal.aborted) return;
      if (isDone) return end();
      timer = setTimeout(() => void attempt(), delay);
      delay *= 2;
    }

    function end() {
      clearTimeout(timer);
      unsubscribe();
      resolve();
    }

    signal.addEventListener('abort', end);
    const unsubscribe = onConnected(() => void attempt());
    void attempt();
  });
}
