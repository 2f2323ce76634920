export type Listeners<Arguments extends unknown[] = []> = {
  /** Returns the subscription's end. */
  add: (hear: (...args: Arguments) => void) => () => void;
  emit: (...args: Arguments) => void;
};

/** Functions that wait for the same thing. */
export function createListeners<Arguments extends unknown[] = []>(): Listeners<Arguments> {
  const listeners = new Set<{ hear: (...args: Arguments) => void }>();
  return {
    add(hear) {
      // An entry of its own for each subscription, so that ending one never ends another of the same function.
      const listener = { hear };
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    emit(...args) {
      for (const { hear } of listeners) hear(...args);
    },
  };
}
