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
  /** Milliseconds that each item stays. */
  duration?: number;
};

/** One line of text that goes through several words, over and over. */
export function TextCycler({ items, textStyles, textColors, duration = 3000 }: Props) {
  const plainColor = getColor(ThemedColors.textPrimary, useColorScheme());
  const [turn, setTurn] = useState(0);
  const count = items.length;

  useEffect(() => {
    if (count < 2) return;
    const timer = setInterval(() => setTurn((last) => last + 1), duration);
    return () => clearInterval(timer);
  }, [duration, count]);

  if (count === 0) return null;
  const index = turn % count;
  const color = textColors ? textColors[index] : plainColor;
  return (
    <View>
      <Animated.Text
        key={turn}
        numberOfLines={1}
        entering={FadeInDown}
        exiting={FadeOutUp}
        style={[textStyles, { color }]}
      >
        {items[index]}
      </Animated.Text>
    </View>
  );
}
