/*
 * Draws a row of dots, one for each step, with the current one at full opacity and the others at
 * 0.25. Assistive technology gets the row as a single progress bar. `step` counts from 0 but the
 * announced value from 1, so step 0 of 3 is announced as 1 of 3.
 */
import { View } from 'react-native';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors, type ThemedColor } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = { step: number; totalSteps: number; color?: ThemedColor };

/** Shows which of a few steps the user is at. */
export function StepDots({ step, totalSteps, color = ThemedColors.iconDefault }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  // The color comes in as a prop, so it is resolved here and not in the themed styles.
  const backgroundColor = getColor(color, useColorScheme());
  return (
    <View
      accessible
      role="progressbar"
      accessibilityValue={{ min: 1, max: totalSteps, now: step + 1 }}
      style={styles.row}
    >
      {Array.from({ length: totalSteps }, (_, index) => (
        <View key={index} style={[styles.dot, { backgroundColor }, index !== step && styles.inactive]} />
      ))}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: Spacing.SM, paddingVertical: Spacing.XS },
  dot: { width: 8, height: 8, borderRadius: 4 },
  inactive: { opacity: 0.25 },
});
