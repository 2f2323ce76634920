/*
 * Lays out the appearance choice: a live preview of the page above, a panel with pictures and
 * themes below. Both selectors save by themselves, so the continue button has nothing to submit
 * and only reports the press. Skipping hands the caller a function that puts the defaults back,
 * and the caller decides whether to use it. Picture state lives in this view and not in the
 * selector, because restoring the defaults must go through the same state as the tiles.
 */
import { StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n/useTranslation';
import { getThemeBackgroundColour } from '@/modules/appearance/shared/getThemeBackgroundColour';
import { useAppearance } from '@/modules/appearance/shared/useAppearance';
import { useAppearanceSettings } from '@/modules/appearance/shared/useAppearanceSettings';
import { useAppearanceStore } from '@/modules/appearance/shared/useAppearanceStore';
import { Button, Haptics, ScreenFrame } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { StatusBar } from '@/theme/StatusBar';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { OnboardingBackdrop } from './OnboardingBackdrop';
import { OnboardingProfilePreview } from './OnboardingProfilePreview';
import { ProfileImageSelector } from './ProfileImageSelector';
import { SkipButton } from './SkipButton';
import { defaultTheme, ThemeSelector } from './ThemeSelector';
import { initials, useProfileImages } from './useProfileImages';

type Props = {
  /** `restoreDefaults` undoes what was chosen, and needn't be waited for. */
  onSkip: (restoreDefaults: () => void) => void;
  /**
   * Called at once on the press, even while a choice is still being saved.
   */
  onContinue: () => void;
};

/** A first picture and theme, shown on the live page. Each choice is saved at once. */
export function OnboardingAppearanceSelectionView({ onSkip, onContinue }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const settings = useAppearanceSettings();
  // Follows the theme in the store, so the tint over the backdrop changes with the chosen theme.
  const backgroundColor = useAppearanceStore(({ state }) => getThemeBackgroundColour(state.theme));
  const { update } = useAppearance();
  const images = useProfileImages();

  // Starts both saves side by side and returns without waiting for either.
  function restoreDefaults() {
    // Goes through the hook's own choose, which makes the initials the latest choice. A picture
    // still being uploaded or copied is then not saved over them. The initials have no url, so the
    // stored picture is cleared.
    void images.choose(initials);
    // Names the theme twice: as the value to save and as the attribute that goes with the update.
    void update('theme', defaultTheme, { appearanceFeature: 'theme', appearanceAttributePrimary: defaultTheme });
  }

  return (
    <View style={staticStyles.fill}>
      <StatusBar barStyle="dark-content" />
      <OnboardingBackdrop />
      <View style={[StyleSheet.absoluteFill, { backgroundColor }]} />
      <SafeAreaView edges={['top', 'left', 'right']} style={staticStyles.fill}>
        <View style={staticStyles.fill}>
          <SkipButton
            onSkipPressed={() => {
              Haptics.light();
              // Hands over the function uncalled. A caller that ignores it, such as one that only
              // closes the screen, leaves the page as it is.
              onSkip(restoreDefaults);
            }}
          />
          <OnboardingProfilePreview />
        </View>
        <View style={styles.panel}>
          <ScreenFrame
            hasFooterDivider
            contentContainerStyle={staticStyles.choices}
            footer={
              <Button
                fullWidth
                testID="continue-button"
                title={t('onboardingAppearanceSelection:continue')}
                onPress={() => {
                  Haptics.light();
                  onContinue();
                }}
              />
            }
          >
            <Text role="heading" style={styles.title}>
              {t('onboardingAppearanceSelection:chooseAppearance')}
            </Text>
            <ProfileImageSelector {...images} />
            <ThemeSelector settings={settings} />
          </ScreenFrame>
        </View>
      </SafeAreaView>
    </View>
  );
}

/**
 * These styles hold no theme colours, so they can stay outside the themed sheet.
 */
const staticStyles = StyleSheet.create({
  fill: { flex: 1 },
  choices: { gap: Spacing.MD, paddingVertical: Spacing.MD },
});

/**
 * The preview and the panel both have flex 1 and so share the height evenly. Hidden overflow keeps
 * the panel's scrolling content inside its rounded top corners.
 */
const themedStyles = ThemedStyleSheet.create({
  panel: {
    flex: 1,
    overflow: 'hidden',
    borderTopWidth: 1,
    borderColor: ThemedColors.border,
    borderTopLeftRadius: BorderRadiuses.ML,
    borderTopRightRadius: BorderRadiuses.ML,
    backgroundColor: ThemedColors.container,
  },
  title: { ...ThemedFonts.H1, lineHeight: 26, paddingHorizontal: Spacing.MD },
});
