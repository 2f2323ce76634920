/*
 * Wraps a product's row so that swiping uncovers the buttons behind it, and pressing it opens the
 * product's details. Deleting goes through the shared product changes, so this row keeps no state
 * of its own about it.
 */
import { closeOpenRow, SwipeRow } from '@/modules/common';
import { underlayButtonWidth } from '@/modules/links/shared/buttons/underlayStyles';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ItemUnderlayButtons } from '../list/ItemUnderlayButtons';
import { openProductDetails } from '../products/openProductDetails';
import { useProductChanges } from '../products/useProductChanges';
import type { ShopProduct } from '../shared/ShopProduct';
import { MyProductsListItem } from './MyProductsListItem';

type Props = { product: ShopProduct };

/** One of the creator's products. Swiped aside, it can be shared or deleted. */
export function SwipeableMyProductsListItem({ product }: Props) {
  // The two ids aren't interchangeable: `id` names the row and the product to delete,
  // `accountProductId` the details to open.
  const { id, accountProductId, details } = product;
  const styles = useThemedStyleSheet(themedStyles);
  const { deleteProduct } = useProductChanges();

  // Closes a swiped row first, or it would still stand open on the way back from the details.
  function open() {
    closeOpenRow();
    openProductDetails(accountProductId, true);
  }

  // The width leaves room for two buttons, share and delete, and has to change along with their
  // number.
  return (
    <SwipeRow
      id={id}
      actionsWidth={2 * underlayButtonWidth}
      actions={(close) => (
        <ItemUnderlayButtons
          item={{ __typename: 'CommerceStoreProduct', id, title: details.title }}
          close={close}
          remove={() => deleteProduct(id)}
          eventSubject="Product"
        />
      )}
      style={styles.row}
    >
      <MyProductsListItem product={product} onPress={open} />
    </SwipeRow>
  );
}

const themedStyles = ThemedStyleSheet.create({
  // Fills the corners of the outer button, which is rounded for cards.
  row: { backgroundColor: ThemedColors.error },
});
