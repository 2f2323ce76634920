import { useTranslation } from '@/i18n/useTranslation';
import { usePictureActionSheet } from '@/modules/common';
import { watchAccount } from '@/services/graphql/watchAccount';
import { savedChoice, type Choice } from '@/services/media/choices';
import { ColorUtils } from '@/theme/ColorUtils';
import { appearanceEvents } from '../../shared/appearanceEvents';
import { useAppearance } from '../../shared/useAppearance';
import { useAppearanceStore } from '../../shared/useAppearanceStore';

/** The action sheet that makes a picture the background. Cancelling the picker returns to the one uploaded last. */
export function useBackgroundPicture() {
  const { t } = useTranslation();
  const storedUrl = useAppearanceStore(({ state }) => state.backgroundImage);
  const { updateMulti } = useAppearance();

  async function save(url: string, choice: Choice): Promise<boolean> {
    const hasAccountChanged = watchAccount();
    const luminance = await ColorUtils.getLuminance(url);
    return !hasAccountChanged() && updateMulti({ background: 'custom', backgroundImage: url, luminance }, choice);
  }

  return usePictureActionSheet({
    purpose: 'profileBackground',
    headerText: t('Profile:backgroundStage.addImage.heading'),
    subject: 'background',
    onSuccess: save,
    async onCancel() {
      // No new choice, so it gives way to a picture that is still being uploaded.
      if (storedUrl && (await save(storedUrl, savedChoice('background'))))
        appearanceEvents.trackProfileThemeCustomised('Background Style', 'Image');
    },
  });
}
