import { useGroupChanges } from '../groups/useGroupChanges';
import { useProductChanges } from '../products/useProductChanges';
import { itemKinds, type StorefrontItem } from './itemKinds';
import { ItemUnderlayButtons } from './ItemUnderlayButtons';

type Props = { item: StorefrontItem; close: () => void };

/** The buttons behind a row of the storefront. A deleted product stays among the creator's products. */
export function ShopUnderlayButtons({ item, close }: Props) {
  const { remove } = useGroupChanges('collection');
  const { setStandalone } = useProductChanges();
  const { __typename: type, id } = item;
  const removeItem = async () =>
    type === 'CommerceCollection' ? await remove(id) : (await setStandalone([id], false)).length > 0;
  return <ItemUnderlayButtons item={item} close={close} remove={removeItem} eventSubject={itemKinds[type].target} />;
}
