import { useGroupChanges } from '../../groups/useGroupChanges';
import { useProductsInGroup } from '../../groups/useProductGroup';
import type { GroupKind } from '../../shared/GroupKind';
import type { ShopProduct } from '../../shared/ShopProduct';
import { changeNewGroup, readNewGroup } from '../../stores/NewGroupStore';
import { EditProductsView } from './EditProductsView';

type Props = {
  kind: GroupKind;
  /** Undefined for a collection or post that doesn't exist yet. */
  id: string | undefined;
  /** Of the route in which that one is made. */
  editorKey: string | undefined;
};

/** Removes products from a collection or post. */
export function EditGroupProducts({ kind, id, editorKey }: Props) {
  const products = useProductsInGroup(kind, id, editorKey);
  const { removeProducts } = useGroupChanges(kind);

  function remove(removed: readonly ShopProduct[]) {
    const ids = removed.map(({ accountProductId }) => accountProductId);
    if (id) void removeProducts(id, ids);
    else {
      const remaining = readNewGroup(editorKey).products.filter(
        ({ accountProductId }) => !ids.includes(accountProductId),
      );
      changeNewGroup(editorKey, { products: remaining });
    }
  }

  return <EditProductsView products={products} onDone={remove} />;
}
