import { useState } from 'react';
import { FeatureFlagDefaults } from '@/core/flags/FeatureFlagDefaults';
import { useConfig } from '@/core/flags/useConfig';
import { useTranslation } from '@/i18n/useTranslation';
import { ActionSheetButton, Icon, useActionSheet, useDeleteActionSheet } from '@/modules/common';
import { useImageSelection } from '@/services/media/useImageSelection';
import { showSavedToast } from '../parts/showSavedToast';

/** Null deletes the thumbnail. Resolves to whether the change was saved. */
export type UpdateThumbnail = (url: string | null) => Promise<boolean>;

const sources = [
  { type: 'pick', icon: 'image', text: 'ThumbnailEditor:actionSheet.chooseImage' },
  { type: 'capture', icon: 'camera', text: 'ThumbnailEditor:actionSheet.captureImage' },
] as const;

/** The action sheets that add and delete a thumbnail. `isBusy` lasts until the change is saved. */
export function useThumbnailActions(updateThumbnail: UpdateThumbnail) {
  const { t } = useTranslation();
  const [isDeleting, setIsDeleting] = useState(false);
  const { linkThumbnail } = useConfig('mobile_app_image_settings');
  const { isImageSelectionLoading, handleImageSelection } = useImageSelection({
    options: { ...FeatureFlagDefaults.configs.mobile_app_image_settings.linkThumbnail, ...linkThumbnail },
    onSuccess: updateThumbnail,
  });

  const { showActionSheet: showAddSheet } = useActionSheet({
    headerText: t('ThumbnailEditor:actionSheet.header'),
    onCancel: (close) => close(),
    children: (close) =>
      sources.map(({ type, icon, text }) => (
        <ActionSheetButton
          key={type}
          buttonText={t(text)}
          icon={<Icon name={icon} />}
          onPress={() => void handleImageSelection({ type, onSelectImage: close })}
        />
      )),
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

  return { showAddSheet, showDeleteSheet, isBusy: isImageSelectionLoading || isDeleting };
}
