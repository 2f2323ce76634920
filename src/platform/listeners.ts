export type Listeners<Arguments extends unknown[] = []> = {
  /** Returns a function that unsubscribes. */
  add: (listener: (...args: Arguments) => void) => () => void;
  emit: (...args: Arguments) => void;
  isEmpty: () => boolean;
};

/** A minimal synchronous event emitter. */
export function createListeners<Arguments extends unknown[] = []>(): Listeners<Arguments> {
  const listeners = new Set<{ listener: (...args: Arguments) => void }>();
  return {
    add(listener) {
      // Wrapped, so that a function that is added twice counts as two subscriptions.
      const subscription = { listener };
      listeners.add(subscription);
      return () => void listeners.delete(subscription);
    },
    emit(...args) {
      for (const { listener } of listeners) listener(...args);
    },
    isEmpty: () => listeners.size === 0,
  };
}
