/*
 * Combines the shared title field, under a placeholder for collections, with a line below it that
 * counts the links.
 */
import { Text } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { Link } from '@/modules/links/shared/Link';
import { useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { fieldStyles } from './fieldStyles';
import { LinkTitleInput } from './LinkTitleInput';

/** A collection's title, with the number of its links. */
export function CollectionTitleInput({ link }: { link: Link }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(fieldStyles);
  // Missing children count as 0. Only 1 takes the singular text, so an empty collection shows 0
  // with the plural.
  const count = link.children?.length ?? 0;
  return (
    <>
      <LinkTitleInput link={link} placeholder={t('LinkEditor:placeholderGroupTitle')} />
      <Text style={styles.detail}>{`${count} ${t(count === 1 ? 'LinkEditor:link' : 'LinkEditor:linkPlural')}`}</Text>
    </>
  );
}
