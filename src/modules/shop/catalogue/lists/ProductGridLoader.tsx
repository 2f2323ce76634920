/*
 * Fills the space of the grid with placeholders, each sized by the hook for product cards.
 */
import { View } from 'react-native';
import { SkeletonLoader } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useProductCardSize } from '../useProductCardSize';

/**
 * Twelve cards make six rows of two. The grid hides what overflows, so the number only has to be
 * large enough to fill the screen.
 */
const CARDS = 12;

/** Stands for cards, two to a row. */
export function ProductGridLoader() {
  const styles = useThemedStyleSheet(themedStyles);
  const size = useProductCardSize();
  return (
    <View style={styles.grid}>
      {Array.from({ length: CARDS }, (_, index) => (
        <SkeletonLoader key={index} {...size} containerStyles={styles.card} />
      ))}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  grid: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.MD, padding: Spacing.MD, overflow: 'hidden' },
  card: { borderRadius: BorderRadiuses.SSM, backgroundColor: ThemedColors.skeletonLoaderOnBackground },
});
