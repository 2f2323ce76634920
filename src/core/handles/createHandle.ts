/**
 * Lets an upper layer register an implementation for lower layers, which can't import it. The last one registered is
 * used; when it unregisters, the previous one takes over.
 */
export function createHandle<Implementation>() {
  const stack: Implementation[] = [];
  return {
    current: (): Implementation | undefined => stack.at(-1),
    /** Returns a function that unregisters. */
    register: (implementation: Implementation): (() => void) => {
      stack.push(implementation);
      return () => {
        const index = stack.indexOf(implementation);
        if (index >= 0) stack.splice(index, 1);
      };
    },
  };
}
