/*
 * Looks up a saved group by its id among the loaded store items and shows its editor, with the
 * actions in the navigator's header. The products and media come from the group itself, so a
 * change in the store items renders the editor again. The title passes through `useSavedTitle`,
 * whose state is shared by the field and the header.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useMemo } from 'react';
import { useLatest } from '@/core/useLatest';
import { useTranslation } from '@/i18n/useTranslation';
import { NotFound, QueryScreen } from '@/modules/common';
import { useGroupChanges } from '../groups/useGroupChanges';
import { toShopProducts } from '../products/shopProduct';
import type { GroupKind } from '../shared/GroupKind';
import { afterDrop } from '../storefront/afterDrop';
import type { ProductGroup } from '../storefront/storefrontCache';
import { useStoreItems } from '../storefront/useStoreItems';
import { GroupHeader } from './GroupHeader';
import { groupKinds } from './groupKinds';
import { GroupList } from './GroupList';
import { useSavedTitle } from './useTitle';

type Props = { kind: GroupKind; id: string };

/** An existing collection or post. Every change is saved at once. */
export function SavedGroupEditor({ kind, id }: Props) {
  const { collections, posts, load } = useStoreItems();
  const groups = kind === 'post' ? posts : collections;
  // Undefined both before the items have loaded and when the group is gone. `QueryScreen` gets the
  // load to tell these apart, so `MissingGroup` need not stand for a failed request.
  const group = groups?.find((one) => one.id === id);
  if (group) return <LoadedGroup kind={kind} group={group} onRefresh={load.refresh} />;
  return (
    <QueryScreen load={load}>
      <MissingGroup kind={kind} />
    </QueryScreen>
  );
}

/** It has been deleted on another device, or on the web. */
function MissingGroup({ kind }: Pick<Props, 'kind'>) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // The options of the navigator outlive `LoadedGroup`, which doesn't reset them when it unmounts.
  // Without this, the actions for the deleted group would stay in the header.
  useLayoutEffect(() => navigation.setOptions({ headerRight: undefined }), [navigation]);
  return <NotFound title={t(`Shop:${kind}.notFound`)} />;
}

type LoadedProps = { kind: GroupKind; group: ProductGroup; onRefresh: () => Promise<unknown> };

function LoadedGroup({ kind, group, onRefresh }: LoadedProps) {
  const { id, storeProducts } = group;
  const navigation = useNavigation();
  const { moveProduct } = useGroupChanges(kind);
  const title = useSavedTitle(kind, group);
  // Lets the header reach the current title without having the title among the dependencies of the
  // effect below.
  const latestTitle = useLatest(title);
  // Keeps the same product objects until `storeProducts` changes, which the memoized rows rely on.
  const products = useMemo(() => toShopProducts(storeProducts ?? []), [storeProducts]);

  // A title of spaces alone counts as missing, and only for a kind that needs one. The result is a
  // boolean, so typing renders the header again only when it flips, for example from '' to 'W' but
  // not from 'W' to 'Wi'.
  const hasTitle = !groupKinds[kind].needsTitle || title.field.value.trim() !== '';
  const canPublish = hasTitle && products.length > 0;
  // Not at each keystroke: the whole navigator renders.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => <GroupHeader {...{ kind, group, canPublish }} title={latestTitle} />,
    });
  }, [navigation, kind, group, canPublish, latestTitle]);

  return (
    <GroupList
      kind={kind}
      id={id}
      title={title.field}
      media={group.ugcContent ?? []}
      products={products}
      onMoveProduct={(move) => afterDrop(() => void moveProduct(id, move))}
      onRefresh={onRefresh}
    />
  );
}
