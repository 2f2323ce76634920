import { CrashReporting } from '../monitoring/CrashReporting';

type Reaction = () => void | Promise<void>;

/** A point in the app's life at which whoever holds something of a user or an account lets go of it. */
function createMoment() {
  const reactions = new Set<Reaction>();
  return {
    register(reaction: Reaction): () => void {
      reactions.add(reaction);
      return () => reactions.delete(reaction);
    },
    /** Runs every reaction, also when one fails; failures are reported. */
    async happen(): Promise<void> {
      const outcomes = await Promise.allSettled([...reactions].map(async (react) => react()));
      for (const outcome of outcomes) {
        if (outcome.status === 'rejected') CrashReporting.captureError(outcome.reason);
      }
    },
  };
}

/** The signed-in user is gone: nothing of theirs may stay in memory or on the device. */
export const sessionEnded = createMoment();

/** Another account of the same user was selected: nothing of the former one may show or be written. */
export const accountChanged = createMoment();
