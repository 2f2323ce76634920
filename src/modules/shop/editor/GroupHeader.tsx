/*
 * Gives the editor of a saved group its actions. Whether the group is active decides between the
 * share and the publish button, and whether the menu offers hiding. Publishing and hiding go
 * through the title's setActive, deleting through useGroupChanges, and all three leave the editor
 * without waiting for the result.
 */
import type { RefObject } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, EllipsisButton, PopupMenu, ShareButton, type MenuAction } from '@/modules/common';
import { FontSize } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { GroupPreviewCard } from '../cards/GroupPreviewCard';
import { useGroupChanges } from '../groups/useGroupChanges';
import type { GroupKind } from '../shared/GroupKind';
import { useShareItemSheet } from '../shortLinks/useShareItemSheet';
import type { ProductGroup } from '../storefront/storefrontCache';
import { ShopBottomSheetStore } from '../stores/ShopBottomSheetStore';
import { addedScreen } from './addedScreen';
import { useReturnToTabs } from './useReturnToTabs';
import type { useSavedTitle } from './useTitle';

type Props = {
  kind: GroupKind;
  group: ProductGroup;
  /**
   * Matters only while the group is inactive, since the share button then replaces the one that
   * this disables.
   */
  canPublish: boolean;
  /** Read when a button is pressed. */
  title: RefObject<Pick<ReturnType<typeof useSavedTitle>, 'setActive'>>;
};

/** Publishes a saved collection or post, or shares it once it is published. The menu hides and deletes it. */
export function GroupHeader({ kind, group, canPublish, title }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { remove } = useGroupChanges(kind);
  const openShareSheet = useShareItemSheet({
    target: kind,
    id: group.id,
    headerText: t(`Shop:${kind}.share`),
    previewCard: <GroupPreviewCard kind={kind} id={group.id} />,
  });

  const actions: MenuAction<'hide' | 'delete'>[] = [
    { id: 'delete', title: t(`Shop:${kind}.delete`), icon: 'trash', isDestructive: true },
  ];
  // Put before the delete action, and offered only for a group that is published.
  if (group.active) actions.unshift({ id: 'hide', title: t('Shop:collection.hideCollection'), icon: 'eyeOff' });

  const returnToTabs = useReturnToTabs();

  async function publish() {
    // Started before the screen is left, while the editor's title can still be read from the ref.
    // The promise is kept so that its outcome can be awaited after leaving.
    const publishing = title.current.setActive(true);
    returnToTabs();
    // The sheet opens over the tabs, and only if publishing succeeded.
    if (await publishing) ShopBottomSheetStore.getState().navigate(addedScreen(group, true));
  }

  // The keys are the ids of the menu actions, by which the menu looks up its handler. An id added
  // to the union above needs a handler here to compile.
  const onSelect = {
    hide() {
      void title.current.setActive(false);
      returnToTabs();
    },
    // Needs only the id, so it bypasses the title.
    delete() {
      void remove(group.id);
      returnToTabs();
    },
  };

  return (
    <View style={styles.row}>
      {group.active ? (
        <ShareButton aria-label={t(`Shop:${kind}.share`)} inputOnPress={openShareSheet} />
      ) : (
        <Button
          title={t('Shop:collection.publish')}
          disabled={!canPublish}
          onPress={() => void publish()}
          containerStyles={styles.publish}
          titleStyles={styles.publishTitle}
        />
      )}
      <PopupMenu actions={actions} onSelect={(id) => onSelect[id]()}>
        <EllipsisButton widthHeight={40} />
      </PopupMenu>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SM },
  publish: { height: 40, paddingVertical: 0 },
  publishTitle: { fontSize: FontSize.Small },
});
