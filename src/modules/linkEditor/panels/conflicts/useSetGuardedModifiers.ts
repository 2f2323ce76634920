import { afterPendingChange } from '@/services/graphql/afterPendingChange';
import { useLinkEditorContext, type LinkEditorContextValue } from '../../LinkEditorProvider';

type Change = Omit<Parameters<LinkEditorContextValue['setLinkModifiers']>[0], 'dependsOn'>;

/** The editor's `setLinkModifiers` for the panels behind a `ConflictGuard`. */
export function useSetGuardedModifiers() {
  const { link, setLinkModifiers } = useLinkEditorContext();
  return (change: Change) =>
    afterPendingChange(`link ${link.id}`, (dependsOn) => setLinkModifiers({ ...change, dependsOn }));
}
