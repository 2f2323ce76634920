import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackButton, QueryScreen, useCloseScreen, type ScreenProps } from '@/modules/common';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useProducts } from '../useProducts';
import { useShopProduct } from '../useShopProduct';
import { ProductControls } from './ProductControls';
import { ProductOverview } from './ProductOverview';
import { useDeletion } from './useDeletion';

export default function ProductDetailsView({ route }: ScreenProps<typeof RootRoutes.ShopProductDetails>) {
  const { accountProductId, displayEditFunctionality = false } = route.params;
  const styles = useThemedStyleSheet(themedStyles);
  const { top } = useSafeAreaInsets();
  const closeScreen = useCloseScreen();
  const { product, askToDelete } = useDeletion(accountProductId, useShopProduct(accountProductId));
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <View style={styles.header}>
        <BackButton isCloseButton onPress={closeScreen} />
        {product && displayEditFunctionality && <ProductControls product={product} onDelete={askToDelete} />}
      </View>
      {product ? <ProductOverview product={product} /> : <UnknownProduct />}
    </View>
  );
}

/** Loads the creator's products, which brings this one into the cache. */
function UnknownProduct() {
  const { load } = useProducts();
  return <QueryScreen load={load} />;
}

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemedColors.container },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 56,
    paddingHorizontal: Spacing.MD,
  },
});
