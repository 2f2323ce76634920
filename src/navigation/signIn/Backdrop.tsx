/*
 * Paints a full-size layer behind the welcome slides, in a colour derived from the scroll
 * position.
 */
import { StyleSheet } from 'react-native';
import Animated, { interpolateColor, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { welcomeSlidesData } from './welcomeSlidesData';

const colors = welcomeSlidesData.map(({ backgroundColor }) => backgroundColor);

/** The screen's background, interpolated between the slides' colours while scrolling. */
export function Backdrop({ scrollX, width }: { scrollX: SharedValue<number>; width: number }) {
  // Slide n rests at n * width. With a width of 400, a scroll of 200 gives the colour halfway
  // between the first two slides.
  const offsets = colors.map((_, index) => index * width);
  const color = useAnimatedStyle(() => ({ backgroundColor: interpolateColor(scrollX.value, offsets, colors) }));
  return <Animated.View style={[StyleSheet.absoluteFill, color]} />;
}
