/*
 * Offers two sizes for the profile picture, and saves the chosen one together with colours taken
 * from the picture. A press marks the tile as loading, reads the colours, and then writes the mode
 * and the colours in one update. The selected tile follows the store, while the loading one is
 * local state.
 */
import { useState } from 'react';
import { AvatarMode } from '@/api/generated/enumerations';
import { useTranslation } from '@/i18n/useTranslation';
import { Haptics } from '@/modules/common';
import { watchAccount } from '@/services/graphql/watchAccount';
import { appearanceEvents } from '../../shared/appearanceEvents';
import { StageCarousel } from '../../shared/carousel/StageCarousel';
import { StageCarouselItem } from '../../shared/carousel/StageCarouselItem';
import { useAppearance } from '../../shared/useAppearance';
import { useAppearanceStore } from '../../shared/useAppearanceStore';
import { ImageStyleDrawing } from './ImageStyleDrawing';
import { usePictureColors } from './usePictureColors';

const imageStyles = [
  { mode: AvatarMode.CircleSmall, label: 'Profile:profileStage.imageStyles.classic', eventTitle: 'Avatar Classic' },
  { mode: AvatarMode.Hero, label: 'Profile:profileStage.imageStyles.hero', eventTitle: 'Avatar Hero' },
] as const;

type ImageStyle = (typeof imageStyles)[number];

const SIZE = 90;

/** How large the picture shows on the page. Either style takes the page's colours from the picture. */
export function ImageStyles() {
  const { t } = useTranslation();
  const { avatarMode, profilePictureUrl } = useAppearanceStore(({ state }) => state);
  // Bound to the current picture, but the colours are asked for at the press, in `save`.
  const getColors = usePictureColors(profilePictureUrl);
  const { updateMulti } = useAppearance();
  const [savingMode, setSavingMode] = useState<AvatarMode>();

  async function save({ mode, eventTitle }: ImageStyle) {
    // Must come before the first `await`, so that a switch of account while the colours are being
    // read is noticed. Otherwise one account's colours could be saved to another.
    const hasAccountChanged = watchAccount();
    const { color, luminance } = await getColors();
    // Ends without a write or an event. `choose` still goes on to clear the loading mark.
    if (hasAccountChanged()) return;
    // Some of these write the same fields, and the later one wins.
    const isSaved = await updateMulti({
      background: 'flat',
      avatarMode: mode,
      luminance,
      backgroundColor: color,
      ...(mode === AvatarMode.Hero && { backgroundHeroColor: color }),
    });
    if (isSaved) appearanceEvents.trackProfileThemeChanged('Preset', eventTitle);
  }

  async function choose(style: ImageStyle) {
    Haptics.light();
    // Set before the colours are read, so the tile shows as loading during that step as well as
    // during the save.
    setSavingMode(style.mode);
    await save(style);
    // Clears the mark if it is still this style's. If Hero is pressed and then Classic, the end of
    // Hero's save finds Classic there and leaves it loading.
    setSavingMode((mode) => (mode === style.mode ? undefined : mode));
  }

  return (
    <StageCarousel
      title={t('Profile:profileStage.imageStyles.title')}
      data={imageStyles}
      renderItem={(style) => (
        <StageCarouselItem
          key={style.mode}
          title={t(style.label)}
          width={SIZE}
          height={SIZE}
          hasCheckMark
          isSelected={style.mode === avatarMode}
          isLoading={style.mode === savingMode}
          onPress={() => void choose(style)}
        >
          <ImageStyleDrawing mode={style.mode} />
        </StageCarouselItem>
      )}
    />
  );
}
