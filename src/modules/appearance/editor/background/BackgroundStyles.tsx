/*
 * Shows the background styles as a grid of square tiles and applies the one that is pressed. The
 * options come from `useAppearanceOptions` and the selection from the store. A press takes one of
 * two paths: the tile for an own picture opens an action sheet, whose hook does the saving, and
 * any other tile is saved here and tracked once that has succeeded.
 */
import { useWindowDimensions } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { SectionFrame } from '@/modules/common';
import { appearanceEvents } from '../../shared/appearanceEvents';
import type { AppearanceOptionItem } from '../../shared/appearanceOptions';
import { StageCarousel } from '../../shared/carousel/StageCarousel';
import { StageCarouselItem } from '../../shared/carousel/StageCarouselItem';
import { isGradient } from '../../shared/gradients';
import { useAppearanceOptions } from '../../shared/useAppearanceOptions';
import { useAppearanceStore } from '../../shared/useAppearanceStore';
import { useOptionChoice } from '../../shared/useOptionChoice';
import { BackgroundStylePicture } from './BackgroundStylePicture';
import { getTitle } from './getTitle';
import { useBackgroundPicture } from './useBackgroundPicture';

/** A picture of the creator's own. */
const CUSTOM = 'custom';

/** What fills the page's background, as tiles in four columns. */
export function BackgroundStyles() {
  const { t } = useTranslation();
  const { background, backgroundImage, theme: currentTheme } = useAppearanceStore(({ state }) => state);
  const { backgrounds, themes, loadState } = useAppearanceOptions();
  const { update, isSaving, setPressedId } = useOptionChoice();
  const { showActionSheet, isBusy } = useBackgroundPicture();
  const window = useWindowDimensions();
  // A fifth of the shorter side, so turning the device doesn't resize the tiles: 390 by 844 gives
  // 78 either way.
  const size = 0.2 * Math.min(window.width, window.height);
  // Both directions share one tile, so a stored 'colordown' selects the tile 'colorup'. Without
  // this no tile would be selected.
  const selectedId = isGradient(background) ? 'colorup' : background;

  async function choose({ id, title }: AppearanceOptionItem) {
    // Returns before an id is marked as pressed, because opening the sheet chooses nothing yet and
    // the creator may still cancel.
    if (id === CUSTOM) return showActionSheet();
    setPressedId(id);
    const isSaved = await update('background', id, {
      appearanceFeature: 'background',
      appearanceAttributePrimary: id,
    });
    // Uses the option's own title, not the one on the tile, which can be the name of the theme.
    if (isSaved) appearanceEvents.trackProfileThemeCustomised('Background Style', title);
  }

  return (
    <SectionFrame {...loadState} isTransparent>
      <StageCarousel
        isGrid
        title={t('Profile:backgroundStage.backgroundStyle')}
        data={backgrounds}
        renderItem={(style) => {
          // The tile for an own picture has a second source of progress, as its upload runs in the
          // hook of the action sheet and not through `update`.
          const isLoading = isSaving(style.id) || (style.id === CUSTOM && isBusy);
          return (
            <StageCarouselItem
              key={style.id}
              title={getTitle({ title: style.title, themes, currentTheme })}
              width={size}
              height={size}
              isDashed={style.id === CUSTOM && !backgroundImage}
              isSelected={style.id === selectedId}
              isLoading={isLoading}
              onPress={() => void choose(style)}
            >
              <BackgroundStylePicture
                style={style}
                size={size}
                ownPicture={backgroundImage}
                themePicture={themes.find(({ id }) => id === currentTheme)?.backgroundUrl}
                isLoading={isLoading}
              />
            </StageCarouselItem>
          );
        }}
      />
    </SectionFrame>
  );
}
