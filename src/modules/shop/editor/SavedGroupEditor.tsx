import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useMemo, useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { QueryScreen, useTextField } from '@/modules/common';
import type { GroupKind } from '@/navigation/routes/shopParameters';
import { useGroupChanges } from '../groups/useGroupChanges';
import { useProductGroup } from '../groups/useProductGroup';
import { mapProductFragmentToShopProduct } from '../products/shopProduct';
import type { ProductGroup } from '../storefront/storefrontCache';
import { useStoreItems } from '../storefront/useStoreItems';
import { GroupHeader } from './GroupHeader';
import { groupKinds } from './groupKinds';
import { GroupSections } from './GroupSections';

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
  const title = useSavedTitle(kind, group);
  const products = useMemo(() => (storeProducts ?? []).map((p) => mapProductFragmentToShopProduct(p)), [storeProducts]);

  const { submit } = title;
  const hasTitle = !groupKinds[kind].needsTitle || title.field.value.trim() !== '';
  const canPublish = hasTitle && products.length > 0;
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => <GroupHeader kind={kind} group={group} canPublish={canPublish} saveTitle={submit} />,
    });
  }, [navigation, kind, group, canPublish, submit]);

  return (
    <GroupSections
      kind={kind}
      id={id}
      title={title.field}
      media={group.ugcContent ?? []}
      products={products}
      onMoveProduct={(move) => void moveProduct(id, move)}
    />
  );
}

function useSavedTitle(kind: GroupKind, { id, title }: ProductGroup) {
  const { t } = useTranslation();
  const { edit } = useGroupChanges(kind);
  const isNeeded = groupKinds[kind].needsTitle && Boolean(title);
  const { field, submit } = useTextField({
    saved: title,
    save: (text) => edit(id, { title: text }),
    validate: (text) => (isNeeded && text === '' ? t('Shop:collection.title.error') : undefined),
    validateOnChange: true,
    hasOwnQueue: true,
    // An emptied title isn't lost: the stored one returns.
    isObsolete: () => true,
  });

  function onBlur() {
    if (isNeeded && field.value === '') field.onChange(title ?? '');
    field.onBlur();
  }

  return { field: { ...field, onBlur }, submit };
}
