/*
 * Draws the product picture with its overlays: a commission badge and, on a large picture, a strip
 * along the bottom. The row state supplies the size, the kind of badge and whether a selected
 * product is dimmed; the selector store says whether this product is selected. The overlays lie
 * outside the faded view, so they stay fully opaque when the picture is dimmed.
 */
import { Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useTranslation } from '@/i18n/useTranslation';
import { TouchableOpacity } from '@/platform/TouchableOpacity';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ProductPicture } from '../../shared/ProductPicture';
import type { ShopProduct } from '../../shared/ShopProduct';
import { useProductSelectorStore } from '../../stores/ProductSelectorStore';
import { commissionDisplay } from '../productMoney';
import { PictureBadge } from './PictureBadge';
import { productRowStates, type ProductRowState } from './productRowStates';

type Props = {
  product: ShopProduct;
  productState: ProductRowState;
  displayCommissionBadge?: boolean;
  /** Marks a large picture. */
  isAlreadyAdded?: boolean;
  /** Keyboards and screen readers skip the picture, so something beside it must do the same. */
  onPress?: () => void;
};

/** A product's picture in the size of its row, dimmed while the product is picked. */
export function ProductImage({
  product: { id, details },
  productState,
  displayCommissionBadge = false,
  isAlreadyAdded = false,
  onPress,
}: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // The size is also capped at 38.5% of the row, unless it is `100%`. In a row 320 points wide the
  // cap is 123.2, so a picture of 132 shrinks to that.
  const { pictureSize, badge, dimsWhenSelected } = productRowStates[productState];
  // Being selected is not enough to dim the picture: the `reorder` state turns dimming off.
  const isSelected = useProductSelectorStore(({ isIdSelected }) => isIdSelected(id));
  // Needs both the caller's wish and a state with a `badge`. In `compact`, for example, the flag
  // has no effect.
  const commission = displayCommissionBadge && badge ? commissionDisplay(details) : undefined;
  // Without `onPress` a plain `View` is used, so the picture does not react to touch. The touch
  // props are spread in only for the pressable frame.
  const Frame = onPress ? TouchableOpacity : View;
  return (
    <Frame
      {...(onPress && { onPress, focusable: false, activeOpacity: 0.6 })}
      aria-hidden
      style={[styles.picture, { width: pictureSize }, pictureSize !== '100%' && styles.inRow]}
    >
      <Animated.View style={[fade, { opacity: isSelected && dimsWhenSelected ? 0.5 : 1 }]}>
        <ProductPicture uri={details.image} size="100%" />
      </Animated.View>
      {commission && (
        <PictureBadge text={badge === 'long' ? t('Shop:add.product.commission', { commission }) : commission} />
      )}
      {isAlreadyAdded && productState === 'large' && (
        <Text style={styles.strip}>{t('Shop:add.product.itemInMyProducts')}</Text>
      )}
    </Frame>
  );
}

/**
 * Reanimated animates a change of the named property, so the switch between opacity 1 and 0.5
 * takes 200 ms without a shared value.
 */
const fade = { transitionProperty: 'opacity', transitionDuration: 200 } as const;

const themedStyles = ThemedStyleSheet.create({
  picture: { alignSelf: 'flex-start' },
  // On a small phone, the buttons beside it would be too narrow for their texts.
  inRow: { maxWidth: '38.5%' },
  strip: {
    ...ThemedFonts.SubH2,
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    padding: Spacing.SM,
    textAlign: 'center',
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: ThemedColors.border,
    borderBottomLeftRadius: BorderRadiuses.SM,
    borderBottomRightRadius: BorderRadiuses.SM,
    backgroundColor: ThemedColors.midGrey,
  },
});
