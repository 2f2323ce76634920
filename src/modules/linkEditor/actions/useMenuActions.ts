/*
 * Maps each menu entry to the function that carries it out for one link. Hiding, showing and
 * removing from a collection wait for the result: they show a success toast if data comes back,
 * and pass options that give a failure its own error toast. Ungrouping and restoring close the
 * editor first and don't wait for the change, while deleting only opens the confirmation.
 */
import { useApolloClient } from '@apollo/client/react';
import { LinkStatus } from '@/api/generated/enumerations';
import { useTranslation } from '@/i18n/useTranslation';
import { Haptics, Toast } from '@/modules/common';
import { readParentCollection } from '@/modules/links/shared/cache/readParentCollection';
import { useDeleteLink } from '@/modules/links/shared/changes/useDeleteLink';
import { useRemoveChildLink } from '@/modules/links/shared/changes/useRemoveChildLink';
import { useUpdateLink } from '@/modules/links/shared/changes/useUpdateLink';
import { isCollection } from '@/modules/links/shared/rules/linkRules';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import type { EditedLink } from '../LinkEditorProvider';
import type { MenuEntryId } from './actionRules';
import { showSuccess, withErrorToast } from './outcomeToasts';
import { useDeleteConfirmation } from './useDeleteConfirmation';
import { useTrackAction } from './useTrackAction';

/** What each entry of the editor's menu does. */
export function useMenuActions(link: EditedLink, closeEditor: () => void): Record<MenuEntryId, () => unknown> {
  const { t } = useTranslation();
  const { cache } = useApolloClient();
  const track = useTrackAction(link);
  const { updateLink } = useUpdateLink();
  const { deleteLink } = useDeleteLink({ type: link.type });
  const { leaveCollection } = useRemoveChildLink();
  const confirmDeletion = useDeleteConfirmation(link, closeEditor);

  // Gives one haptic however many interactions are tracked, and tracks them in the order given.
  function acknowledge(...interactions: string[]) {
    Haptics.light();
    for (const interaction of interactions) track(interaction);
  }

  // Hide and show don't go through `acknowledge`, so they give no haptic and track no interaction
  // here.
  async function setVisibility(active: boolean) {
    // The shared start of both text keys: a collection that can't be hidden shows
    // LinkConfigPanelHeader:collectionVisibilityError. `as const` keeps the literal type, without
    // which the composed keys would be plain strings and no longer fit TextKey.
    const texts = `LinkConfigPanelHeader:${isCollection(link) ? 'collection' : 'link'}Visibility` as const;
    const { data } = await updateLink(link.id, { active }, withErrorToast(`${texts}Error`));
    if (data) showSuccess(`${texts}Success`);
  }

  return {
    hide: () => setVisibility(false),
    show: () => setVisibility(true),
    ungroup() {
      acknowledge('UngroupConfirm');
      closeEditor();
      void deleteLink(link.id, false);
    },
    move() {
      acknowledge('GroupConfirm', 'MoveLinkIntoCollection');
      navigateTo(RootRoutes.MoveLinkIntoCollection, { link });
    },
    async remove() {
      acknowledge('GroupConfirm', 'RemoveFromCollection');
      // Read before the link leaves, since its parent can't be relied on to be found from the link
      // afterwards. `||` gives a collection with an empty title the fallback too, which `??` would
      // not.
      const collectionTitle =
        readParentCollection(cache, link.id)?.title || t('LinkConfigPanelHeader:more.untitledCollection');
      const { data } = await leaveCollection(link.id, withErrorToast('LinkConfigPanelHeader:more.remove.error'));
      if (!data) return;
      Toast.show({
        type: 'success',
        title: t('LinkConfigPanelHeader:more.remove.success', { collectionTitle }),
        message: t('LinkConfigPanelHeader:more.remove.message'),
      });
    },
    restore() {
      acknowledge('ConfirmRestore');
      closeEditor();
      // Without options of its own, a failure here is left to the general error toast.
      void updateLink(link.id, { status: LinkStatus.Active });
    },
    delete() {
      acknowledge('DeleteConfirm');
      confirmDeletion();
    },
  };
}
