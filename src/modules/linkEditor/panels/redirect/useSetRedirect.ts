/*
 * Returns a function that saves a redirect on the open link and then clears leftovers on the other
 * active links and their members.
 */
import { useActiveLinks } from '@/modules/links/shared/loading/useActiveLinks';
import { isRedirecting, noRedirect } from '@/modules/links/shared/rules/linkRules';
import { linksAndMembers } from '@/modules/links/shared/rules/linksAndMembers';
import { useLinkEditorContext } from '../../LinkEditorProvider';
import { useSetGuardedModifiers } from '../conflicts/useSetGuardedModifiers';
import type { Redirect } from './redirectRules';

/** Saves the open link's redirect. A page has one, so those that have expired on other links are cleared. */
export function useSetRedirect() {
  const { link, setLinkModifiers } = useLinkEditorContext();
  const { links } = useActiveLinks();
  const setGuardedModifiers = useSetGuardedModifiers();

  return (redirect: Redirect, changeType: 'Enabled' | 'Changed') => {
    const saving = setGuardedModifiers({
      modifiers: redirect,
      eventAttributes: { changeType, linkModifier: 'Redirect' },
    });
    for (const other of linksAndMembers(links)) {
      // An end that is set but no longer redirects has expired; a redirect still running elsewhere
      // is left alone.
      const hasExpired = Boolean(other.modifiers?.forwardingEnd) && !isRedirecting(other);
      // The open link may itself hold an expired redirect, and clearing it would undo the one
      // being saved.
      if (hasExpired && other.id !== link.id) {
        void setLinkModifiers({ id: other.id, modifiers: noRedirect, dependsOn: saving });
      }
    }
    // Callers wait for the open link's save alone, not for the clearing.
    return saving;
  };
}
