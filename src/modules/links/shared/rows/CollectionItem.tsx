/*
 * Lays out a collection's row: a head with the title, the switch and the number of links, and
 * below it, in some cases, a preview of the members. The count and the preview both come from the
 * item's `children`, and a tap on the head goes to `onOpen` without arguments.
 */
import { Text } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { LinkEnableSwitch } from '../buttons/LinkEnableSwitch';
import type { ListedLink } from '../ListedLink';
import { useLinkEditorDndExperiment } from '../useLinkEditorDndExperiment';
import { CollectionPreview } from './CollectionPreview';
import { RowHead } from './RowHead';
import { subline } from './rowStyles';

/** The content of a collection's row: title and link count, plus a preview if the list doesn't nest its members. */
export function CollectionItem({ item, onOpen }: { item: ListedLink; onOpen: () => void }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Missing children count as none, which shows 0 with the plural text.
  const members = item.children ?? [];
  // The hook has to stand before the `&&`. After it, an empty collection would skip the call, and
  // the order of hooks would change once a member is added.
  const hasPreview = useLinkEditorDndExperiment() && members.length > 0;
  return (
    <>
      <RowHead
        isCentred
        title={item.title}
        placeholder={t('LinksList:placeholderGroupTitle')}
        onPress={() => onOpen()}
        control={<LinkEnableSwitch link={item} size="compact" />}
      >
        <Text style={styles.count}>
          {members.length} {t(members.length === 1 ? 'LinksList:link' : 'LinksList:linkPlural')}
        </Text>
      </RowHead>
      {hasPreview && <CollectionPreview members={members} />}
    </>
  );
}

const themedStyles = ThemedStyleSheet.create({
  count: { ...subline, color: ThemedColors.tertiary },
});
