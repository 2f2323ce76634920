const FIRST_PAUSE_MS = 5000;
/** Above some 24 days a timer would fire at once. */
const LONGEST_PAUSE_MS = 3_600_000;

/** Repeats a task that has failed, less and less often: some never succeed. */
export function createRetry(task: () => void) {
  let pause = FIRST_PAUSE_MS;
  let timer: ReturnType<typeof setTimeout> | undefined;
  return {
    /** Call it after each failure. */
    schedule(): void {
      clearTimeout(timer);
      timer = setTimeout(task, pause);
      pause = Math.min(pause * 2, LONGEST_PAUSE_MS);
    },

    /** After a success, the next failure is repeated soon again. */
    reset(): void {
      pause = FIRST_PAUSE_MS;
    },

    cancel: (): void => clearTimeout(timer),
  };
}
