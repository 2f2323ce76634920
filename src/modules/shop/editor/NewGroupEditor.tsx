/*
 * Holds the work on a group that is not saved yet and creates it in one request. Its products and
 * media live in a store entry under the key of this route, where other screens can change them,
 * and come back through `useNewContents`; the title is kept apart in `useNewTitle`. The footer
 * starts `save`, directly for a draft or after a title check for publishing. A successful save
 * replaces this route with the share screen, and unmounting removes the store entry.
 */
import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { EventTracking } from '@/eventTracking/EventTracking';
import { useTranslation } from '@/i18n/useTranslation';
import { useUnsavedWorkGuard, withLoadingOverlay } from '@/modules/common';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { useGroupChanges } from '../groups/useGroupChanges';
import { useNewContents } from '../groups/useNewContents';
import type { GroupKind } from '../shared/GroupKind';
import type { NewGroup } from '../shared/NewGroup';
import { arrayMove } from '../storefront/arrayMove';
import { useStoreItems } from '../storefront/useStoreItems';
import { changeNewGroup, emptyGroup, forgetNewGroup } from '../stores/NewGroupStore';
import { groupKinds } from './groupKinds';
import { GroupList, type GroupListRef } from './GroupList';
import { PublishFooter } from './PublishFooter';
import { Tutorial } from './Tutorial';
import { useNewTitle } from './useTitle';
import { useTutorial } from './useTutorial';

type Props = { kind: GroupKind; initialTitle?: string; contents?: NewGroup };

/** A collection or post that doesn't exist yet. Other screens put its products and media into `NewGroupStore`. */
export function NewGroupEditor({ kind, initialTitle = '', contents = emptyGroup }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { hasMedia, hasTutorial, newTexts, eventNames } = groupKinds[kind];
  const tutorial = useTutorial(kind);
  const { load } = useStoreItems();
  const { create } = useGroupChanges(kind);
  const list = useRef<GroupListRef>(null);
  const isSaving = useRef(false);

  const { key: editorKey } = useRoute();
  // Keeps the contents of the first render. If a later `contents` object were used, the effect
  // below would run again and overwrite what has been added since.
  const [initial] = useState(contents);
  const { products, media } = useNewContents(editorKey, initial);
  const { title, field: titleField, check: checkTitle } = useNewTitle(kind, initialTitle);
  const isEmpty = products.length === 0 && media.length === 0;
  // Not the opposite of `isEmpty`: where media are needed, two products without any are neither
  // empty nor complete, so leaving asks first but the footer stays hidden.
  const isComplete = products.length > 0 && (!hasMedia || media.length > 0);

  // Only products and media arm the guard. A typed title alone is dropped without a question.
  const { leave } = useUnsavedWorkGuard(!isEmpty, {
    title: t(`Shop:${newTexts}.cancelAlert.title`),
    message: t(`Shop:${newTexts}.cancelAlert.message`, { count: products.length }),
  });

  // Runs after the first render, so the store has no entry from this editor until then. The
  // cleanup drops the entry on every way out, whether discarded or saved.
  useEffect(() => {
    changeNewGroup(editorKey, initial);
    return () => forgetNewGroup(editorKey);
  }, [editorKey, initial]);

  async function save(active: boolean) {
    // The overlay appears too late for a double tap.
    if (isSaving.current) return;
    // A ref changes at once, while state would still have its old value for a second tap that
    // comes before the next render.
    isSaving.current = true;
    const group = await withLoadingOverlay(() =>
      create({
        title,
        active,
        accountProductIds: products.map(({ accountProductId }) => accountProductId),
        ugcContent: [...media],
      }),
    );
    // Released before the result is looked at, so that after a refused request, which gives no
    // group, the buttons work again with everything still in place.
    isSaving.current = false;
    if (!group) return;
    const added = group.storeProducts ?? [];
    EventTracking.trackEvent('ShopProductAddFlowCompleted', {
      numberProductsAdded: added.length,
      productId: added.map(({ id }) => id),
      addButtonChoice: eventNames.addButtonChoice,
    });
    // In place of the editor, which would create a duplicate if the user came back to it.
    const params = { kind, id: group.id, published: active };
    // The products are still in the store here and the guard is still armed, so the replacement is
    // handed to the guard's `leave` and not dispatched directly.
    leave(() => navigation.dispatch(StackActions.replace(RootRoutes.ShareCollection, params)));
  }

  // Only publishing checks the title; a draft is saved without this check. On failure the list
  // scrolls up, since the title stands above the products and may be out of sight.
  function publish() {
    if (checkTitle()) void save(true);
    else list.current?.scrollToTop({ animated: true });
  }

  // Returns after all hooks have run, as their order has to stay the same. The store entry
  // therefore exists already while the tutorial shows.
  if (hasTutorial && tutorial.isVisible) return <Tutorial kind={kind} onDismiss={tutorial.dismiss} />;
  return (
    <GroupList
      ref={list}
      kind={kind}
      editorKey={editorKey}
      title={titleField}
      media={media}
      products={products}
      onMoveProduct={({ from, to }) => changeNewGroup(editorKey, { products: arrayMove(products, from, to) })}
      onRefresh={load.refresh}
      footer={
        isComplete && (
          <PublishFooter
            onSaveDraft={() => void save(false)}
            onPublish={publish}
            interactionFeatures={{
              collectionType: eventNames.collectionType,
              productIds: products.map(({ id }) => id),
              ...(hasMedia && { contentIds: media.map(({ contentId }) => contentId) }),
            }}
          />
        )
      }
    />
  );
}
