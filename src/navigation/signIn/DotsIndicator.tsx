/*
 * Shows one dot per slide and highlights the current one. With a length of 4 and an index of 1,
 * the opacities are 0.3, 1, 0.3 and 0.3.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { ColorTokens } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';

/** Hidden from screen readers, which read the slides' titles instead. */
export const DotsIndicator = ({ length, index }: { length: number; index: number }) => (
  <View style={styles.row} aria-hidden>
    {Array.from({ length }, (_, dot) => (
      <Animated.View key={dot} style={[styles.dot, fade, { opacity: dot === index ? 1 : 0.3 }]} />
    ))}
  </View>
);

/**
 * A Reanimated CSS transition: when a render changes a dot's opacity, the change takes 300 ms.
 */
const fade = { transitionProperty: 'opacity', transitionDuration: 300 } as const;

/**
 * The dots use the light token in both colour schemes.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'center', paddingTop: Spacing.MD, paddingBottom: Spacing.L },
  dot: {
    width: 8,
    height: 8,
    marginHorizontal: 12,
    borderRadius: BorderRadiuses.SM,
    backgroundColor: ColorTokens.container.light,
  },
});
