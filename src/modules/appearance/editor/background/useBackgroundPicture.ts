import { useTranslation } from '@/i18n/useTranslation';
import { usePictureActionSheet } from '@/modules/common';
import { watchAccount } from '@/services/graphql/watchAccount';
import { ColorUtils } from '@/theme/ColorUtils';
import { useAppearance } from '../../shared/useAppearance';
import { useAppearanceStore } from '../../shared/useAppearanceStore';
import { useTrackAppearanceGoldenEvent } from '../../shared/useTrackAppearanceGoldenEvent';

/** The action sheet that makes a picture the background. Cancelling the picker returns to the one uploaded last. */
export function useBackgroundPicture() {
  const { t } = useTranslation();
  const storedUrl = useAppearanceStore(({ state }) => state.backgroundImage);
  const { updateMulti } = useAppearance();
  const { trackProfileThemeCustomised } = useTrackAppearanceGoldenEvent();

  async function save(url: string): Promise<boolean> {
    const hasAccountChanged = watchAccount();
    const luminance = await ColorUtils.getLuminance(url);
    return !hasAccountChanged() && updateMulti({ background: 'custom', backgroundImage: url, luminance });
  }

  return usePictureActionSheet({
    purpose: 'profileBackground',
    headerText: t('Profile:backgroundStage.addImage.heading'),
    onSuccess: save,
    async onCancel() {
      if (storedUrl && (await save(storedUrl))) trackProfileThemeCustomised('Background Style', 'Image');
    },
  });
}
