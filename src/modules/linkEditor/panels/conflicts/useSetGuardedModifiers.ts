/*
 * Hands link modifier changes to `afterPendingChange` under a key made from the link's ID, and
 * adds the `dependsOn` received from it, which is why the caller's type leaves that field out.
 */
import { afterPendingChange } from '@/services/graphql/afterPendingChange';
import { useLinkEditorContext, type LinkEditorContextValue } from '../../LinkEditorProvider';

export type GuardedChange = Omit<Parameters<LinkEditorContextValue['setLinkModifiers']>[0], 'dependsOn'>;

/** The editor's `setLinkModifiers` for the panels behind a `ConflictGuard`. */
export function useSetGuardedModifiers() {
  const { link, setLinkModifiers } = useLinkEditorContext();
  return (change: GuardedChange) =>
    afterPendingChange(`link ${link.id}`, (dependsOn) => setLinkModifiers({ ...change, dependsOn }));
}
