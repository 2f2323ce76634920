/*
 * A horizontal row of two buttons that show the state of the shared filters and open the screens
 * that edit them. It subscribes to the store, so the labels follow changes made on those screens.
 * A button is active once its filter restricts something: at least one chosen vendor, or a price
 * range that describePrices puts into words.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { Spacing } from '@/theme/Sizes';
import { useShopSearchFilterStore } from '../ShopSearchFilterStore';
import { FilterButton } from './FilterButton';
import { describePrices } from './priceRange';

/** The filters of the search results. */
export function FilteringAndSorting() {
  const { t } = useTranslation();
  const filters = useShopSearchFilterStore((state) => state.filters);
  const retailers = t('Shop:shopSearchScreen.retailers');
  const retailerCount = filters.vendors.length;
  // Stored prices are in cents, with 0 for an open end: 10000 and 0 give '$100+', while 0 and 0
  // give undefined and the button falls back to its plain name.
  const prices = describePrices(filters);
  return (
    <ScrollView
      horizontal
      alwaysBounceHorizontal={false}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.row}
      contentContainerStyle={styles.buttons}
    >
      <FilterButton
        label={retailerCount > 0 ? `${retailers} (${retailerCount})` : retailers}
        isActive={retailerCount > 0}
        onPress={() => navigateTo(RootRoutes.ShopFilterByRetailer)}
      />
      <FilterButton
        label={prices ?? t('Shop:shopSearchScreen.price')}
        isActive={prices !== undefined}
        onPress={() => navigateTo(RootRoutes.ShopFilterByPrice)}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  buttons: { gap: Spacing.SM, paddingVertical: Spacing.SM, paddingHorizontal: Spacing.MD },
});
