/*
 * Draws a grey square and three bars of decreasing width where a product row will be, and fades
 * out over half a second when it is removed.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { FadeOut } from 'react-native-reanimated';
import { SkeletonLoader } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import { productRowStates } from './productRowStates';

/**
 * Read from the `add` state, so the square follows that row's picture size, now 132.
 */
const { pictureSize } = productRowStates.add;

/** Stands for a product row while it loads. */
export const ProductDetailsLoader = () => (
  <Animated.View exiting={FadeOut.duration(500)} style={styles.row}>
    <SkeletonLoader width={pictureSize} height={pictureSize} />
    <View style={styles.bars}>
      <SkeletonLoader width="100%" height={20} />
      <SkeletonLoader width="50%" height={20} />
      <SkeletonLoader width="25%" height={20} />
    </View>
  </Animated.View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.SMD },
  bars: { flex: 1, gap: Spacing.XS },
});
