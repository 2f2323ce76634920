import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useDeleteActionSheet, usePictureActionSheet } from '@/modules/common';
import { showSavedToast } from '../parts/showSavedToast';

/** Null deletes the thumbnail. Resolves to whether the change was saved. */
export type UpdateThumbnail = (url: string | null) => Promise<boolean>;

/** The action sheets that add and delete a thumbnail. `isBusy` lasts until the change is saved. */
export function useThumbnailActions(updateThumbnail: UpdateThumbnail) {
  const { t } = useTranslation();
  const [isDeleting, setIsDeleting] = useState(false);
  const { showActionSheet: showAddSheet, isBusy: isAdding } = usePictureActionSheet({
    purpose: 'linkThumbnail',
    headerText: t('ThumbnailEditor:actionSheet.header'),
    onSuccess: updateThumbnail,
  });

  async function deleteThumbnail() {
    setIsDeleting(true);
    if (await updateThumbnail(null)) showSavedToast(t('ThumbnailEditor:deleteThumbnail.success'));
    setIsDeleting(false);
  }

  const { showActionSheet: showDeleteSheet } = useDeleteActionSheet({
    headerText: t('ThumbnailEditor:deleteThumbnail.heading'),
    deleteText: t('ThumbnailEditor:deleteThumbnail.message'),
    onDelete: () => void deleteThumbnail(),
  });

  return { showAddSheet, showDeleteSheet, isBusy: isAdding || isDeleting };
}
