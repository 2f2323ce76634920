/*
 * Draws a product card that works in two ways. With an `addMode` it is a checkbox that toggles the
 * product in `ProductSelectorStore`, and the store's answer comes back as the mark and the
 * slightly smaller picture. Without one, a press stores the product and opens its screen. In both
 * cases the product is added to the recently viewed ones. `memo` spares a card from rendering when
 * its parent renders with the same product and mode.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { Haptics, Icon, PressableHighlight } from '@/modules/common';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { commissionDisplay } from '../../products/productMoney';
import { PictureBadge } from '../../products/row/PictureBadge';
import { ProductPrice } from '../../products/row/ProductPrice';
import { ShopSearchHistoryStore } from '../../search/ShopSearchHistoryStore';
import type { AddMode } from '../../shared/AddMode';
import { CoverPicture } from '../../shared/CoverPicture';
import { shopIcons } from '../../shared/shopIcons';
import type { ShopProduct } from '../../shared/ShopProduct';
import { ProductSelectorStore, useProductSelectorStore } from '../../stores/ProductSelectorStore';
import { ShopProductStore } from '../../stores/ShopProductStore';
import { useProductCardSize } from '../useProductCardSize';
import { SelectionMark } from './SelectionMark';

type Props = {
  product: ShopProduct;
  /** Without one, a press opens the product instead of picking it. */
  addMode?: AddMode;
};

/** A card of the catalogue, as wide as `useProductCardSize` says. */
export const ProductListItem = memo(function ProductListItem({ product, addMode }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const size = useProductCardSize();
  // Yields a boolean, so a change of the selection renders only the cards whose own state changed.
  // Without an `addMode` it is false even if the product's id is in the store.
  const isSelected = useProductSelectorStore(({ isIdSelected }) => Boolean(addMode) && isIdSelected(product.id));
  const { title, vendor, image, price, salePrice, currency, commissionCurrency } = product.details;
  // Without a commission currency there is no amount to show, and the badge is left out.
  const commission = commissionCurrency && commissionDisplay(product.details);

  // Reads the stores with `getState` at the time of the press, so the card doesn't subscribe to
  // them for this. A press that takes a product out of the selection counts as a view as well.
  function handlePress() {
    if (addMode) ProductSelectorStore.getState().toggleSelectedProduct(product);
    else openProduct(product);
    ShopSearchHistoryStore.getState().addRecentlyViewedProducts(product);
  }

  // The role and the checked state are set only while picking, as a card that opens a product has
  // nothing to check. The mark stands beside the pressable part and not in it, so the `overflow`
  // there doesn't clip it.
  return (
    <Animated.View entering={FadeIn} style={[styles.card, size]}>
      <PressableHighlight
        {...(addMode && { role: 'checkbox', 'aria-checked': isSelected })}
        onPress={handlePress}
        style={styles.content}
      >
        <View aria-hidden style={styles.picture}>
          {/* With a key, like the mark: a recycled card would animate from the last product's state to this one's. */}
          <Animated.View key={product.id} style={[styles.fill, shrink, isSelected && styles.shrunk]}>
            <CoverPicture uri={image}>
              <Icon name={shopIcons.product} size={32} color={ThemedColors.iconInactive} strokeWidth={1.5} />
            </CoverPicture>
          </Animated.View>
        </View>
        <View style={styles.texts}>
          {vendor !== '' && (
            <Text numberOfLines={1} style={styles.vendor}>
              {vendor}
            </Text>
          )}
          {title !== '' && (
            <Text numberOfLines={2} style={styles.title}>
              {title}
            </Text>
          )}
          <ProductPrice {...{ price, salePrice, currency }} />
        </View>
        {commission && <PictureBadge text={commission} />}
      </PressableHighlight>
      {addMode && <SelectionMark key={product.id} isSelected={isSelected} />}
    </Animated.View>
  );
});

/**
 * The route carries the product's id and not the product, so the store has to be filled before the
 * navigation.
 */
function openProduct(product: ShopProduct): void {
  const { id: productId } = product;
  Haptics.light();
  // One from the search history may not be in the cache.
  ShopProductStore.getState().setProducts([product]);
  // `inAddFlow` can be fixed at false, because `handlePress` comes here only without an `addMode`.
  navigateTo(RootRoutes.ViewCatalogProduct, { productId, analyticsValues: { productId, inAddFlow: false } });
}

/**
 * Lets the picture glide between full size and 0.98 over 150 ms. `as const` keeps 'transform' a
 * literal type, where it would otherwise widen to a string.
 */
const shrink = { transitionProperty: 'transform', transitionDuration: 150 } as const;

/**
 * The title's `minHeight` of 40 is two lines of 20, so a title of one line takes as much room as
 * one of two. The picture has `flex: 1` and gets the height that the texts leave.
 */
const themedStyles = ThemedStyleSheet.create({
  card: { borderRadius: BorderRadiuses.SSM, backgroundColor: ThemedColors.container },
  content: {
    flex: 1,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: ThemedColors.border,
    borderRadius: BorderRadiuses.SSM,
  },
  picture: { flex: 1, backgroundColor: ThemedColors.formFieldsDefault },
  fill: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  shrunk: { transform: [{ scale: 0.98 }] },
  texts: { padding: Spacing.SM },
  vendor: { ...ThemedFonts.Micro, color: ThemedColors.textSecondary },
  title: { ...ThemedFonts.P2, lineHeight: 20, minHeight: 40, marginBottom: Spacing.XS },
});
