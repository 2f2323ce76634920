/*
 * Shows the matched product with a footer whose buttons depend on whether the creator already has
 * it. The creator's products are searched for the same catalogue id: a hit gives one button that
 * opens the details, a miss gives two that add either the catalogue's record or the plain product
 * of the URL. The picked products, read from the selector store, decide how the details open and
 * how the footer is spaced.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { ScrollView, Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, Icon, ScreenFooter } from '@/modules/common';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { keyboardDismissMode } from '@/platform/keyboard';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { commissionDisplay } from '../../products/productMoney';
import { ProductImage } from '../../products/row/ProductImage';
import { ProductPrice } from '../../products/row/ProductPrice';
import { useProducts } from '../../products/useProducts';
import type { ShopProduct } from '../../shared/ShopProduct';
import { useProductSelectorStore } from '../../stores/ProductSelectorStore';
import { useAddToStorefront } from '../useAddToStorefront';

type Props = {
  exactProduct: ShopProduct;
  /** The same product without the catalogue's commission. */
  customProduct: ShopProduct | undefined;
};

/** The catalogue's own record of the product at a URL. It goes to the storefront at once, whatever the add flow. */
export function ExactProductMatch({ exactProduct, customProduct }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const navigation = useNavigation();
  const { products, load } = useProducts();
  // Closing the screen would discard what has been picked.
  const hasPicked = useProductSelectorStore(({ selectedProducts }) => selectedProducts.length > 0);
  // `adding` is the product being added, so it tells which button was pressed as well as that one
  // was.
  const { adding, addToStorefront } = useAddToStorefront();
  const { title, vendor, price, salePrice, currency } = exactProduct.details;
  // When this is empty, the button falls back to a label without a rate; with `6%` it reads "Add
  // to Shop at 6%".
  const commissionText = commissionDisplay(exactProduct.details);
  // The first test skips products without a catalogue id. Without it, two missing ids would count
  // as equal and an unrelated product would pass for this one. The result is the id to open, or
  // undefined when the product is still to be added.
  const accountProductId = products?.find(
    ({ catalogInstanceId }) => catalogInstanceId && catalogInstanceId === exactProduct.catalogInstanceId,
  )?.accountProductId;
  // Until the creator's products have loaded, this could be one of them.
  const isDisabled = Boolean(adding) || load.isLoading;

  // With something picked, the details go on top and this screen stays beneath them, ready to
  // return to. With nothing picked they take its place, so going back skips it.
  function openDetails(id: string) {
    const open = hasPicked ? StackActions.push : StackActions.replace;
    const params = { accountProductId: id, displayEditFunctionality: true, analyticsValues: { accountProductId: id } };
    navigation.dispatch(open(RootRoutes.ShopProductDetails, params));
  }

  // The spinner compares object identity, so the button must pass on the same object it compares
  // with. For the second button, `Boolean(adding)` comes first because `customProduct` may be
  // undefined, and an undefined `adding` would then equal it and show a spinner while idle. That
  // button is disabled without a custom product, and its handler checks again, which also narrows
  // the type.
  return (
    <View style={styles.area}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={keyboardDismissMode}
        contentContainerStyle={styles.content}
      >
        <Text role="heading" style={styles.heading}>
          {t('Shop:add.product.productFound')}
        </Text>
        <ProductImage
          product={exactProduct}
          productState="large"
          displayCommissionBadge
          isAlreadyAdded={Boolean(accountProductId)}
        />
        <View style={styles.texts}>
          {vendor !== '' && <Text style={styles.vendor}>{vendor}</Text>}
          <Text style={styles.title}>{title}</Text>
          <ProductPrice {...{ price, salePrice, currency }} />
        </View>
      </ScrollView>
      <ScreenFooter style={[styles.buttons, hasPicked && styles.aboveFooter]}>
        {accountProductId ? (
          <Button
            fullWidth
            title={t('Shop:add.product.viewButton')}
            Icon={ViewIcon}
            onPress={() => openDetails(accountProductId)}
          />
        ) : (
          <>
            <Button
              fullWidth
              title={
                commissionText
                  ? t('Shop:add.product.addToShopAt', { commissionText })
                  : t('Shop:add.product.preview.addToShopButton')
              }
              isLoading={adding === exactProduct}
              disabled={isDisabled}
              onPress={() => void addToStorefront(exactProduct)}
            />
            <Button
              type="outline"
              fullWidth
              title={t('Shop:add.product.useYourUrl')}
              isLoading={Boolean(adding) && adding === customProduct}
              disabled={isDisabled || !customProduct}
              onPress={() => customProduct && void addToStorefront(customProduct)}
            />
          </>
        )}
      </ScreenFooter>
    </View>
  );
}

/**
 * Defined outside the component so that its identity is stable; created during a render, it would
 * be a new component type each time and remount.
 */
const ViewIcon = () => <Icon name="eye" size={18} color={ThemedColors.textOnLightContainer} />;

const themedStyles = ThemedStyleSheet.create({
  area: { flex: 1 },
  content: { gap: Spacing.MD, padding: Spacing.MD },
  heading: { ...ThemedFonts.SubH1, textAlign: 'center' },
  texts: { gap: Spacing.XS },
  vendor: { ...ThemedFonts.P2, color: ThemedColors.textSecondary },
  title: ThemedFonts.SubH1,
  buttons: { gap: Spacing.SM },
  // What has been picked is listed below, in the safe area.
  aboveFooter: { paddingBottom: Spacing.MD },
});
