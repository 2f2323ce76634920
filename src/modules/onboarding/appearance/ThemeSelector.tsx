import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { FeatureFlagDefaults } from '@/core/flags/FeatureFlagDefaults';
import { useConfig } from '@/core/flags/useConfig';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppearance } from '@/modules/appearance/shared/useAppearance';
import { useAppearanceOptions } from '@/modules/appearance/shared/useAppearanceOptions';
import type { useAppearanceSettings } from '@/modules/appearance/shared/useAppearanceSettings';
import { useAppearanceStore } from '@/modules/appearance/shared/useAppearanceStore';
import { SectionFrame, SkeletonLoader } from '@/modules/common';
import { RemoteImage } from '@/platform/RemoteImage';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ChoiceTile } from './ChoiceTile';

const shape = { width: 128, height: 191, borderRadius: BorderRadiuses.MD };
const { appearanceThemeKeys: defaultKeys } = FeatureFlagDefaults.configs.appearance_selection_onboarding_themes_list;

/** What a new page looks like. */
export const defaultTheme = 'lake-white';

type Props = { settings: ReturnType<typeof useAppearanceSettings> };

export function ThemeSelector({ settings }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { appearanceThemeKeys = defaultKeys } = useConfig('appearance_selection_onboarding_themes_list');
  const options = useAppearanceOptions();
  const hasFailed = options.hasFailed || settings.status === 'failed';
  const currentTheme = useAppearanceStore(({ state }) => state.theme);
  const { update, loading: isSaving } = useAppearance();
  const [pressedTheme, setPressedTheme] = useState('');

  function retry() {
    if (options.hasFailed) options.refetch();
    if (settings.status === 'failed') settings.refetch();
  }

  function choose(theme: string) {
    setPressedTheme(theme);
    void update('theme', theme, { appearanceFeature: 'theme', appearanceAttributePrimary: theme });
  }

  const title = t('onboardingAppearanceSelection:themes');
  return (
    <View style={styles.section}>
      <Text style={styles.title}>{title}</Text>
      <View style={hasFailed && styles.failure}>
        <SectionFrame isInline hasFailed={hasFailed} onRetry={retry}>
          <ScrollView
            horizontal
            role="radiogroup"
            aria-label={title}
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.row}
          >
            {options.isLoading && defaultKeys.map((key) => <SkeletonLoader key={key} {...shape} />)}
            {options.themes
              .filter(({ id }) => appearanceThemeKeys.includes(id))
              .map(({ id, title: name, imageUrl }) => (
                <View key={id} style={styles.theme}>
                  <ChoiceTile
                    {...shape}
                    label={name}
                    isSelected={id === currentTheme}
                    isSaving={isSaving && id === pressedTheme}
                    onPress={() => choose(id)}
                  >
                    {imageUrl ? (
                      <RemoteImage uri={imageUrl} width={shape.width} height={shape.height} fit="cover" />
                    ) : null}
                  </ChoiceTile>
                  <Text numberOfLines={2} adjustsFontSizeToFit minimumFontScale={0.6} aria-hidden style={styles.name}>
                    {name}
                  </Text>
                </View>
              ))}
          </ScrollView>
        </SectionFrame>
      </View>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  section: { gap: Spacing.SM },
  title: { ...ThemedFonts.SubH2, paddingHorizontal: Spacing.MD },
  failure: { paddingHorizontal: Spacing.MD },
  row: { gap: Spacing.SMD, paddingHorizontal: Spacing.MD, paddingVertical: Spacing.XS },
  theme: { width: shape.width, gap: Spacing.SM },
  name: { ...ThemedFonts.FieldLabel, lineHeight: 16, textAlign: 'center' },
});
