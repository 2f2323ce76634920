import type { SavedChange } from './saveChange';

type Saving = Promise<SavedChange<unknown>>;

/** By subject, outside React: a change stays pending when its screen is closed. */
const pendingChanges = new Map<string, Saving>();

/**
 * For changes that build on the optimistic state of their `subject`, such as a move that names indexes. Passed on as
 * `dependsOn`, the pending changes before it drop this one if any of them is refused.
 */
export function afterPendingChange<Data>(
  subject: string,
  save: (dependsOn: Saving | undefined) => Promise<SavedChange<Data>>,
): Promise<SavedChange<Data>> {
  const previous = pendingChanges.get(subject);
  const change = save(previous);
  const pending = Promise.all([previous, change]).then(([earlier, latest]) => {
    if (earlier && !earlier.data) return earlier;
    // What is changed from now on builds on the state after the rollback.
    if (!latest.data) pendingChanges.delete(subject);
    return latest;
  });
  pendingChanges.set(subject, pending);
  void pending.then(() => {
    if (pendingChanges.get(subject) === pending) pendingChanges.delete(subject);
  });
  return change;
}
