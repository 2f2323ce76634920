import type { SavedChange } from '@/services/graphql/saveChange';

type Saving = Promise<SavedChange<unknown>>;

/** By link id, outside React: a change stays pending when its tab or the editor is closed. */
const lastChanges = new Map<number, Saving>();

/**
 * Saves a change to a link's redirect, schedule, locks or priority only if the pending one before it is accepted. These
 * changes build on the optimistic state: after a refusal they would save the refused value, or settings that conflict.
 */
export function afterPendingChange(linkId: number, save: (dependsOn: Saving | undefined) => Saving): Saving {
  const change = save(lastChanges.get(linkId));
  lastChanges.set(linkId, change);
  return change.finally(() => {
    if (lastChanges.get(linkId) === change) lastChanges.delete(linkId);
  });
}
