import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useMemo } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { NotFound, QueryScreen } from '@/modules/common';
import { useGroupChanges } from '../groups/useGroupChanges';
import { toShopProducts } from '../products/shopProduct';
import type { GroupKind } from '../shared/GroupKind';
import type { ProductGroup } from '../storefront/storefrontCache';
import { useStoreItems } from '../storefront/useStoreItems';
import { GroupHeader } from './GroupHeader';
import { groupKinds } from './groupKinds';
import { GroupSections } from './GroupSections';
import { useSavedTitle } from './useTitle';

type Props = { kind: GroupKind; id: string };

/** An existing collection or post. Every change is saved at once. */
export function SavedGroupEditor({ kind, id }: Props) {
  const { collections, posts, load } = useStoreItems();
  const groups = kind === 'post' ? posts : collections;
  const group = groups?.find((one) => one.id === id);
  return (
    <QueryScreen load={load}>
      {group ? <LoadedGroup kind={kind} group={group} /> : <MissingGroup kind={kind} />}
    </QueryScreen>
  );
}

/** It has been deleted on another device, or on the web. */
function MissingGroup({ kind }: Pick<Props, 'kind'>) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions({ headerRight: undefined }), [navigation]);
  return <NotFound title={t(`Shop:${kind}.notFound`)} />;
}

function LoadedGroup({ kind, group }: { kind: GroupKind; group: ProductGroup }) {
  const { id, storeProducts } = group;
  const navigation = useNavigation();
  const { moveProduct } = useGroupChanges(kind);
  const { field: titleField, submit: saveTitle, setActive } = useSavedTitle(kind, group);
  const products = useMemo(() => toShopProducts(storeProducts ?? []), [storeProducts]);

  const hasTitle = !groupKinds[kind].needsTitle || titleField.value.trim() !== '';
  const canPublish = hasTitle && products.length > 0;
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => <GroupHeader {...{ kind, group, canPublish, saveTitle, setActive }} />,
    });
  }, [navigation, kind, group, canPublish, saveTitle, setActive]);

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
