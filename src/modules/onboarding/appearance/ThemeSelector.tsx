/*
 * Offers the themes meant for onboarding and saves the pressed one at once. Which themes appear is
 * decided by two sources: the options that were loaded and the keys in the remote config. The mark
 * follows the theme in the appearance store, not the last press. If either the options or the
 * settings fail to load, one message with one retry replaces the tiles.
 */
import { FeatureFlagDefaults } from '@/core/flags/FeatureFlagDefaults';
import { useConfig } from '@/core/flags/useConfig';
import { useTranslation } from '@/i18n/useTranslation';
import { StageCarousel } from '@/modules/appearance/shared/carousel/StageCarousel';
import { StageCarouselItem } from '@/modules/appearance/shared/carousel/StageCarouselItem';
import { useAppearanceOptions } from '@/modules/appearance/shared/useAppearanceOptions';
import type { useAppearanceSettings } from '@/modules/appearance/shared/useAppearanceSettings';
import { useAppearanceStore } from '@/modules/appearance/shared/useAppearanceStore';
import { useOptionChoice } from '@/modules/appearance/shared/useOptionChoice';
import { Haptics, SectionFrame, SkeletonLoader } from '@/modules/common';
import { RemoteImage } from '@/platform/RemoteImage';

const size = { width: 128, height: 191 };
/**
 * Serves twice: as the fallback list of themes and as the number of skeletons during loading.
 */
const { appearanceThemeKeys: defaultKeys } = FeatureFlagDefaults.configs.appearance_selection_onboarding_themes_list;

/** What a new page looks like. */
export const defaultTheme = 'lake-white';

type Props = { settings: ReturnType<typeof useAppearanceSettings> };

export function ThemeSelector({ settings }: Props) {
  const { t } = useTranslation();
  // The fallback applies only when the config leaves the keys undefined. An empty list is kept and
  // shows no themes. Keys only filter: the order is that of the loaded themes, and a key without a
  // theme is passed over.
  const { appearanceThemeKeys = defaultKeys } = useConfig('appearance_selection_onboarding_themes_list');
  const { themes, loadState } = useAppearanceOptions();
  const hasFailed = loadState.hasFailed || settings.status === 'failed';
  const currentTheme = useAppearanceStore(({ state }) => state.theme);
  const { update, isSaving, setPressedId } = useOptionChoice();

  // Asks again only for what failed. When both did, one press restarts both.
  function retry() {
    if (loadState.hasFailed) loadState.onRetry();
    if (settings.status === 'failed') settings.refetch();
  }

  function choose(theme: string) {
    Haptics.light();
    // Records the pressed theme before the update starts, so that the saving state can be tied to
    // this tile.
    setPressedId(theme);
    void update('theme', theme, { appearanceFeature: 'theme', appearanceAttributePrimary: theme });
  }

  return (
    <StageCarousel
      title={t('onboardingAppearanceSelection:themes')}
      message={hasFailed && <SectionFrame isInline hasFailed onRetry={retry} />}
      data={hasFailed ? [] : themes.filter(({ id }) => appearanceThemeKeys.includes(id))}
      renderItem={({ id, title, imageUrl }) => (
        <StageCarouselItem
          key={id}
          {...size}
          title={title}
          isSelected={id === currentTheme}
          isLoading={isSaving(id)}
          onPress={() => choose(id)}
        >
          {imageUrl && <RemoteImage uri={imageUrl} {...size} fit="cover" />}
        </StageCarouselItem>
      )}
      footer={loadState.isLoading && !hasFailed && defaultKeys.map((key) => <SkeletonLoader key={key} {...size} />)}
    />
  );
}
