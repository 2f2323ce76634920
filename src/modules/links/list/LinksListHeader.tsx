import { StyleSheet, View } from 'react-native';
import { Spacing } from '../../../theme/Sizes';
import { closeOpenRow } from '../../common/components/SwipeRow/openRow';
import { AddNewGroupButton } from '../shared/AddNewGroupButton';
import { AddNewLinkButton } from '../shared/AddNewLinkButton';
import { ArchiveButton } from './ArchiveButton';

type Props = { hasGroups: boolean; onArchivePress: () => void };

export function LinksListHeader({ hasGroups, onArchivePress }: Props) {
  return (
    <View style={styles.area}>
      <AddNewLinkButton bottomMargin={false} onPress={closeOpenRow} />
      <View style={styles.row}>
        {hasGroups ? <AddNewGroupButton onPress={closeOpenRow} /> : <View />}
        <ArchiveButton onPress={onArchivePress} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { gap: Spacing.MD, padding: Spacing.MD },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: Spacing.SM,
  },
});
