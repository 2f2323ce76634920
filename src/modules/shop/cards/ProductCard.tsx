/*
 * Draws a product as a card with its picture and drag grip on the left, and its title, price,
 * commission, clicks and visibility switch on the right. Saving the switch goes through
 * editProduct, and only a successful change is tracked as an event. A locked product gets the lock
 * in place of both the clicks and the switch, so its visibility can't be changed from here. The
 * moderation notice is independent of that: it is looked up by the product's comoAction and does
 * not disable the switch.
 */
import { Text, View } from 'react-native';
import { CommissionType } from '@/api/generated/enumerations';
import type { ProductFragment } from '@/api/generated/types';
import { constructPercentage } from '@/core/numbers';
import { EventTracking } from '@/eventTracking/EventTracking';
import { useTranslation } from '@/i18n/useTranslation';
import { closeOpenRow, DragGrip, Icon } from '@/modules/common';
import { Pressable } from '@/platform/Pressable';
import { RemoteImage } from '@/platform/RemoteImage';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { openProductDetails } from '../products/openProductDetails';
import { commissionDisplay } from '../products/productMoney';
import { ProductPrice } from '../products/row/ProductPrice';
import { mapProductFragmentToProductDetails } from '../products/shopProduct';
import { useProductChanges } from '../products/useProductChanges';
import { shopIcons } from '../shared/shopIcons';
import { AmazonLock } from './AmazonLock';
import { ClicksChip } from './ClicksChip';
import { ItemCard } from './ItemCard';
import { moderationNotices } from './moderationNotices';
import { VisibilitySwitch } from './VisibilitySwitch';

type Props = {
  product: ProductFragment;
  /** The page leaves it out, whatever its switch says. */
  isLocked: boolean;
};

/** A product on the storefront. A tap opens it. */
export function ProductCard({ product, isLocked }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const { editProduct } = useProductChanges();
  const { id, title, active, analytics } = product;

  function open() {
    closeOpenRow();
    openProductDetails(id, true);
  }

  async function save(isVisible: boolean) {
    const isSaved = await editProduct(id, { active: isVisible });
    // Tracked after the save, so a change that failed is not counted. The result goes back to the
    // switch either way.
    if (isSaved) trackVisibility(id, isVisible);
    return isSaved;
  }

  // The title and price form a button with the same action as the card, because ItemCard hides its
  // own press target from keyboards and screen readers. The switch stays outside that button, so
  // that it remains a control of its own.
  return (
    <ItemCard onPress={open} notice={moderationNotices[product.comoAction ?? '']}>
      <View style={styles.row}>
        <Picture product={product} />
        <View style={styles.content}>
          <Pressable role="button" onPress={open} style={styles.texts}>
            <Text numberOfLines={2} style={styles.title}>
              {title}
            </Text>
            <Money product={product} />
          </Pressable>
          <View style={styles.footer}>
            {isLocked ? (
              <AmazonLock />
            ) : (
              <>
                <ClicksChip analytics={analytics} />
                <VisibilitySwitch item={product} isVisible={Boolean(active)} save={save} />
              </>
            )}
          </View>
        </View>
      </View>
    </ItemCard>
  );
}

const trackVisibility = (productId: string, toggleState: boolean): void =>
  EventTracking.trackEvent('ScreenInteracted', {
    interactionType: 'toggle',
    interactionFeatures: { id: 'productVisibilityToggled', productId, toggleState },
  });

/**
 * The image is positioned absolutely, so it fills whatever height the row takes and never
 * stretches it. The grip comes after it in order to be drawn on top, and is there for products
 * without an image too.
 */
function Picture({ product: { image, title } }: { product: ProductFragment }) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.picture}>
      {image ? (
        <View style={styles.image}>
          <RemoteImage uri={image} width="100%" height="100%" fit="cover" />
        </View>
      ) : (
        <Icon name={shopIcons.product} size={30} color={ThemedColors.iconInactive} />
      )}
      <View style={styles.grip}>
        <View style={styles.gripBox} />
        <DragGrip title={title} size={16} color={ThemedColors.iconOnLightBackground} />
      </View>
    </View>
  );
}

function Money({ product }: { product: ProductFragment }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { price, salePrice, currency } = mapProductFragmentToProductDetails(product);
  // Despite the name of the translation's parameter, percentage receives the finished text, which
  // may be '7.5%' or '$3.00'. Without a commission, the line is left out entirely.
  const commission = commissionOf(product);
  return (
    <>
      <ProductPrice price={price} salePrice={salePrice} currency={currency} />
      {commission && <Text style={styles.commission}>{t('Shop:product.commission', { percentage: commission })}</Text>}
    </>
  );
}

/** A percentage in the device's format, or an amount of money. */
function commissionOf(product: ProductFragment): string | undefined {
  const { commissionAmount, commissionType } = product;
  // Null and 0 both mean that there is no commission to show.
  if (!commissionAmount) return undefined;
  // A missing type counts as a percentage, so an amount of 7.5 without a type gives 7.5%. With a
  // fixed type, 300 in US dollars goes through commissionDisplay and gives $3.00.
  const isPercentage = !commissionType || commissionType === CommissionType.Percent;
  return isPercentage ? constructPercentage(commissionAmount) : commissionDisplay(product);
}

/** The grip is higher than its square box, to be easy to touch. */
const gripInset = 6;

/**
 * The grip starts 6 above Spacing.XS, and the margin of 6 moves its visible box back down, so the
 * box ends up Spacing.XS from both the top and the left edge. The same margin at the bottom makes
 * the touch area 12 higher than the box. Change gripInset alone, and the box stays in place.
 */
const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', minHeight: 116 },
  picture: {
    width: 104,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ThemedColors.formFieldsDefault,
  },
  image: { position: 'absolute', inset: 0 },
  grip: { position: 'absolute', top: Spacing.XS - gripInset, left: Spacing.XS },
  gripBox: {
    position: 'absolute',
    inset: 0,
    marginVertical: gripInset,
    borderRadius: BorderRadiuses.SM,
    backgroundColor: Colors.WhiteTransparent50,
  },
  content: { flex: 1, justifyContent: 'space-between', gap: Spacing.SM, padding: Spacing.SMD },
  texts: { gap: Spacing.XS },
  title: ThemedFonts.SubH2,
  commission: { ...ThemedFonts.Micro, color: ThemedColors.textSuccess },
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacing.SM },
});
