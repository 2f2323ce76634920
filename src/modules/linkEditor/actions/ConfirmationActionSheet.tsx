/*
 * Offers up to three outcomes for a delete request, depending on the link's type and status, an
 * experiment and the cached parent. Deleting closes the sheet and the editor at once, archiving
 * keeps the sheet busy until the archive hook calls back, and removing closes the sheet alone.
 * Each request gets its own error toast.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { View } from 'react-native';
import { LinkStatus } from '@/api/generated/enumerations';
import { useTranslation } from '@/i18n/useTranslation';
import { ActionSheetButton, ActivityIndicator, Haptics, Icon } from '@/modules/common';
import { readParentCollection } from '@/modules/links/shared/cache/readParentCollection';
import { useArchiveLink } from '@/modules/links/shared/changes/useArchiveLink';
import { useDeleteLink } from '@/modules/links/shared/changes/useDeleteLink';
import { useRemoveChildLink } from '@/modules/links/shared/changes/useRemoveChildLink';
import { trackRemoval } from '@/modules/links/shared/events/trackRemoval';
import { isCollection } from '@/modules/links/shared/rules/linkRules';
import { useLinkEditorDndExperiment } from '@/modules/links/shared/useLinkEditorDndExperiment';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { EditedLink } from '../LinkEditorProvider';
import { showSuccess, withErrorToast } from './outcomeToasts';
import { useTrackAction } from './useTrackAction';

type Props = { link: EditedLink; closeActionSheet: () => void; closeEditor: () => void };

/** The rows of the delete confirmation: delete, or instead archive the link or take it out of its collection. */
export function ConfirmationActionSheet({ link, closeActionSheet, closeEditor }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const track = useTrackAction(link);
  const { deleteLink } = useDeleteLink({ type: link.type });
  const { archiveLink } = useArchiveLink();
  const { leaveCollection } = useRemoveChildLink();
  const { cache } = useApolloClient();
  const [parent] = useState(() => readParentCollection(cache, link.id));
  const [isBusy, setIsBusy] = useState(false);
  // A collection is not offered archiving, and neither is a link that is archived already.
  const canArchive = !isCollection(link) && link.status !== LinkStatus.Archived;
  // The hook stands before the `&&`, so it runs on every render. Behind the parent check it would
  // be called conditionally, which React forbids. The check also lets TypeScript treat `parent` as
  // defined in the row that shows its title.
  const canLeaveCollection = useLinkEditorDndExperiment() && parent !== undefined;

  function leave() {
    closeActionSheet();
    closeEditor();
  }

  function deletePermanently() {
    Haptics.light();
    track('ConfirmDelete');
    // Prepared before anything closes, then called with the result of the request. A refused
    // deletion must not be tracked as a removal, so the event can't be sent up front.
    const trackDeleted = trackRemoval('Deleted', link);
    leave();
    const errorToast = withErrorToast('ConfirmationActionSheet:messages.deleteError');
    void deleteLink(link.id, isCollection(link), errorToast).then(trackDeleted);
  }

  async function archive() {
    track('ConfirmArchive');
    const trackArchived = trackRemoval('Archived', link);
    // The sheet stays open during the request, so its rows are disabled and hidden. Otherwise a
    // second press could start another action.
    setIsBusy(true);
    const errorToast = withErrorToast('ConfirmationActionSheet:messages.archiveError');
    // `leave` is passed on instead of being called first. A member has to leave its collection
    // before it is archived, and if that is refused, the sheet must still be there to offer its
    // rows again.
    const archived = await archiveLink(link.id, { ...errorToast, onArchiving: leave });
    // Runs after a failure as well, which is what brings the rows back.
    setIsBusy(false);
    trackArchived(archived);
    if (archived.data) showSuccess('ConfirmationActionSheet:messages.archiveSuccess');
  }

  async function remove() {
    track('RemoveFromCollection');
    // The editor stays open here, because the link lives on outside the collection.
    closeActionSheet();
    const { data } = await leaveCollection(link.id, withErrorToast('ConfirmationActionSheet:messages.removeError'));
    if (data) showSuccess('ConfirmationActionSheet:messages.removeSuccess');
  }

  return (
    <View>
      {/* The rows keep their space, so that the cancel row and the title don't jump. */}
      <View collapsable={false} aria-hidden={isBusy} style={isBusy && styles.hidden}>
        <ActionSheetButton
          disabled={isBusy}
          buttonText={t('ConfirmationActionSheet:confirmation.delete')}
          buttonTextStyles={styles.destructive}
          icon={<Icon name="trash" color={ThemedColors.iconError} />}
          onPress={deletePermanently}
        />
        {canArchive && (
          <ActionSheetButton
            disabled={isBusy}
            buttonText={t('ConfirmationActionSheet:confirmation.archive')}
            icon={<Icon name="archive" />}
            onPress={() => void archive()}
          />
        )}
        {canLeaveCollection && (
          <ActionSheetButton
            disabled={isBusy}
            buttonText={t('ConfirmationActionSheet:confirmation.remove', {
              label: parent.title || t('ConfirmationActionSheet:untitledCollection'),
            })}
            icon={<Icon name="ungroup" />}
            onPress={() => void remove()}
          />
        )}
      </View>
      {isBusy && <ActivityIndicator aria-label={t('Global:loading')} style={styles.spinner} />}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  destructive: { color: ThemedColors.textError },
  hidden: { opacity: 0 },
  spinner: { position: 'absolute', inset: 0 },
});
