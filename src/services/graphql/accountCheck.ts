import { onAppBackgrounded, onAppForegrounded } from '@/core/appState';
import { createHandle } from '@/core/handles/createHandle';
import { withTimeout } from '@/core/withTimeout';
import { onConnected } from '@/platform/networkState';

type Check = (signal: AbortSignal) => Promise<void>;

/** What leaving the app causes, such as the end of a wait, must be sent before the system suspends the app. */
const LEAVING_MS = 1000;

/** Right after a return, phones often have no connection yet, or one that hangs. Each attempt may take longer. */
const ATTEMPTS = 3;
const FIRST_ATTEMPT_MS = 5000;
const PAUSE_MS = 1000;

const checkIfDue = createHandle<() => Promise<void>>();

/**
 * Since the user left the app, another account may have been selected on the web. Resolves once the app shows the selected
 * one. All callers share the attempts; if none succeeds, they reject, and the next caller tries anew.
 */
export const accountChecked = (): Promise<void> => checkIfDue.current()?.() ?? Promise.resolve();

/** Runs `check`, which moves the app to the selected account, whenever the user returns. Returns a function that ends this. */
export function checkAccountOnReturn(check: Check): () => void {
  let isDue = false;
  let leftAt = Infinity;
  let visit = new AbortController();
  let running: Promise<void> | undefined;

  async function run(attempt = 1): Promise<void> {
    const { signal } = visit;
    try {
      await withTimeout(check(signal), FIRST_ATTEMPT_MS * attempt);
      isDue = false;
    } catch (error) {
      // After another return the response would be out of date, and may never come.
      if (signal.aborted) return run();
      if (attempt === ATTEMPTS) throw error;
      await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
      await run(attempt + 1);
    }
  }

  async function runIfDue(): Promise<void> {
    // A change that waited in a queue can be sent before the system announces the return.
    if (!isDue && Date.now() < leftAt + LEAVING_MS) return;
    running ??= run().finally(() => (running = undefined));
    await running;
  }

  const tryNow = () => void runIfDue().catch(() => undefined);
  const backgrounded = onAppBackgrounded(() => (leftAt = Math.min(leftAt, Date.now())));
  const foregrounded = onAppForegrounded(() => {
    isDue = true;
    leftAt = Infinity;
    visit.abort();
    visit = new AbortController();
    tryNow();
  });
  const unsubscribers = [
    checkIfDue.register(runIfDue),
    onConnected(tryNow),
    () => backgrounded.remove(),
    () => foregrounded.remove(),
  ];
  return () => unsubscribers.forEach((unsubscribe) => unsubscribe());
}
