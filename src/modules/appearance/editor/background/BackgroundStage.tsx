/*
 * Stacks up to three sections, each shown or left out according to the stored appearance. The
 * sections don't talk to each other: a choice in one goes to the store, and the change there
 * redraws the page. That is how pressing the gradient tile makes the choice of direction appear
 * below it.
 */
import { AvatarMode } from '@/api/generated/enumerations';
import { useFlag } from '@/core/flags/useFlag';
import { useTranslation } from '@/i18n/useTranslation';
import { isGradient } from '../../shared/gradients';
import { useAppearanceStore } from '../../shared/useAppearanceStore';
import { StageColorSelector } from '../color/StageColorSelector';
import { StageWrapper } from '../stage/StageWrapper';
import { BackgroundGradientSelector } from './BackgroundGradientSelector';
import { BackgroundStyles } from './BackgroundStyles';

/** The page's background: its style, and the colour that the style uses. */
export function BackgroundStage() {
  const { t } = useTranslation();
  const { background, avatarMode } = useAppearanceStore(({ state }) => state);
  // With the flag on, the 'default' background has no colour field, while the other styles keep
  // theirs. With it off, the field shows for each style.
  const keepsTheme = useFlag('feature_complementary_custom_theme_properties');
  return (
    <StageWrapper>
      {/* A hero picture fills the background itself. */}
      {avatarMode !== AvatarMode.Hero && <BackgroundStyles />}
      {isGradient(background) && <BackgroundGradientSelector />}
      {!(keepsTheme && background === 'default') && (
        <StageColorSelector
          title={t('Profile:backgroundStage.backgroundColor')}
          colorKey="backgroundColor"
          payloadOf={(color) => ({
            appearanceFeature: 'background',
            appearanceAttributePrimary: 'background_color',
            appearanceAttributeSecondary: color,
          })}
        />
      )}
    </StageWrapper>
  );
}
