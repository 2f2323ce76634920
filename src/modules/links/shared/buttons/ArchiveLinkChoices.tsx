/*
 * Renders up to three action sheet rows and carries out the one that is pressed. The handlers
 * follow the same order: track the press, close the sheet, call the caller's callback and only
 * then start the change through a hook. The callbacks therefore announce an attempt and say
 * nothing about its success. Whether the first two rows can be used depends on the parent
 * collection in the cache, an experiment, and the link's title and kind.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { ActionSheetButton, Haptics, Icon, Toast } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { readParentCollection } from '../cache/readParentCollection';
import { useArchiveLink } from '../changes/useArchiveLink';
import { useDeleteLink } from '../changes/useDeleteLink';
import { useRemoveChildLink } from '../changes/useRemoveChildLink';
import { trackRemoval } from '../events/trackRemoval';
import { useTrackLinkEvent } from '../events/useTrackLinkEvent';
import type { LinkMember } from '../Link';
import { isCollection } from '../rules/linkRules';
import { useLinkEditorDndExperiment } from '../useLinkEditorDndExperiment';

/** Each is called after `close`, before the change is sent. */
export type ArchiveCallbacks = {
  onArchive?: () => void;
  onRemoveFromCollection?: () => void;
  onDelete?: () => void;
};

type Props = ArchiveCallbacks & { link: LinkMember; close: () => void };

/** The rows of the action sheet: remove from collection, archive and delete. */
export function ArchiveLinkChoices({ link, close, onArchive, onRemoveFromCollection, onDelete }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { trackInteraction } = useTrackLinkEvent('ArchiveLinkButton', link.id, link.type);
  const { archiveLink } = useArchiveLink();
  const { deleteLink } = useDeleteLink({ type: link.type });
  const { leaveCollection } = useRemoveChildLink();
  const { cache } = useApolloClient();
  // Read once, when the rows mount. Keeping it in state means that the parent named in the first
  // row stays the same through later renders, even if the cache changes meanwhile.
  const [parent] = useState(() => readParentCollection(cache, link.id));
  // The hook stands first in the condition: behind `&&` it would be skipped for a link without a
  // parent, which breaks React's rule that hooks run in every render.
  const canLeaveCollection = useLinkEditorDndExperiment() && parent !== undefined;
  // An empty or missing title blocks archiving, except for a collection. Deleting has no such
  // condition.
  const isArchivable = Boolean(link.title) || isCollection(link);

  async function remove() {
    trackInteraction('RemoveFromCollection');
    close();
    onRemoveFromCollection?.();
    // The toast waits for the answer and appears only when it carries data; otherwise nothing is
    // shown here.
    const { data } = await leaveCollection(link.id);
    if (data) Toast.show({ type: 'success', title: t('LinkOperations:RemoveFromCollection.Success') });
  }

  function archive() {
    trackInteraction('ConfirmArchive');
    // `trackRemoval` is called before the change starts and returns the function that later
    // receives the result of the archiving.
    const trackArchived = trackRemoval('Archived', link);
    Haptics.light();
    close();
    onArchive?.();
    void archiveLink(link.id).then(trackArchived);
  }

  function deletePermanently() {
    trackInteraction('ConfirmDelete');
    const trackDeleted = trackRemoval('Deleted', link);
    Haptics.light();
    close();
    onDelete?.();
    // The handler doesn't wait for the deletion: the sheet has been told to close already, and the
    // result goes to the tracking.
    void deleteLink(link.id, false).then(trackDeleted);
  }

  return (
    <>
      {canLeaveCollection && (
        <ActionSheetButton
          buttonText={t('LinkEditorList:removeFromCollection', {
            label: parent.title || t('LinkEditorList:untitledCollection'),
          })}
          buttonTextStyles={styles.remove}
          icon={<Icon name="ungroup" color={ThemedColors.tertiary} />}
          onPress={() => void remove()}
        />
      )}
      <ActionSheetButton
        disabled={!isArchivable}
        buttonText={t('LinkEditorList:archive')}
        buttonTextStyles={isArchivable ? styles.archive : styles.disabled}
        icon={
          <Icon name="archive" color={isArchivable ? ThemedColors.iconLinkEditorActive : ThemedColors.textDisabled} />
        }
        onPress={archive}
      />
      <ActionSheetButton
        buttonText={t('LinkEditorList:delete')}
        buttonTextStyles={styles.delete}
        icon={<Icon name="trash" color={ThemedColors.iconError} />}
        onPress={deletePermanently}
      />
    </>
  );
}

const themedStyles = ThemedStyleSheet.create({
  remove: { color: ThemedColors.tertiary },
  archive: { color: ThemedColors.textHyperlink },
  disabled: { color: ThemedColors.textDisabled },
  delete: { color: ThemedColors.textError },
});
