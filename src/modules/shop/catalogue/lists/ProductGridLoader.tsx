import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import { useProductCardSize } from '../useProductCardSize';

const CARDS = 12;

/** Stands for cards, two to a row. */
export function ProductGridLoader() {
  const size = useProductCardSize();
  return (
    <View style={styles.grid}>
      {Array.from({ length: CARDS }, (_, index) => (
        <SkeletonLoader key={index} {...size} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.MD, padding: Spacing.MD, overflow: 'hidden' },
});
