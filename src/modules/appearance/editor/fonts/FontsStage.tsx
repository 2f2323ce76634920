/*
 * Shows the service's fonts in one carousel per group, and below them the selector for the text
 * colour. `useAppearanceOptions` supplies the fonts and the state of their loading, and
 * `toFontCarousels` picks and orders what can be shown. A pressed font goes through `choose` to
 * the service, and its tile is selected when the store has it.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { SectionFrame } from '@/modules/common';
import { appearanceEvents } from '../../shared/appearanceEvents';
import type { AppearanceOptionItem } from '../../shared/appearanceOptions';
import { StageCarousel } from '../../shared/carousel/StageCarousel';
import { StageCarouselItem } from '../../shared/carousel/StageCarouselItem';
import { useRowTileSize } from '../../shared/carousel/useRowTileSize';
import { useAppearanceOptions } from '../../shared/useAppearanceOptions';
import { useAppearanceStore } from '../../shared/useAppearanceStore';
import { useOptionChoice } from '../../shared/useOptionChoice';
import { StageColorSelector } from '../color/StageColorSelector';
import { StageWrapper } from '../stage/StageWrapper';
import { toFontCarousels } from './fontCarousels';
import { FontPreview } from './FontPreview';

/** The typeface and the colour of the page's text. */
export function FontsStage() {
  const { t } = useTranslation();
  const tileSize = useRowTileSize(92);
  // Selection follows the store alone, so the earlier font stays selected while the pressed one
  // shows that it is loading.
  const storedFont = useAppearanceStore(({ state }) => state.fontStyle);
  const { fonts, loadState } = useAppearanceOptions();
  const { update, isSaving, setPressedId } = useOptionChoice();

  // `group` is the service's own title, such as `Classic`, and not the translated label. Analytics
  // thus get the same name in each language.
  async function choose({ id, title }: AppearanceOptionItem, group: string) {
    setPressedId(id);
    const isSaved = await update('fontStyle', id, {
      appearanceFeature: 'font',
      appearanceAttributePrimary: group,
      appearanceAttributeSecondary: id,
    });
    // Reached after a refusal too, hence the check: a font that wasn't saved isn't tracked.
    if (isSaved) appearanceEvents.trackProfileThemeCustomised('Font Style', title);
  }

  // `SectionFrame` gets the loading state and wraps the carousels alone. The colour selector is
  // outside it and stays usable when the fonts can't be loaded.
  return (
    <StageWrapper>
      <SectionFrame {...loadState} isTransparent>
        {toFontCarousels(fonts).map(({ group, label, options }) => (
          <StageCarousel
            key={group}
            title={t(label)}
            data={options}
            renderItem={(font) => (
              <StageCarouselItem
                key={font.id}
                title={font.title}
                width={tileSize}
                height={tileSize}
                isSelected={font.id === storedFont}
                isLoading={isSaving(font.id)}
                onPress={() => void choose(font, group)}
              >
                <FontPreview fontId={font.id} />
              </StageCarouselItem>
            )}
          />
        ))}
      </SectionFrame>
      <StageColorSelector title={t('Profile:fontsStage.fontColor')} colorKey="fontColor" />
    </StageWrapper>
  );
}
