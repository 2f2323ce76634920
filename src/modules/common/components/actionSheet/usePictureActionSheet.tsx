import { FeatureFlagDefaults } from '@/core/flags/FeatureFlagDefaults';
import { useConfig } from '@/core/flags/useConfig';
import { useTranslation } from '@/i18n/useTranslation';
import { useImageSelection } from '@/services/media/useImageSelection';
import { Icon } from '../../icons/Icon';
import { ActionSheetButton } from './ActionSheetButton';
import { useActionSheet } from './useActionSheet';

const defaults = FeatureFlagDefaults.configs.mobile_app_image_settings;

type Options = Omit<Parameters<typeof useImageSelection>[0] & object, 'options'> & {
  /** What the picture is for: it decides the size and quality. */
  purpose: keyof typeof defaults;
  headerText: string;
};

/**
 * Offers the photo library and the camera, and uploads the chosen picture. The sheet closes when a picture is chosen, and
 * stays open if the user cancels the picker. `isBusy` lasts until the promise that `onSuccess` returns has settled.
 */
export function usePictureActionSheet({ purpose, headerText, ...callbacks }: Options) {
  const { t } = useTranslation();
  const settings = useConfig('mobile_app_image_settings');
  const { isImageSelectionLoading, handleImageSelection } = useImageSelection({
    options: { ...defaults[purpose], ...settings[purpose] },
    ...callbacks,
  });
  const { showActionSheet } = useActionSheet({
    headerText,
    onCancel: (close) => close(),
    children: (close) => (
      <>
        <ActionSheetButton
          buttonText={t('Media:imageSelection.library')}
          icon={<Icon name="image" />}
          onPress={() => void handleImageSelection({ type: 'pick', onSelectImage: close })}
        />
        <ActionSheetButton
          buttonText={t('Media:imageSelection.camera')}
          icon={<Icon name="camera" />}
          onPress={() => void handleImageSelection({ type: 'capture', onSelectImage: close })}
        />
      </>
    ),
  });
  return { showActionSheet, isBusy: isImageSelectionLoading };
}
