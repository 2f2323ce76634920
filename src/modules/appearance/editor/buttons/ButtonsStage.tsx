/*
 * Shows the style tiles, and below them the colour selectors that apply to the stored style. The
 * style comes from the appearance store and not from the pressed tile, so the selectors change
 * when the store does.
 */
import { useFlag } from '@/core/flags/useFlag';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppearanceStore } from '../../shared/useAppearanceStore';
import { StageColorSelector } from '../color/StageColorSelector';
import { StageWrapper } from '../stage/StageWrapper';
import { ButtonStyleCarousel } from './ButtonStyleCarousel';

/** The look of the page's buttons: their style and their colours. */
export function ButtonsStage() {
  const { t } = useTranslation();
  const buttonStyle = useAppearanceStore(({ state }) => state.buttonStyle);
  const keepsTheme = useFlag('feature_complementary_custom_theme_properties');
  // With the flag on, `default` is the one style without colour fields. With it off, `default` has
  // them as well.
  const hasOwnColors = !keepsTheme || buttonStyle !== 'default';
  return (
    <StageWrapper>
      <ButtonStyleCarousel />
      {hasOwnColors && (
        <>
          <StageColorSelector
            title={t('Profile:buttonsStage.buttonColor')}
            colorKey="buttonColor"
            payloadOf={payloadFor('button_color')}
          />
          <StageColorSelector
            title={t('Profile:buttonsStage.buttonFontColor')}
            colorKey="buttonTextColor"
            payloadOf={payloadFor('button_text_color')}
          />
          {buttonStyle.includes('shadow') && (
            <StageColorSelector title={t('Profile:buttonsStage.buttonShadowColor')} colorKey="buttonShadowColor" />
          )}
        </>
      )}
    </StageWrapper>
  );
}

/**
 * The attribute is fixed while rendering and the colour follows at the save:
 * `payloadFor('button_color')('#FF0000')` has `button_color` as its primary attribute and
 * `#FF0000` as its secondary one.
 */
const payloadFor = (attribute: string) => (color: string) => ({
  appearanceFeature: 'button',
  appearanceAttributePrimary: attribute,
  appearanceAttributeSecondary: color,
});
