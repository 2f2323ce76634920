/*
 * Shows a collection's members in the editor under a header with a button that adds a link to that
 * collection. The rows come straight from the collection prop and the component keeps no state of
 * its own: a finished drag leaves as a reorderChildLink change, and the new order is rendered from
 * whatever collection is passed in next. An empty collection gets a text in a dashed box in place
 * of the list.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { closeOpenRow, DragList, type Move } from '@/modules/common';
import { AddNewLinkButton } from '@/modules/links/shared/buttons/AddNewLinkButton';
import { useReorderChildLink } from '@/modules/links/shared/changes/useReorderChildLink';
import type { Link, LinkMember } from '@/modules/links/shared/Link';
import { SwipeButtons } from '@/modules/links/shared/rows/SwipeButtons';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { PanelSection } from '../parts/PanelSection';

/** A collection's links, with the rows of the links list: drag to reorder, swipe for actions, tap to edit. */
export function CollectionMembers({ collection }: { collection: Link }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { reorderChildLink } = useReorderChildLink();
  // Null or undefined children count as an empty collection, so the code below can read the length
  // and map rows without further checks.
  const members = collection.children ?? [];

  // The input names the moved member and its new place but not the collection. The index is passed
  // on exactly as DragList reports it, so the list and the service have to count positions in the
  // same way.
  function reorder({ item, to }: Move<LinkMember>) {
    // The promise is dropped on purpose: nothing here waits for the save or reads its result.
    void reorderChildLink({ variables: { input: { childId: item.id, position: to.index } } });
  }

  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <View style={styles.heading}>
          <PanelSection title={t('ConfigPanel:GROUP.links')} description={t('Global:dragToReorder')} />
        </View>
        <AddNewLinkButton small bottomMargin={false} parentId={collection.id} onPress={closeOpenRow} />
      </View>
      {members.length === 0 ? (
        <Text style={styles.empty}>{t('ConfigPanel:GROUP.emptyState')}</Text>
      ) : (
        <DragList
          items={members}
          keyOf={keyOf}
          renderItem={renderRow}
          onMove={reorder}
          sideSpacing={Spacing.SM}
          contentContainerStyle={styles.box}
        />
      )}
    </View>
  );
}

/**
 * Keys come from the id, not the index, so a row keeps its identity when it moves: the member with
 * id 12 is "12" in first place and in third.
 */
const keyOf = ({ id }: LinkMember) => `${id}`;
/**
 * Both functions stand outside the component because they need nothing from it, so the list
 * receives the same references on each render.
 */
const renderRow = ({ item }: { item: LinkMember }) => <SwipeButtons item={item} />;

const themedStyles = ThemedStyleSheet.create({
  section: { gap: Spacing.SMD },
  header: { flexDirection: 'row', alignItems: 'center', gap: Spacing.MD },
  heading: { flex: 1 },
  // The rows have the editor's background colour, so they need a box, as in the list. Each has its own bottom margin.
  box: {
    paddingTop: Spacing.SM,
    borderRadius: BorderRadiuses.ML,
    backgroundColor: ThemedColors.sectionFillOnBackground,
  },
  empty: {
    ...ThemedFonts.P2,
    padding: Spacing.LG,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: ThemedColors.textDisabled,
    borderRadius: BorderRadiuses.ML,
    color: ThemedColors.textSecondary,
    textAlign: 'center',
  },
});
