/*
 * A skeleton in the layout of the loaded results: two filter pills above the grid's own loader.
 * The pills share FilterButton's height constant.
 */
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/modules/common';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ProductGridLoader } from '../../catalogue/lists/ProductGridLoader';
import { FILTER_BUTTON_HEIGHT } from '../filters/FilterButton';

/** Stands for the filters and the cards. */
export const SearchResultsLoader = () => (
  <View style={styles.loader}>
    <View style={styles.filters}>
      <SkeletonLoader width={110} height={FILTER_BUTTON_HEIGHT} containerStyles={styles.filter} />
      <SkeletonLoader width={110} height={FILTER_BUTTON_HEIGHT} containerStyles={styles.filter} />
    </View>
    <ProductGridLoader />
  </View>
);

/**
 * The filters style repeats the gap and padding of FilteringAndSorting, so that the content
 * doesn't shift when the real buttons arrive. A change there belongs here too.
 */
const styles = StyleSheet.create({
  loader: { flex: 1 },
  filters: { flexDirection: 'row', gap: Spacing.SM, paddingVertical: Spacing.SM, paddingHorizontal: Spacing.MD },
  filter: { borderRadius: BorderRadiuses.XL },
});
