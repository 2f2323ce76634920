/*
 * Shows up to ten recently viewed products in a row, under a title that opens the whole list.
 * useRecentlyViewedProducts starts the loading from storage and keeps the section up to date;
 * while there are no products it renders nothing, not even the title.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { Spacing } from '@/theme/Sizes';
import { CatalogTitleSection } from '../../catalogue/sections/CatalogTitleSection';
import { ProductsRow } from '../../catalogue/sections/ProductsRow';
import { useRecentlyViewedProducts } from './useSearchHistory';

/**
 * The products come newest first, so the cut drops the oldest: of 14, the last four stay out.
 */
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
      <ProductsRow products={products.slice(0, MOST_SHOWN)} />
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: Spacing.SMD, paddingVertical: Spacing.SMD } });
