/*
 * Shows one string at a time and swaps it on an interval. An ever-growing tick drives everything:
 * it picks the item and its colour, and as the element's key it remounts the text, so that the old
 * line plays its exit and the new one its entrance.
 */
import { useEffect, useState } from 'react';
import { View, type StyleProp, type TextStyle } from 'react-native';
import Animated, { FadeInDown, FadeOutUp } from 'react-native-reanimated';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors } from '@/theme/ColorTokens';

type Props = {
  items: readonly string[];
  textStyles?: StyleProp<TextStyle>;
  /** A colour for each item. */
  textColors?: readonly string[];
  /** How long each item is shown, in milliseconds. */
  duration?: number;
  maxFontSizeMultiplier?: number;
};

/** A line of text that loops through `items`. */
export function TextCycler({ items, textStyles, textColors, duration = 3000, maxFontSizeMultiplier }: Props) {
  const defaultColor = getColor(ThemedColors.textPrimary, useColorScheme());
  const [tick, setTick] = useState(0);
  const count = items.length;

  useEffect(() => {
    // Nothing to loop through, so no timer runs and a single item stays still.
    if (count < 2) return;
    const timer = setInterval(() => setTick((last) => last + 1), duration);
    return () => clearInterval(timer);
  }, [duration, count]);

  if (count === 0) return null;
  // With 3 items, tick 4 gives index 1. The remainder also stays in range when `items` gets
  // shorter.
  const index = tick % count;
  const color = textColors ? textColors[index] : defaultColor;
  return (
    <View>
      <Animated.Text
        key={tick}
        numberOfLines={1}
        maxFontSizeMultiplier={maxFontSizeMultiplier}
        entering={FadeInDown}
        exiting={FadeOutUp}
        style={[textStyles, { color }]}
      >
        {items[index]}
      </Animated.Text>
    </View>
  );
}
