/*
 * Connects the add and delete sheets to one `save`, which writes the thumbnail's address to the
 * link. Both ways pass through `takeTurn` under the same subject, so a slow upload can't overwrite
 * a newer choice or a deletion.
 */
import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useDeleteActionSheet, usePictureActionSheet } from '@/modules/common';
import { linkCacheId } from '@/modules/links/shared/cache/linkCache';
import { takeTurn, type Choice } from '@/services/media/choices';
import { useLinkEditorContext } from '../../LinkEditorProvider';
import { showSavedToast } from '../parts/showSavedToast';

/** The action sheets that add and delete the link's thumbnail. `isBusy` lasts until the change is saved. */
export function useThumbnailActions() {
  const { t } = useTranslation();
  const { link, setLinkModifiers } = useLinkEditorContext();
  const [isDeleting, setIsDeleting] = useState(false);
  // Built from the link's id, so it is the same after the panel was reopened and differs between
  // links.
  const subject = `${linkCacheId(link.id)}/thumbnail`;

  /** Resolves to whether it was saved. */
  async function save(thumbnailUrl: string | null, choice?: Choice): Promise<boolean> {
    // A choice that has lost its turn ends here, before any request. A deletion passes no choice.
    if (!takeTurn(subject, choice)) return false;
    const { data } = await setLinkModifiers({
      modifiers: { thumbnailUrl },
      eventAttributes: { changeType: 'Changed', linkModifier: 'Thumbnail' },
    });
    return data !== undefined;
  }

  const { showActionSheet: showAddSheet, isBusy: isAdding } = usePictureActionSheet({
    purpose: 'linkThumbnail',
    headerText: t('ThumbnailEditor:actionSheet.header'),
    subject,
    onSuccess: save,
  });

  async function deleteThumbnail() {
    setIsDeleting(true);
    // The toast waits for the result, so a failed or outdated deletion shows no success.
    if (await save(null)) showSavedToast(t('ThumbnailEditor:deleteThumbnail.success'));
    setIsDeleting(false);
  }

  const { showActionSheet: showDeleteSheet } = useDeleteActionSheet({
    headerText: t('ThumbnailEditor:deleteThumbnail.heading'),
    deleteText: t('ThumbnailEditor:deleteThumbnail.message'),
    // The sheet gets no promise to wait for; `isDeleting` tracks the progress instead.
    onDelete: () => void deleteThumbnail(),
  });

  return { showAddSheet, showDeleteSheet, isBusy: isAdding || isDeleting };
}
