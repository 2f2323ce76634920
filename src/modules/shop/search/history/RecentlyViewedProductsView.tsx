import { useState } from 'react';
import { View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ProductGrid } from '../../catalogue/lists/ProductGrid';
import { ShopSearchHistoryStore } from '../ShopSearchHistoryStore';
import { NoSearchHistory } from './NoSearchHistory';
import { useClearAllButton } from './useClearAllButton';
import { useRecentlyViewedProducts } from './useSearchHistory';

const { resetRecentlyViewedProducts } = ShopSearchHistoryStore.getState();

/** All products that the user has opened or picked in the catalogue. */
export default function RecentlyViewedProductsView() {
  const styles = useThemedStyleSheet(themedStyles);
  const newestFirst = useRecentlyViewedProducts();
  // A product becomes the newest by being opened here. In that order the list would lose the user's place.
  const [products, setProducts] = useState(newestFirst);
  if (products.length !== newestFirst.length) setProducts(newestFirst);
  useClearAllButton(products.length > 0, resetRecentlyViewedProducts);
  return (
    <View style={styles.screen}>{products.length > 0 ? <ProductGrid products={products} /> : <NoSearchHistory />}</View>
  );
}

const themedStyles = ThemedStyleSheet.create({ screen: { flex: 1, backgroundColor: ThemedColors.container } });
