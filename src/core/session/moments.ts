import { CrashReporting } from '../monitoring/CrashReporting';

type Reaction<Subject> = (subject: Subject) => void | Promise<void>;

/** A point in the app's life to which others react: those below offer it, those above register. */
export function createMoment<Subject = void>() {
  const reactions = new Set<Reaction<Subject>>();
  return {
    register(reaction: Reaction<Subject>): () => void {
      reactions.add(reaction);
      return () => reactions.delete(reaction);
    },
    /** Starts every reaction in the order of registration, also when one fails; failures are reported. */
    async emit(subject: Subject): Promise<void> {
      const outcomes = await Promise.allSettled([...reactions].map(async (react) => react(subject)));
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
