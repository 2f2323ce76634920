/*
 * Draws one tile per offered button style and sends the pressed one to `update` for the
 * `buttonStyle` field. The selected tile is the style being saved while there is one, and the
 * stored style otherwise, so the mark can move before the service has answered. A successful save
 * is then tracked under the style's analytics name.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { Haptics } from '@/modules/common';
import { appearanceEvents } from '../../shared/appearanceEvents';
import { StageCarousel } from '../../shared/carousel/StageCarousel';
import { StageCarouselItem } from '../../shared/carousel/StageCarouselItem';
import { useRowTileSize } from '../../shared/carousel/useRowTileSize';
import { useAppearanceStore } from '../../shared/useAppearanceStore';
import { useOptionChoice } from '../../shared/useOptionChoice';
import { ButtonDrawing } from './ButtonDrawing';

/** The styles that the app offers, with their names in analytics. */
const offeredStyles = [
  { id: 'fill', trackedAs: 'Fill' },
  { id: 'outline', trackedAs: 'Outline' },
  { id: 'softshadow', trackedAs: 'Soft Shadow' },
  { id: 'hardshadow', trackedAs: 'Hard Shadow' },
  { id: 'vector', trackedAs: 'Vector' },
] as const;

/** Selects the pressed style at once, and returns to the stored one if it is refused. */
export function ButtonStyleCarousel() {
  const { t } = useTranslation();
  const tileSize = useRowTileSize(76);
  // The stored style may be one that isn't offered here, such as `default` or `fillrounded`. With
  // nothing being saved, no tile is then selected.
  const storedStyle = useAppearanceStore(({ state }) => state.buttonStyle);
  const { update, savingId, setPressedId } = useOptionChoice();

  async function choose({ id, trackedAs }: (typeof offeredStyles)[number]) {
    Haptics.light();
    setPressedId(id);
    const isSaved = await update('buttonStyle', id, {
      appearanceFeature: 'button_style',
      appearanceAttributePrimary: id,
    });
    // A refused style leaves no trace in analytics, because the event waits for the result of
    // `update`.
    if (isSaved) appearanceEvents.trackProfileThemeCustomised('Button Style', trackedAs);
  }

  return (
    <StageCarousel
      title={t('Profile:buttonsStage.buttonStyle')}
      data={offeredStyles}
      renderItem={(style) => (
        <StageCarouselItem
          key={style.id}
          title={t(`Profile:buttonsStage.buttonStyles.${style.id}`)}
          width={tileSize}
          height={tileSize}
          isSelected={style.id === (savingId ?? storedStyle)}
          onPress={() => void choose(style)}
        >
          <ButtonDrawing buttonStyle={style.id} width={52} height={32} />
        </StageCarouselItem>
      )}
    />
  );
}
