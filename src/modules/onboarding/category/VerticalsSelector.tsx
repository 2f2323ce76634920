/*
 * Renders a heading and a wrapping row of chips that act as one radio group. It keeps no selection
 * of its own: the parent passes the selected key, a press reports the pressed key, and the chip
 * changes only when the parent renders again with that key. The same component serves categories
 * and sub-categories.
 */
import { Text, View } from 'react-native';
import Animated, { FadeInRight, LinearTransition, SlideInRight } from 'react-native-reanimated';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { verticalEmojis, type Verticals } from './verticals';

type Props = {
  headerText: string;
  verticalsList: Verticals;
  /** A key, or "" if nothing is chosen. */
  selectedVerticals: string;
  /**
   * Also called when the selected chip is pressed again, so the receiver has to cope with an
   * unchanged key.
   */
  setSelectedVertical: (key: string) => void;
};

/** Chips to choose one category from. */
export function VerticalsSelector({ headerText, verticalsList, selectedVerticals, setSelectedVertical }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <Animated.View entering={FadeInRight.delay(500)} layout={LinearTransition.delay(100)}>
      <Text role="heading" style={styles.header}>
        {headerText}
      </Text>
      <View role="radiogroup" aria-label={headerText} style={styles.chips}>
        {Object.entries(verticalsList).map(([key, label], index) => {
          const isSelected = key === selectedVerticals;
          // Only category keys have an emoji. A sub-category key finds none and shows its label
          // alone.
          const emoji = verticalEmojis[key];
          // The chips slide in one after another: the first at once, the fourth after 3 * 50 = 150
          // ms. The `aria-label` leaves the emoji out of the accessible name.
          return (
            <Animated.View key={key} entering={SlideInRight.delay(index * 50)}>
              <Pressable
                role="radio"
                aria-checked={isSelected}
                aria-label={label}
                onPress={() => setSelectedVertical(key)}
                style={({ pressed }) => [styles.chip, isSelected && styles.selectedChip, pressed && styles.pressedChip]}
              >
                <Text style={[styles.label, isSelected && styles.selectedLabel]}>
                  {emoji ? `${emoji} ${label}` : label}
                </Text>
              </Pressable>
            </Animated.View>
          );
        })}
      </View>
    </Animated.View>
  );
}

/**
 * `lineHeight` follows the font spread so that it wins over a value in it. `minHeight` lets a chip
 * grow with its text.
 */
const themedStyles = ThemedStyleSheet.create({
  header: { ...ThemedFonts.SubH0, lineHeight: 30, marginBottom: Spacing.MD },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.SM },
  chip: {
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: Spacing.MD,
    borderWidth: 1,
    borderColor: ThemedColors.selectionDefaultBorder,
    borderRadius: BorderRadiuses.XXL,
  },
  selectedChip: {
    borderColor: ThemedColors.selectionSelectedFill,
    backgroundColor: ThemedColors.selectionSelectedFill,
  },
  pressedChip: { opacity: 0.7 },
  label: { ...ThemedFonts.SubH2, lineHeight: 20 },
  selectedLabel: { color: ThemedColors.textOnBackground },
});
