/*
 * Shows a product before it is added, and either adds it to the storefront or, inside an add flow,
 * just picks it for that flow. The screen finds the product by its id, with edits from
 * ShopProductStore taking precedence over the cache, and hands it to an inner component that lays
 * out the image, texts and footer. Outside an add flow the screen removes the edits when it
 * closes; inside one it leaves them in the store.
 */
import { useEffect } from 'react';
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import {
  HeaderTextButton,
  ModalScreen,
  NotFound,
  ScreenFrame,
  useCloseScreen,
  type ScreenProps,
} from '@/modules/common';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useAddToStorefront } from '../../addFlow/useAddToStorefront';
import type { ShopProduct } from '../../shared/ShopProduct';
import { ProductSelectorStore } from '../../stores/ProductSelectorStore';
import { ShopProductStore } from '../../stores/ShopProductStore';
import { openProductEditor } from '../openProductEditor';
import { ProductImage } from '../row/ProductImage';
import { ProductPrice } from '../row/ProductPrice';
import { useShopProduct } from '../useShopProduct';
import { AddToShopWithPreview } from './AddToShopWithPreview';

/** A product of the catalogue before it is added. */
export default function ViewCatalogProductView({ route }: ScreenProps<typeof RootRoutes.ViewCatalogProduct>) {
  const { productId, inAddFlow = false } = route.params;
  const { t } = useTranslation();
  // Undefined when neither the store nor the cache has the product, which leads to the not-found
  // message below.
  const product = useShopProduct(productId);
  // While adding is set, the edit button is hidden and both footer buttons are locked.
  const { adding, addToStorefront } = useAddToStorefront();

  // The cleanup runs on unmount and also when productId changes, and then removes the product that
  // was shown before, not the new one.
  useEffect(() => {
    if (inAddFlow) return;
    // The next add flow must not find the edits that were made here.
    return () => ShopProductStore.getState().removeProduct(productId);
  }, [inAddFlow, productId]);

  return (
    <ModalScreen
      title="Shop:collection.addContent.product"
      closeButtonType="close"
      // Edits of a product that has been sent would be lost.
      rightElement={
        product && !adding && <HeaderTextButton text={t('Global:edit')} onPress={() => openProductEditor(product)} />
      }
    >
      {product ? (
        <Product
          product={product}
          inAddFlow={inAddFlow}
          isAdding={Boolean(adding)}
          onAdd={() => void addToStorefront(product)}
        />
      ) : (
        <NotFound title={t('Shop:product.notFound')} />
      )}
    </ModalScreen>
  );
}

type Props = {
  product: ShopProduct;
  /**
   * Chooses between pick and onAdd, and is handed on to the preview so that its button makes the
   * same choice.
   */
  inAddFlow: boolean;
  isAdding: boolean;
  /** Outside an add flow. */
  onAdd: () => void;
};

function Product({ product, inAddFlow, isAdding, onAdd }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const closeScreen = useCloseScreen();
  // An empty title or vendor gets no Text at all, since even an empty one would add a gap to the
  // column.
  const { title, vendor, price, salePrice, currency } = product.details;

  // The selection is toggled, so a press for a product that was picked earlier, for example on its
  // preview page, takes it out again. The screen closes in both cases.
  function pick() {
    ProductSelectorStore.getState().toggleSelectedProduct(product);
    closeScreen();
  }

  // The preview receives the product object rather than its id, and so works with the edits made
  // up to the press.
  return (
    <ScreenFrame
      contentContainerStyle={styles.content}
      hasFooterDivider
      footer={
        <AddToShopWithPreview
          isLoading={isAdding}
          onPreviewPress={() =>
            navigateTo(RootRoutes.PreviewProduct, { inputProduct: product, inAddFlow, analyticsValues: { product } })
          }
          onPress={inAddFlow ? pick : onAdd}
        />
      }
    >
      <ProductImage product={product} productState="large" displayCommissionBadge />
      <View style={styles.texts}>
        {title !== '' && (
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
        )}
        {vendor !== '' && <Text style={styles.vendor}>{vendor}</Text>}
        <ProductPrice {...{ price, salePrice, currency }} />
      </View>
    </ScreenFrame>
  );
}

const themedStyles = ThemedStyleSheet.create({
  content: { gap: Spacing.MD, padding: Spacing.MD },
  texts: { gap: Spacing.SM },
  title: ThemedFonts.LinkBlockTitle2,
  vendor: { ...ThemedFonts.P2, color: ThemedColors.textSecondary },
});
