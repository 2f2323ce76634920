import { View } from 'react-native';
import { externalPage } from '@/core/settings/externalPage';
import { useCloseScreen, useWaiting, WebPage, withLoadingOverlay, type ScreenProps } from '@/modules/common';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useAddToStorefront } from '../../addFlow/useAddToStorefront';
import { ProductSelectorStore } from '../../stores/ProductSelectorStore';
import { commissionDisplay } from '../productMoney';
import { AddToShop } from './AddToShop';

/** The retailer's page of a product. */
export default function PreviewProductView({ route }: ScreenProps<typeof RootRoutes.PreviewProduct>) {
  const { inputProduct: product, inAddFlow = false } = route.params;
  const { details } = product;
  const styles = useThemedStyleSheet(themedStyles);
  const closeScreen = useCloseScreen();
  // Outside an add flow the product's own view is below.
  const { addToStorefront } = useAddToStorefront({ screensToClose: 2 });
  // The overlay keeps the user from going back to that view, which would offer to add the product again.
  const { run: add } = useWaiting(() => withLoadingOverlay(() => addToStorefront(product)));

  function pick() {
    closeScreen();
    ProductSelectorStore.getState().toggleSelectedProduct(product);
  }

  return (
    <View style={styles.screen}>
      <WebPage url={externalPage(details.url ?? '')} />
      <AddToShop commissionText={commissionDisplay(details) ?? '0%'} onPress={inAddFlow ? pick : add} />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({ screen: { flex: 1, backgroundColor: ThemedColors.container } });
