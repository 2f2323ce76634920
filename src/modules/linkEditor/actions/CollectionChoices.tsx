/*
 * Offers the ways to change which collection a link belongs to, as the content of an action sheet.
 * The current collection's title comes from the Apollo cache, while the possible targets come from
 * a list that may still be loading or have failed. Both changes keep the same order: haptics,
 * tracking, closing the sheet, then the request, with a success toast only if that returns data.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ActionSheetButton, ActionSheetSelect, Haptics, Icon, SectionFrame } from '@/modules/common';
import { readParentCollection } from '@/modules/links/shared/cache/readParentCollection';
import { useRemoveChildLink } from '@/modules/links/shared/changes/useRemoveChildLink';
import { useSetChildLink } from '@/modules/links/shared/changes/useSetChildLink';
import type { Link } from '@/modules/links/shared/Link';
import { useCollections } from '@/modules/links/shared/loading/useCollections';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { EditedLink } from '../LinkEditorProvider';
import { showSuccess } from './outcomeToasts';
import { useTrackAction } from './useTrackAction';

/** The rows of the collection sheet: leave the link's collection, or choose another. */
export function CollectionChoices({ link, close }: { link: EditedLink; close: () => void }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const track = useTrackAction(link);
  const { leaveCollection } = useRemoveChildLink();
  const { setChildLink } = useSetChildLink();
  const { cache } = useApolloClient();
  // Read once, when the sheet mounts, so the title in the remove row doesn't change if the cache
  // does while the sheet is open.
  const [parent] = useState(() => readParentCollection(cache, link.id));
  const { collections, isLoading, hasFailed, retry } = useCollections();
  const isMember = link.parent !== null;

  // With `||` instead of `??`, an empty title gets the untitled text too, as does a parent that
  // the cache doesn't have.
  const titleOf = (collection?: Link) => collection?.title || t('LinkEditorList:untitledCollection');
  // The link's present collection is no target. A top-level link has a parent of null, which
  // equals no id, so all loaded collections stay.
  const options = collections
    .filter(({ id }) => id !== link.parent)
    .map((collection) => {
      // A collection without `children` counts as 0. Only exactly 1 takes the singular, so 0 gets
      // the plural just as 3 does.
      const count = collection.children?.length ?? 0;
      const subLabel = `${count} ${t(count === 1 ? 'LinksList:link' : 'LinksList:linkPlural')}`;
      // The select works with string values, so the id becomes text here and a number again in
      // `onSelect`.
      return { label: titleOf(collection), subLabel, value: `${collection.id}` };
    });

  async function remove() {
    Haptics.light();
    track('RemoveFromCollection');
    close();
    const { data } = await leaveCollection(link.id);
    if (data) showSuccess('LinkOperations:RemoveFromCollection.Success');
  }

  async function moveTo(parentId: number, closeOptions: () => void) {
    Haptics.light();
    track('MoveToCollection');
    closeOptions();
    // Position 0 puts the link first in the chosen collection.
    const { data } = await setChildLink({ input: { parentId, childId: link.id, position: 0 } });
    if (data) showSuccess('LinkOperations:MoveToCollection.Success');
  }

  return (
    <>
      {isMember && (
        <ActionSheetButton
          buttonText={t('LinkEditorList:removeFromCollection', { label: titleOf(parent) })}
          buttonTextStyles={styles.remove}
          icon={<Icon name="ungroup" color={ThemedColors.textHyperlink} />}
          onPress={() => void remove()}
        />
      )}
      {/* The options open in a sheet of their own, which wouldn't get those that load later. */}
      <View style={(isLoading || hasFailed) && styles.loadState}>
        <SectionFrame isInline isLoading={isLoading} hasFailed={hasFailed} onRetry={retry}>
          {options.length > 0 && (
            <ActionSheetSelect
              testID="collection"
              label={t(isMember ? 'LinkEditorList:moveToCollection' : 'LinkEditorList:addToCollection')}
              placeholder={t('LinkEditorList:selectCollection')}
              options={options}
              onSelect={(value, closeOptions) => void moveTo(Number(value), closeOptions)}
            />
          )}
        </SectionFrame>
      </View>
    </>
  );
}

const themedStyles = ThemedStyleSheet.create({
  remove: { color: ThemedColors.textHyperlink },
  // As high as the field that takes its place.
  loadState: { justifyContent: 'center', minHeight: 90, paddingHorizontal: Spacing.MD },
});
