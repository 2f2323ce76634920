/*
 * Draws a product's picture in a bordered tile, or a product icon when it has no image. The
 * picture is built once and then wrapped in either a plain view or a button, so both variants look
 * the same and differ only in how they react to a tap.
 */
import { View } from 'react-native';
import type { ProductFragment } from '@/api/generated/types';
import { closeOpenRow, Icon } from '@/modules/common';
import { Pressable } from '@/platform/Pressable';
import { RemoteImage } from '@/platform/RemoteImage';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { openProductDetails } from '../products/openProductDetails';
import { shopIcons } from '../shared/shopIcons';

type Props = {
  product: ProductFragment;
  /** A tap opens the product. */
  isPressable?: boolean;
};

/** One of the pictures that stand for a collection. */
export function CollectionProductCard({ product, isPressable = false }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const { accountProductId, image, title } = product;
  const picture = image ? (
    <RemoteImage uri={image} width="100%" height="100%" fit="cover" />
  ) : (
    <Icon name={shopIcons.product} size={30} color={ThemedColors.iconInactive} />
  );
  // Opening needs accountProductId, so a product without one stays a plain view even when
  // isPressable is set. Inside a collection card, a tap on such a tile then goes to the card
  // around it and opens the collection.
  if (!isPressable || !accountProductId) return <View style={styles.tile}>{picture}</View>;

  function open(id: string) {
    closeOpenRow();
    openProductDetails(id);
  }

  return (
    <Pressable role="button" aria-label={title ?? ''} onPress={() => open(accountProductId)} style={styles.tile}>
      {picture}
    </Pressable>
  );
}

const tileSize = 100;

const themedStyles = ThemedStyleSheet.create({
  tile: {
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: tileSize,
    height: tileSize,
    borderRightWidth: 1,
    borderColor: ThemedColors.sectionDefaultBorder,
    backgroundColor: ThemedColors.formFieldsDefault,
  },
});
