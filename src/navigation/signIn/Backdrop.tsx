import { StyleSheet } from 'react-native';
import Animated, { interpolateColor, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { welcomeSlidesData } from './welcomeSlidesData';

const colors = welcomeSlidesData.map(({ backgroundColor }) => backgroundColor);

/** The whole screen's colour, which goes over from one slide's to the next. */
export function Backdrop({ scrollX, width }: { scrollX: SharedValue<number>; width: number }) {
  const places = colors.map((_, index) => index * width);
  const color = useAnimatedStyle(() => ({ backgroundColor: interpolateColor(scrollX.value, places, colors) }));
  return <Animated.View style={[StyleSheet.absoluteFill, color]} />;
}
