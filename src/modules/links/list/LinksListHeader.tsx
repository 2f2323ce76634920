/*
 * Stacks the add-link button above a row with the archive button and, if collections are enabled,
 * the button for a new one. Both add buttons close an open row when pressed; the archive press is
 * left to the parent.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { closeOpenRow } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import { AddNewLinkButton } from '../shared/buttons/AddNewLinkButton';
import { AddNewCollectionButton } from './AddNewCollectionButton';
import { ArchiveButton } from './ArchiveButton';

type Props = { hasCollections: boolean; onArchivePress: () => void };

/**
 * `memo` helps only while `onArchivePress` keeps its identity, which `LinksListView` ensures with
 * `useCallback`.
 */
export const LinksListHeader = memo(function LinksListHeader({ hasCollections, onArchivePress }: Props) {
  return (
    <View style={styles.area}>
      <AddNewLinkButton bottomMargin={false} onPress={closeOpenRow} />
      <View style={styles.row}>
        {hasCollections && <AddNewCollectionButton onPress={closeOpenRow} />}
        <ArchiveButton onPress={onArchivePress} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  area: { gap: Spacing.SMD, paddingHorizontal: Spacing.MD, paddingTop: Spacing.SM, paddingBottom: Spacing.MD },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: Spacing.XS },
});
