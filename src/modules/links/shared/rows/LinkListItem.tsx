import { View } from 'react-native';
import { LinkStatus } from '@/api/generated/enumerations';
import { DragGrip } from '@/modules/common';
import { Pressable } from '@/platform/Pressable';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { LinkType, type LinkConfig } from '../constants';
import type { ListedLink } from '../ListedLink';
import { isCollection } from '../rules/linkRules';
import { ArchivedItem } from './ArchivedItem';
import { CollectionItem } from './CollectionItem';
import { HeaderItem } from './HeaderItem';
import { LinkItem } from './LinkItem';
import { useOpenEditor } from './useOpenEditor';

type Props = {
  item: ListedLink;
  /** True for a collection whose box and members `DragList` renders; the row is then only the box's title. */
  isInBox?: boolean;
};

/** The row of a link of any type, active or archived. A tap opens its editor. */
export function LinkListItem({ item, isInBox = false }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const { isOpened, open } = useOpenEditor(item.id);
  const isArchived = item.status === LinkStatus.Archived;

  return (
    <Pressable
      testID="linkListItemContainer"
      accessible={false}
      tabIndex={-1}
      onPress={() => open()}
      style={[styles.row, isInBox ? styles.inBox : styles.card, isArchived && styles.archived]}
    >
      {!isArchived && <DragGrip title={item.title} />}
      <View style={isInBox ? styles.contentInBox : styles.content}>
        <Body item={item} onOpen={open} />
      </View>
      {isOpened && <View pointerEvents="none" style={styles.highlight} />}
    </Pressable>
  );
}

function Body({ item, onOpen }: { item: ListedLink; onOpen: (initialConfig?: LinkConfig) => void }) {
  if (item.type === LinkType.Header) return <HeaderItem item={item} onOpen={onOpen} />;
  if (item.status === LinkStatus.Archived) return <ArchivedItem item={item} onOpen={onOpen} />;
  if (isCollection(item)) return <CollectionItem item={item} onOpen={onOpen} />;
  return <LinkItem item={item} onOpen={onOpen} />;
}

/** The list's recycling type. Rows of one type have the same view tree, so recycling only updates their content. */
export const getRowType = ({ type }: ListedLink): string =>
  type === LinkType.Header || type === LinkType.Group ? type : 'link';

const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: Spacing.MD, borderRadius: BorderRadiuses.MML },
  card: { backgroundColor: ThemedColors.container },
  inBox: { backgroundColor: ThemedColors.sectionFillOnBackground },
  archived: { paddingLeft: Spacing.MD, borderWidth: 1, borderColor: ThemedColors.border },
  content: { flex: 1, paddingVertical: Spacing.MD },
  // The collection's box already adds space around its title.
  contentInBox: { flex: 1, paddingVertical: Spacing.XSM },
  highlight: {
    position: 'absolute',
    inset: 0,
    borderRadius: BorderRadiuses.MML,
    opacity: 0.2,
    backgroundColor: Colors.Moss,
  },
});
