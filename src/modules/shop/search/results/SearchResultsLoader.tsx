import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/modules/common';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { useProductCardSize } from '../../catalogue/useProductCardSize';
import { FILTER_BUTTON_HEIGHT } from '../filters/FilterButton';

const filters = ['retailers', 'price'];
const cards = Array.from({ length: 12 }, (_, index) => index);

/** Stands for the filters and the cards. */
export function SearchResultsLoader() {
  const size = useProductCardSize();
  return (
    <View style={styles.loader}>
      <View style={styles.filters}>
        {filters.map((name) => (
          <SkeletonLoader key={name} width={110} height={FILTER_BUTTON_HEIGHT} containerStyles={styles.filter} />
        ))}
      </View>
      <View style={styles.cards}>
        {cards.map((card) => (
          <SkeletonLoader key={card} {...size} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  loader: { flex: 1, paddingHorizontal: Spacing.MD, overflow: 'hidden' },
  filters: { flexDirection: 'row', gap: Spacing.SM, paddingVertical: Spacing.SMD },
  filter: { borderRadius: BorderRadiuses.XL },
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.MD },
});
