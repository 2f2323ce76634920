import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useMemo, useState } from 'react';
import { QueryScreen } from '@/modules/common';
import type { GroupKind } from '@/navigation/routes/shopParameters';
import { useGroupChanges } from '../groups/useGroupChanges';
import { useProductGroup } from '../groups/useProductGroup';
import { mapProductFragmentToShopProduct } from '../products/shopProduct';
import type { ProductGroup } from '../storefront/storefrontCache';
import { useStoreItems } from '../storefront/useStoreItems';
import { GroupHeader } from './GroupHeader';
import { groupKinds } from './groupKinds';
import { GroupSections } from './GroupSections';
import { useSavedTitle } from './useTitle';

type Props = { kind: GroupKind; id: string };

/** An existing collection or post. Every change is saved at once. */
export function SavedGroupEditor({ kind, id }: Props) {
  const { load } = useStoreItems();
  const stored = useProductGroup(kind, id);
  const [group, setGroup] = useState(stored);
  // A deleted one keeps showing until the screen has closed.
  if (stored && stored !== group) setGroup(stored);

  return (
    <QueryScreen load={{ ...load, isLoading: !group && load.isLoading, hasFailed: !group && !load.isLoading }}>
      {group && <LoadedGroup kind={kind} group={group} />}
    </QueryScreen>
  );
}

function LoadedGroup({ kind, group }: { kind: GroupKind; group: ProductGroup }) {
  const { id, storeProducts } = group;
  const navigation = useNavigation();
  const { moveProduct } = useGroupChanges(kind);
  const { field: titleField, submit: saveTitle } = useSavedTitle(kind, group);
  const products = useMemo(() => (storeProducts ?? []).map((p) => mapProductFragmentToShopProduct(p)), [storeProducts]);

  const hasTitle = !groupKinds[kind].needsTitle || titleField.value.trim() !== '';
  const canPublish = hasTitle && products.length > 0;
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => <GroupHeader kind={kind} group={group} canPublish={canPublish} saveTitle={saveTitle} />,
    });
  }, [navigation, kind, group, canPublish, saveTitle]);

  return (
    <GroupSections
      kind={kind}
      id={id}
      title={titleField}
      media={group.ugcContent ?? []}
      products={products}
      onMoveProduct={(move) => void moveProduct(id, move)}
    />
  );
}
