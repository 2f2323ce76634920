/*
 * Shows the suggested questions as a row of chips that scrolls sideways, and passes a pressed one
 * to its parent. The row is an empty placeholder while the prompts load, fades in with them, and
 * is absent if there are none.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { PressableHighlight } from '@/modules/common';
import { holdPresses } from '@/platform/pressHold';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useSuggestedPrompts } from './useSuggestedPrompts';

export function SuggestedPrompts({ onClick }: { onClick: (question: string) => void }) {
  // Only the colours and fonts depend on the theme. The layout is in the plain style sheet below,
  // so a chip combines both.
  const themed = useThemedStyleSheet(themedStyles);
  const { suggestedPrompts, isLoading } = useSuggestedPrompts();

  // The question is handed over first, and then presses are held, so that a second tap doesn't hit
  // a prompt that has just moved under the finger.
  function choose(question: string) {
    onClick(question);
    // Other prompts take the place of these.
    holdPresses();
  }

  // Reserves the row, so that the conversation moves only once.
  if (isLoading) return <View style={styles.row} />;
  // Without prompts the reserved height is given back to the conversation.
  if (suggestedPrompts.length === 0) return null;
  return (
    <Animated.View entering={FadeIn} style={styles.row}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.chips}
      >
        {suggestedPrompts.map((question, index) => (
          <PressableHighlight key={index} onPress={() => choose(question)} style={[styles.chip, themed.border]}>
            <Text style={themed.text}>{question}</Text>
          </PressableHighlight>
        ))}
      </ScrollView>
    </Animated.View>
  );
}

/**
 * The placeholder and the loaded row share this fixed height, so nothing shifts when the prompts
 * arrive.
 */
const styles = StyleSheet.create({
  row: { height: 44 },
  chips: { gap: Spacing.SM, paddingHorizontal: Spacing.MD },
  chip: {
    justifyContent: 'center',
    paddingHorizontal: Spacing.MD,
    borderWidth: 1,
    borderRadius: Spacing.XXL,
    overflow: 'hidden',
  },
});

const themedStyles = ThemedStyleSheet.create({
  border: { borderColor: ThemedColors.buttonSecondaryBorder },
  text: ThemedFonts.P2,
});
