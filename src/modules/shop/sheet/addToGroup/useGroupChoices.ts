import { useState } from 'react';
import { useGroupChanges } from '../../groups/useGroupChanges';
import type { GroupKind } from '../../shared/GroupKind';
import { containsProduct, type ProductGroup } from '../../storefront/storefrontCache';
import { useStoreItems } from '../../storefront/useStoreItems';

/** The collections or posts that can contain a product, and what the user toggles among them. */
export function useGroupChoices(kind: GroupKind, accountProductId: string) {
  const { collections, posts, load } = useStoreItems();
  const { addProducts, removeProducts } = useGroupChanges(kind);
  /** By id. The others follow the service. */
  const [choices, setChoices] = useState<Readonly<Record<string, boolean>>>({});

  const groups: readonly ProductGroup[] | undefined =
    kind === 'post' ? posts : collections?.filter(({ title }) => title);
  const contains = (group: ProductGroup) => containsProduct(group, accountProductId);
  const isChosen = (group: ProductGroup) => choices[group.id] ?? contains(group);

  /** Resolves to whether all was saved. After a refusal the choices return to what is stored. */
  async function save(): Promise<boolean> {
    const changed = groups?.filter((group) => isChosen(group) !== contains(group)) ?? [];
    if (changed.length === 0) return true;
    const removed = changed.filter((group) => !isChosen(group));
    const added = changed.filter(isChosen).map(({ id }) => id);
    // Additions first: after a refusal, a moved product would otherwise be in neither group.
    const areAllSaved =
      (await addProducts(added, [accountProductId])) &&
      (await Promise.all(removed.map(({ id }) => removeProducts(id, [accountProductId])))).every(Boolean);
    if (!areAllSaved) setChoices({});
    return areAllSaved;
  }

  return {
    /** Undefined until they have loaded. */
    groups,
    load,
    isChosen,
    choose: (id: string, isNowChosen: boolean) => setChoices((others) => ({ ...others, [id]: isNowChosen })),
    save,
  };
}
