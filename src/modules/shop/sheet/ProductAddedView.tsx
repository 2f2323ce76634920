/*
 * Builds the page that follows adding products, in two forms that depend on how many there are. A
 * single product shows its details, its short link and the rows that lead on to collections and
 * posts; several show their images and a count. Both forms offer the checkbox for displaying the
 * products on the shop, which saves by itself through useChoice, and both show a notice if some of
 * the products are hidden.
 */
import { Text, View } from 'react-native';
import { useFlag } from '@/core/flags/useFlag';
import { useTranslation } from '@/i18n/useTranslation';
import { Alert, Icon, MenuListItem, useChoice } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { SelectedContentImages } from '../addFlow/SelectedContentImages';
import { useHasHiddenProducts } from '../amazon/useAreAmazonProductsHidden';
import { CheckBoxListItem } from '../CheckBoxListItem';
import { ProductDetails } from '../products/row/ProductDetails';
import { useProductChanges } from '../products/useProductChanges';
import { useShopProduct } from '../products/useShopProduct';
import { shopIcons } from '../shared/shopIcons';
import type { ShopProduct } from '../shared/ShopProduct';
import { ShortLinkRow } from '../shortLinks/ShortLinkRow';
import { ShopBottomSheetStore } from '../stores/ShopBottomSheetStore';
import { ShopSheetPage } from './ShopSheetPage';

/** Confirms new products, and offers what to do with them next. */
export function ProductAddedView({ products }: { products: ShopProduct[] }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Set only if there is exactly one product. For none or for several the empty array leaves it
  // undefined, which switches off the link and the group rows and brings in the summary.
  const [single] = products.length === 1 ? products : [];
  // One hidden product among several is enough for the notice, which speaks for the whole
  // addition.
  const hasHidden = useHasHiddenProducts(products);
  return (
    <ShopSheetPage
      title={t('Shop:add.product.addModal.title', { count: products.length })}
      hasDivider
      footer={single && <ShortLinkRow target="product" id={single.id} />}
    >
      <View style={[styles.summary, styles.border]}>
        {single ? <ProductDetails product={single} productState="compact" /> : <Summary products={products} />}
      </View>
      <DisplayOnShop products={products} />
      {single && <GroupRows products={products} />}
      {hasHidden && (
        <View style={styles.notice}>
          <Alert
            type="info"
            icon={<Icon name="clock" size={20} color={ThemedColors.iconOnLightBackground} />}
            title={t('Shop:amazonOnboarding.productAddedTitle')}
            message={t('Shop:amazonOnboarding.productAddedDescription')}
          />
        </View>
      )}
    </ShopSheetPage>
  );
}

/**
 * Takes the place of the product details when there isn't exactly one product. The images have a
 * fixed size, and the count takes the remaining width.
 */
function Summary({ products }: { products: ShopProduct[] }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.row}>
      <SelectedContentImages
        content={products.map(({ id, details }) => ({ id, imageUrl: details.image }))}
        widthHeight={80}
      />
      <Text style={styles.count}>{t('Shop:addNewProduct.productsAdded', { count: products.length })}</Text>
    </View>
  );
}

/** The products were added together, so the first one stands for all. */
function DisplayOnShop({ products }: { products: ShopProduct[] }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { setStandalone } = useProductChanges();
  // These are the accountProductId values, which the changes and the product lookup work with. The
  // short link above uses the product's id instead, and the two mustn't be swapped.
  const ids = products.map(({ accountProductId }) => accountProductId);
  // The box starts from the stored state of the first product, or unchecked if that product isn't
  // found or the list is empty. A toggle then applies to all the ids.
  const display = useChoice({
    recordId: ids[0],
    saved: useShopProduct(ids[0] ?? '')?.details.addedStandalone ?? false,
    // Counts as saved only if the result has as many entries as were asked for. With three ids and
    // two entries returned it gives false, so a partial success is reported as a failure.
    save: async (isDisplayed) => (await setStandalone(ids, isDisplayed)).length === ids.length,
    hasOwnQueue: true,
  });
  // A single product is followed by the group rows, so a line separates them. With several
  // products those rows are absent and the line would separate nothing.
  return (
    <View style={[styles.checkBox, ids.length === 1 && styles.border]}>
      <CheckBoxListItem
        icon={<Icon name="shop" size={20} />}
        label={t('Shop:add.product.addModal.displayOnShop')}
        isChecked={display.value}
        onToggle={display.choose}
      />
    </View>
  );
}

/**
 * Rendered for a single product only, yet hands over the whole list, because the screens it opens
 * take products in the plural.
 */
function GroupRows({ products }: { products: ShopProduct[] }) {
  const { t } = useTranslation();
  // The same flag decides whether the add menu offers posts, so the two places agree.
  const hasPosts = useFlag('mobile_store_enabled');
  // Read once per render without subscribing: only the function is needed, and a change of screen
  // shouldn't render these rows again.
  const { navigate } = ShopBottomSheetStore.getState();
  return (
    <>
      <MenuListItem
        leftIcon={<Icon name={shopIcons.collection} size={20} />}
        label={t('Shop:add.product.addModal.addToCollection')}
        rightIcon={<Icon name="chevronRight" size={20} />}
        onPress={() => navigate({ type: 'addToCollection', products })}
      />
      {hasPosts && (
        <MenuListItem
          leftIcon={<Icon name="image" size={20} />}
          label={t('Shop:add.product.addModal.addToPost')}
          rightIcon={<Icon name="chevronRight" size={20} />}
          onPress={() => navigate({ type: 'addToPost', products })}
        />
      )}
    </>
  );
}

const themedStyles = ThemedStyleSheet.create({
  summary: { padding: Spacing.MD },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.L },
  count: { ...ThemedFonts.SubH1, flex: 1 },
  // As high as the rows below.
  checkBox: { paddingVertical: Spacing.XS },
  border: { borderBottomWidth: 1, borderBottomColor: ThemedColors.border },
  notice: { padding: Spacing.MD },
});
