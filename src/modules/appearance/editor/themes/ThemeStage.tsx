/*
 * Shows the themes as a grid of tiles and saves the one that is pressed. The press marks its tile
 * as the one being saved, update sends the id, and the selection follows the theme in the
 * appearance store, so a refused choice leaves the former tile selected. The custom theme is saved
 * in the same way, but its tile has a dashed frame and a text in place of a picture.
 */
import { Text, useWindowDimensions } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Haptics, SectionFrame } from '@/modules/common';
import { RemoteImage } from '@/platform/RemoteImage';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { appearanceEvents } from '../../shared/appearanceEvents';
import type { ThemeOption } from '../../shared/appearanceOptions';
import { StageCarousel } from '../../shared/carousel/StageCarousel';
import { StageCarouselItem } from '../../shared/carousel/StageCarouselItem';
import { useAppearanceOptions } from '../../shared/useAppearanceOptions';
import { useAppearanceStore } from '../../shared/useAppearanceStore';
import { useOptionChoice } from '../../shared/useOptionChoice';
import { StageWrapper } from '../stage/StageWrapper';

/** The theme that a creator makes with the background, button and font tabs. */
const CUSTOM = 'custom';

export function ThemeStage() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const currentTheme = useAppearanceStore(({ state }) => state.theme);
  const { themes, loadState } = useAppearanceOptions();
  const { update, isSaving, setPressedId } = useOptionChoice();
  // Three tiles side by side would take 84% of the window and leave 16% for gaps and padding. The
  // height keeps a ratio of 5 to 8: a window 400 wide gives tiles of 112 by 179.2.
  const width = useWindowDimensions().width * 0.28;
  const height = width / 0.625;

  async function choose({ id, title }: ThemeOption) {
    Haptics.light();
    // Has to come before the save. isSaving compares this id with the tile's own while a save
    // runs, so setting it afterwards would show the progress on the tile that was pressed before.
    setPressedId(id);
    // Spreading false adds no key, so the custom theme is sent without a secondary attribute,
    // while any other theme has 'default' there.
    const isSaved = await update('theme', id, {
      appearanceFeature: 'theme',
      appearanceAttributePrimary: id,
      ...(id !== CUSTOM && { appearanceAttributeSecondary: 'default' }),
    });
    // Waits for the result, so that a theme that wasn't saved isn't reported as a change.
    if (isSaved) appearanceEvents.trackProfileThemeChanged(id === CUSTOM ? 'Custom' : 'Preset', title);
  }

  return (
    <StageWrapper>
      <SectionFrame {...loadState} isTransparent>
        <StageCarousel
          isGrid
          aria-label={t('Profile:themesStage.title')}
          data={themes}
          renderItem={(theme) => (
            <StageCarouselItem
              key={theme.id}
              title={theme.title}
              width={width}
              height={height}
              isDashed={theme.id === CUSTOM}
              isSelected={theme.id === currentTheme}
              isLoading={isSaving(theme.id)}
              onPress={() => void choose(theme)}
            >
              {theme.id === CUSTOM ? (
                <Text style={styles.customTheme}>{t('Profile:themesStage.themeSection.customTheme')}</Text>
              ) : (
                theme.imageUrl && <RemoteImage uri={theme.imageUrl} width={width} height={height} fit="cover" />
              )}
            </StageCarouselItem>
          )}
        />
      </SectionFrame>
    </StageWrapper>
  );
}

const themedStyles = ThemedStyleSheet.create({
  customTheme: { ...ThemedFonts.Button, lineHeight: 20, padding: Spacing.MD, textAlign: 'center' },
});
