/*
 * Draws a radio button for each gradient direction and saves the one that is pressed. The checked
 * option comes from the store, but an id that is still being saved takes its place. A press first
 * reports the id to `useOptionChoice`, then starts the update of `backgroundGradient`; the store
 * brings the outcome back.
 */
import { StyleSheet, Text, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useTranslation } from '@/i18n/useTranslation';
import { LinearGradient } from '@/modules/common';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { gradients } from '../../shared/gradients';
import { useAppearanceStore } from '../../shared/useAppearanceStore';
import { useOptionChoice } from '../../shared/useOptionChoice';

/**
 * Each value is both what gets saved and the key of its colours in `gradients`. `as const` keeps
 * the values and labels as literals, which the lookup and the typed text keys need.
 */
const directions = [
  { value: 'colorup', label: 'Appearance:backgroundSection.gradient.up', testID: 'BackgroundGradientSelector--UP' },
  {
    value: 'colordown',
    label: 'Appearance:backgroundSection.gradient.down',
    testID: 'BackgroundGradientSelector--DOWN',
  },
] as const;

/** Whether the background's gradient gets lighter towards its top or its bottom. */
export function BackgroundGradientSelector() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const stored = useAppearanceStore(({ state }) => state.backgroundGradient);
  const { update, savingId, setPressedId } = useOptionChoice();
  // With 'colorup' stored and 'colordown' being saved, 'colordown' is checked. Once nothing is
  // being saved, the stored value decides again, so a failed save falls back to 'colorup'.
  const shown = savingId ?? stored;
  const title = t('Profile:backgroundStage.backgroundGradient');

  function choose(direction: string) {
    setPressedId(direction);
    // Nothing waits for the result: unlike the choice of a background style, a direction has no
    // further event to track after its save.
    void update('backgroundGradient', direction, {
      appearanceFeature: 'background',
      appearanceAttributePrimary: 'background_direction',
      appearanceAttributeSecondary: direction,
    });
  }

  return (
    <Animated.View entering={FadeIn} style={staticStyles.section}>
      <Text style={styles.title}>{title}</Text>
      <View role="radiogroup" aria-label={title} style={staticStyles.row}>
        {directions.map(({ value, label, testID }) => {
          // A stored value that is neither direction leaves both options unchecked.
          const isChecked = value === shown;
          return (
            <Pressable
              key={value}
              testID={testID}
              role="radio"
              aria-checked={isChecked}
              onPress={() => choose(value)}
              style={staticStyles.option}
            >
              <View style={[staticStyles.ring, isChecked && styles.checkedRing]}>
                <LinearGradient colors={gradients[value]} style={staticStyles.swatch} />
              </View>
              <Text style={styles.label}>{t(label)}</Text>
            </Pressable>
          );
        })}
      </View>
    </Animated.View>
  );
}

/**
 * The ring has its border in both states, transparent until it is checked, so that checking an
 * option doesn't move its neighbours. The minimum height keeps the option tall enough to touch,
 * however small its swatch and label are.
 */
const staticStyles = StyleSheet.create({
  section: { gap: Spacing.XS, paddingHorizontal: Spacing.MD },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacing.MD },
  option: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SM, minHeight: 44 },
  ring: { padding: 2, borderWidth: 1.5, borderColor: 'transparent', borderRadius: BorderRadiuses.LG },
  swatch: { width: Spacing.LG, height: Spacing.LG, borderRadius: BorderRadiuses.LG },
});

/**
 * The checked ring changes nothing but the colour, since the width of the border is in the static
 * styles.
 */
const themedStyles = ThemedStyleSheet.create({
  title: ThemedFonts.SubH2,
  checkedRing: { borderColor: ThemedColors.selectionSelectedBorder },
  label: ThemedFonts.P2,
});
