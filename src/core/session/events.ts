import { CrashReporting } from '../monitoring/CrashReporting';

type Listener<Payload> = (payload: Payload) => void | Promise<void>;

/** An emitter for one lifecycle event. Lower layers emit it, and upper layers register listeners. */
export function createEmitter<Payload = void>() {
  const listeners = new Set<Listener<Payload>>();
  return {
    register(listener: Listener<Payload>): () => void {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    /** Calls the listeners in order of registration and waits for all. Errors are reported, never thrown. */
    async emit(payload: Payload): Promise<void> {
      const results = await Promise.allSettled([...listeners].map(async (listener) => listener(payload)));
      for (const result of results) {
        if (result.status === 'rejected') CrashReporting.captureError(result.reason);
      }
    },
  };
}

/** The user was signed out. Listeners must clear the user's data from memory and from the device. */
export const sessionEnded = createEmitter();

/** The user switched accounts. Listeners must drop the previous account's data and pending writes. */
export const accountChanged = createEmitter();
