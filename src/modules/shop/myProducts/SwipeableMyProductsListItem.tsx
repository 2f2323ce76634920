import { closeOpenRow, SwipeRow } from '@/modules/common';
import { underlayButtonWidth } from '@/modules/links/shared/buttons/underlayStyles';
import type { ShopProduct } from '@/navigation/routes/shopParameters';
import { ItemUnderlayButtons } from '../list/ItemUnderlayButtons';
import { openProductDetails } from '../products/openProductDetails';
import { useProductChanges } from '../products/useProductChanges';
import { MyProductsListItem } from './MyProductsListItem';

type Props = { product: ShopProduct };

/** One of the creator's products. Swiped aside, it can be shared or deleted. */
export function SwipeableMyProductsListItem({ product }: Props) {
  const { id, accountProductId, details } = product;
  const { deleteProduct } = useProductChanges();

  function open() {
    closeOpenRow();
    openProductDetails(accountProductId, true);
  }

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
    >
      <MyProductsListItem product={product} onPress={open} />
    </SwipeRow>
  );
}
