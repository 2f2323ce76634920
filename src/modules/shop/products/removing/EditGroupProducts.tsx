import { useGroupChanges } from '../../groups/useGroupChanges';
import { useProductsInGroup } from '../../groups/useProductGroup';
import type { GroupKind } from '../../shared/GroupKind';
import type { ShopProduct } from '../../shared/ShopProduct';
import { NewGroupProductStore } from '../../stores/NewGroupProductStore';
import { EditProductsView } from './EditProductsView';

type Props = {
  kind: GroupKind;
  /** Undefined for a collection or post that doesn't exist yet. */
  id: string | undefined;
};

/** Removes products from a collection or post. */
export function EditGroupProducts({ kind, id }: Props) {
  const products = useProductsInGroup(kind, id);
  const { removeProducts } = useGroupChanges(kind);

  function remove(removed: readonly ShopProduct[]) {
    const ids = removed.map(({ accountProductId }) => accountProductId);
    if (id) void removeProducts(id, ids);
    else {
      const { isProductAdded, toggleProduct } = NewGroupProductStore.getState();
      removed.filter(({ accountProductId }) => isProductAdded(accountProductId)).forEach(toggleProduct);
    }
  }

  return <EditProductsView products={products} onDone={remove} />;
}
