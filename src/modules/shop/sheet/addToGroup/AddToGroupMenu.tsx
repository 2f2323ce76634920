/*
 * Lists the groups that a product can be in as checkboxes, and stores the changes together when
 * the user presses Done. useGroupChoices holds the toggles and works out what to add and remove,
 * while useWaiting runs the save and tells when it is busy. After a successful save the event is
 * tracked and the sheet closes.
 */
import { View } from 'react-native';
import { EventTracking } from '@/eventTracking/EventTracking';
import { useTranslation } from '@/i18n/useTranslation';
import { ActivityIndicator, Button, Haptics, SectionFrame, useIsMounted, useWaiting } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { CheckBoxListItem } from '../../CheckBoxListItem';
import type { GroupKind } from '../../shared/GroupKind';
import type { ShopProduct } from '../../shared/ShopProduct';
import { ShopBottomSheetStore } from '../../stores/ShopBottomSheetStore';
import { ShopSheetPage } from '../ShopSheetPage';
import { NewGroupRow } from './NewGroupRow';
import { useGroupChoices } from './useGroupChoices';

/**
 * The count is the name of an event property, so collections and posts are reported under
 * different keys.
 */
const byKind = {
  collection: { title: 'Shop:add.product.addModal.addToCollection', count: 'numberCollectionsAddedTo' },
  post: { title: 'Shop:add.product.addModal.addToPost', count: 'numberPostsAddedTo' },
} as const;

/** Chooses the collections, or the posts, that contain a product. */
export function AddToGroupMenu({ kind, product }: { kind: GroupKind; product: ShopProduct }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const isMounted = useIsMounted();
  const { groups, load, isChosen, choose, save } = useGroupChoices(kind, product.accountProductId);
  const { isWaiting: isSaving, run: finish } = useWaiting(saveAndClose);
  const { title, count } = byKind[kind];

  // The save comes first, because a refusal must neither track a completed flow nor close the
  // sheet. The menu then stays open with the boxes back at what is stored.
  async function saveAndClose() {
    Haptics.light();
    if (!(await save())) return;
    // Counts the groups chosen now, not those that changed: a product that was in two collections
    // and is added to a third reports 3.
    EventTracking.trackEvent('ShopProductAddFlowCompleted', {
      productId: [product.id],
      productSource: 'My Products',
      addSessionStartTab: 'My Products',
      addButtonChoice: 'My Products',
      [count]: groups?.filter(isChosen).length,
    });
    // If the user has left this menu during the save, the sheet may already show something else,
    // which this call would close.
    if (isMounted.current) ShopBottomSheetStore.getState().navigate(null);
  }

  // Goes into the footer only once the groups are there, since before that there is nothing to
  // save. While saving, it and the checkboxes are disabled, so the choices can't change under way.
  const done = <Button fullWidth title={t('Global:done')} isLoading={isSaving} disabled={isSaving} onPress={finish} />;
  return (
    <ShopSheetPage title={t(title)} withBackButton footer={groups && done}>
      <NewGroupRow kind={kind} product={product} />
      {load.isLoading && (
        <View style={styles.loading}>
          <ActivityIndicator aria-label={t('Global:loading')} themedColor={ThemedColors.iconLinkEditorDefault} />
        </View>
      )}
      {load.hasFailed && (
        <View style={styles.error}>
          <SectionFrame isInline hasFailed onRetry={load.onRetry} />
        </View>
      )}
      {groups?.map(
        (group) =>
          // Without a title there would be nothing to recognise it by.
          group.title && (
            <CheckBoxListItem
              key={group.id}
              label={group.title}
              isChecked={isChosen(group)}
              disabled={isSaving}
              onToggle={(isChecked) => choose(group.id, isChecked)}
            />
          ),
      )}
    </ShopSheetPage>
  );
}

const themedStyles = ThemedStyleSheet.create({
  /** As high as a few rows. */
  loading: { height: 144, justifyContent: 'center' },
  error: { paddingHorizontal: Spacing.MD, paddingVertical: Spacing.LG },
});
