import { FlatList, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { Spacing } from '@/theme/Sizes';
import { CatalogTitleSection } from '../../catalogue/sections/CatalogTitleSection';
import { ProductListItem } from '../../catalogue/sections/ProductListItem';
import { useRecentlyViewedProducts } from './useSearchHistory';

const MOST_SHOWN = 10;

export function RecentlyViewed() {
  const { t } = useTranslation();
  const products = useRecentlyViewedProducts();
  if (products.length === 0) return null;
  return (
    <View style={styles.section}>
      <CatalogTitleSection
        title={t('Shop:shopSearchScreen.recentlyViewed')}
        onPress={() => navigateTo(RootRoutes.ShopRecentlyViewedProductsScreen)}
      />
      <FlatList
        horizontal
        data={products.slice(0, MOST_SHOWN)}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <ProductListItem product={item} />}
        initialNumToRender={3}
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.products}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: Spacing.SMD, paddingVertical: Spacing.SMD },
  products: { gap: Spacing.SM, paddingHorizontal: Spacing.MD },
});
