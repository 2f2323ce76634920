/*
 * Shows one product by its id, taken from the route. When useShopProduct finds it, the overview
 * appears; otherwise UnknownProduct loads the creator's products, and the overview takes over once
 * the product turns up. The header stays outside both, so the screen can be closed while loading,
 * after a failure and when the product is gone.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n/useTranslation';
import { BackButton, NotFound, QueryScreen, useCloseScreen, type ScreenProps } from '@/modules/common';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useProducts } from '../useProducts';
import { useShopProduct } from '../useShopProduct';
import { ProductControls } from './ProductControls';
import { ProductOverview } from './ProductOverview';

export default function ProductDetailsView({ route }: ScreenProps<typeof RootRoutes.ShopProductDetails>) {
  // Without the flag the controls stay hidden, so a caller has to ask for editing explicitly.
  const { accountProductId, displayEditFunctionality = false } = route.params;
  const styles = useThemedStyleSheet(themedStyles);
  const { top } = useSafeAreaInsets();
  const closeScreen = useCloseScreen();
  const product = useShopProduct(accountProductId);
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <View style={styles.header}>
        <BackButton isCloseButton onPress={closeScreen} />
        {product && displayEditFunctionality && <ProductControls product={product} />}
      </View>
      {product ? <ProductOverview product={product} /> : <UnknownProduct id={accountProductId} />}
    </View>
  );
}

/** Loads the creator's products, which brings this one into the cache unless it has been deleted elsewhere. */
function UnknownProduct({ id }: { id: string }) {
  const { t } = useTranslation();
  const { products, load } = useProducts();
  // Stays undefined until the products have loaded, so the message can't appear too early. An
  // empty list gives true, since every holds for no elements: a creator without products sees the
  // message as well.
  const isGone = products?.every((product) => product.id !== id);
  return <QueryScreen load={load}>{isGone && <NotFound title={t('Shop:product.notFound')} />}</QueryScreen>;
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
